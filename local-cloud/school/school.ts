import type { Accounts } from "../accounts/accounts";
import type { Callers } from "../accounts/callers";
import type { DocumentStore } from "../documents/store";
import type { FileStore } from "../files/store";
import type { Route } from "../http";
import { accountDeletionRoutes } from "./accountDeletion";
import { grammarCheckerRoutes } from "./grammarChecker";
import { handwritingRoutes } from "./handwriting";
import { learnerPushRoutes } from "./learnerPush";
import { newsFeedRoutes } from "./newsFeed";
import { officeRoutes } from "./office";
import { offerRoutes } from "./offerPage";
import { prayerTimesRoutes } from "./prayerTimes";
import { pushRelayRoutes } from "./pushRelay";
import { PushTokens, pushTokenRoutes } from "./pushTokens";
import { translationRoutes } from "./translation";

/** What the school's own services may work with. */
export interface School {
  dataDir: string;
  accounts: Accounts;
  callers: Callers;
  documents: DocumentStore;
  files: FileStore;
  pushTokens: PushTokens;
}

/** The school's backend, the app's `BACKEND_URL`. A new service adds its routes here, and to the door what it takes. */
export const schoolRoutes = (school: School): Route[] => [
  ...pushTokenRoutes(school),
  ...accountDeletionRoutes(school),
  ...prayerTimesRoutes,
  ...newsFeedRoutes,
  ...offerRoutes,
  ...officeRoutes(school.dataDir),
  ...pushRelayRoutes(school.dataDir),
  ...learnerPushRoutes(school),
  ...grammarCheckerRoutes,
  ...translationRoutes,
  ...handwritingRoutes,
];
