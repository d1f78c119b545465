import { RecordingPresets, useAudioRecorder } from "expo-audio";
import { useEffect, useRef } from "react";

/** Records the microphone into a file. Closing the screen ends a recording. */
export function useRecorder() {
  // Declared before the recorder, so that it runs before the recorder is gone.
  const endRecording = useRef<() => void>(undefined);
  useEffect(() => () => endRecording.current?.(), []);
  const recorder = useAudioRecorder(RecordingPresets.HIGH_QUALITY);

  return {
    async start() {
      await recorder.prepareToRecordAsync();
      recorder.record();
      endRecording.current = () => void recorder.stop().catch(() => undefined);
    },
    /** The address of the recorded file, if there is one. */
    async stop(): Promise<string | null> {
      endRecording.current = undefined;
      await recorder.stop();
      return recorder.uri;
    },
  };
}
