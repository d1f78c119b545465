import UserRound from "icons/user-round";
import { useState } from "react";
import { Image, StyleSheet, Text, View } from "react-native";

import { pictureAddress } from "@/cloud/pictureAddress";
import { memberPhoto } from "@/engines/community/memberPhotos";
import { GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";

type Props = {
  photo?: string | null;
  /** Whose it is. Old messages hold the address of an old photo: once that is gone, the learner's present one shows. */
  userId?: string;
  /** Its first letter stands in for a missing picture; without a name a person does. */
  name?: string;
  size?: number;
};

/** A learner's picture. The name stands beside it, so it is decoration. */
export function Avatar({ photo, userId, name, size = 40 }: Props) {
  const [gone, setGone] = useState<{ photo: string; present?: string | null }>();
  const shape = { width: size, height: size, borderRadius: size / 2 };

  function replace(photo: string) {
    setGone({ photo });
    if (!userId) return;
    memberPhoto(userId).then(
      (present) => setGone({ photo, present: present === photo ? null : present }),
      // The letter stands in for her.
      () => {},
    );
  }

  const shown = gone && gone.photo === photo ? gone.present : photo;
  if (shown) {
    const onError = () => (shown === photo ? replace(photo) : setGone({ photo: photo! }));
    return (
      <Image key={shown} source={{ uri: pictureAddress(shown) }} onError={onError} style={[styles.ground, shape]} />
    );
  }
  return (
    <View style={[styles.ground, shape]} aria-hidden>
      {name ? (
        <Text style={[styles.letter, { fontSize: size * 0.45 }]}>{[...name][0].toUpperCase()}</Text>
      ) : (
        <Icon of={UserRound} size={size * 0.6} color={GREEN} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flexShrink: 0, alignItems: "center", justifyContent: "center", backgroundColor: "#dfe9e2" },
  letter: { fontWeight: "700", color: GREEN },
});
