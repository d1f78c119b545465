import { captureRef } from "react-native-view-shot";

import type { CaptureView } from "./capture.types";

export const captureView: CaptureView = (view, size, as) =>
  captureRef(view, { ...size, format: "png", quality: 1, result: as === "file" ? "tmpfile" : "data-uri" });
