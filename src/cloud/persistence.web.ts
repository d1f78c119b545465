import { browserLocalPersistence, type Persistence } from "firebase/auth";

export const persistence: Persistence = browserLocalPersistence;
