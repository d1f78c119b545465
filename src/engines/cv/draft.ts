import { longText } from "@/device/longText";
import { onChangedElsewhere } from "@/device/otherTabs";

import { parseCv, type CvRecord } from "./record";

/** Several learners may share a phone: each has a draft of her own. The plain key is a guest's. */
const keyOf = (name: string, learner: string | null) => (learner ? `cv_pro_${name}_${learner}` : `cv_pro_${name}`);

/** Keys of drafts taken over from a guest, whose copy stays until the learner's own fits on a full device. */
const inherited = new Set<string>();

export async function saveCvDraft(cv: CvRecord, name: string, learner: string | null): Promise<void> {
  const key = keyOf(name, learner);
  await longText.write(key, JSON.stringify(cv));
  if (inherited.delete(key)) await longText.remove(keyOf(name, null));
}

/** A guest's draft goes to the first learner who finds one and has none, and to her alone. */
export async function loadCvDraft(name: string, learner: string | null): Promise<CvRecord | null> {
  const own = await longText.read(keyOf(name, learner));
  if (own !== null) return parseCv(own);
  const guests = learner ? await longText.read(keyOf(name, null)) : null;
  if (guests === null) return null;
  const cv = parseCv(guests);
  inherited.add(keyOf(name, learner));
  await saveCvDraft(cv, name, learner).catch((error) => console.warn("The CV stays where a guest left it:", error));
  return cv;
}

export const onCvDraftChangedElsewhere = (name: string, learner: string | null, listener: () => void) =>
  onChangedElsewhere(keyOf(name, learner), listener);
