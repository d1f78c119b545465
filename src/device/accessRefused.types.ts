/** Tells a learner what a permission that she refused is needed for, and where she can still give it. */
export type TellAccessRefused = (message: string, title?: string) => void;
