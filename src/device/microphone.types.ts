/** Whether the app may record; asks the learner unless that is known already. */
export type RequestMicrophonePermission = () => Promise<boolean>;
