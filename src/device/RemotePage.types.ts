export type RemotePageProps = {
  address: string;
  title: string;
  /** After every load, also one that failed. */
  onLoaded: () => void;
};
