export type UpdateState = {
  status:
    | "idle"
    | "checking"
    | "up_to_date"
    | "update_available"
    | "downloading"
    | "downloaded"
    | "awaiting_permission"
    | "error";
  /** The published version in play. */
  version?: string;
  localUri?: string;
  /** A message for the learner, with the status "error". */
  error?: string;
};

export type UpdateOperations = {
  checkForUpdates: () => Promise<void>;
  downloadUpdate: () => Promise<void>;
  installDownloadedUpdate: () => Promise<void>;
};

export type AppUpdates = UpdateOperations & { state: UpdateState };

export type UpdateOptions = { auto?: boolean; checkDelayMs?: number; autoDownload?: boolean };
