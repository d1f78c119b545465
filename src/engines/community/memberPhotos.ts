import { readMember } from "./groupChat";

const photos = new Map<string, Promise<string | null>>();

/** The photo that a learner has now. Her card is read once, for all places that ask. */
export function memberPhoto(uid: string): Promise<string | null> {
  const known = photos.get(uid);
  if (known) return known;
  const photo = readMember(uid).then((card) => card?.photoURL || card?.photo || null);
  photos.set(uid, photo);
  photo.catch(() => photos.delete(uid));
  return photo;
}
