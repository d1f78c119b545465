import type { RemotePageProps } from "./RemotePage.types";

/** The page may run, but not lead the learner's browser away from the app. */
export function RemotePage({ address, title, onLoaded }: RemotePageProps) {
  // A foreign page keeps its own store; one of this very origin could reach the app's.
  const foreign = new URL(address, location.href).origin !== location.origin;
  return (
    <iframe
      src={address}
      title={title}
      sandbox={`allow-scripts allow-forms allow-popups${foreign ? " allow-same-origin" : ""}`}
      onLoad={onLoaded}
      style={{ flex: 1, width: "100%", height: "100%", border: 0 }}
    />
  );
}
