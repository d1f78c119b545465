import type { View } from "react-native";

/** A PNG of a view at the given size in pixels: as a file's address, or as a data address for a page. */
export type CaptureView = (view: View, size: { width: number; height: number }, as: "file" | "data") => Promise<string>;
