import X from "icons/x";
import { StyleSheet, Text, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { storeComment, type ForumAuthor } from "@/engines/community/forum";
import type { ForumComment } from "@/engines/community/types";
import { useLearnerDraft } from "@/session/useLearnerDraft";
import { ActionButton } from "@/ui/ActionButton";
import { INK, PALE_GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { IconField } from "@/ui/IconField";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { useBusy } from "@/ui/useBusy";
import { invalidateLoaded } from "@/ui/useLoaded";

import { Sheet } from "./Sheet";

/** A post, or the comment on it that is answered. */
export type CommentTarget = { postId: string; answered?: ForumComment };

type Props = {
  target?: CommentTarget;
  visible: boolean;
  author: ForumAuthor | null;
  picture: string | null;
  onClose: () => void;
  /** She answers nobody, and comments on the post. */
  onPlainComment: () => void;
};

const NO_DRAFTS: Record<string, string | undefined> = {};

/** Hidden, it keeps what was written for whoever comes back to the same post or comment. */
export function CommentForm({ target, visible, author, picture, onClose, onPlainComment }: Props) {
  const [drafts, setDrafts] = useLearnerDraft("forum_comments", NO_DRAFTS);
  const [sending, whileSending] = useBusy();

  const answered = target?.answered;
  const about = `${target?.postId} ${answered?.id}`;
  const text = drafts[about] ?? (answered ? `@${answered.author} ` : "");
  const setText = (typed?: string) => setDrafts((all) => ({ ...all, [about]: typed }));

  async function createComment() {
    const content = text.trim();
    if (!content || !target || !author) return console.warn("❌ Comment creation failed: missing data");
    try {
      const comment = { postId: target.postId, content, parentCommentId: answered?.id ?? null };
      await storeComment({ author, picture }, comment);
      invalidateLoaded("comments", target.postId);
      onClose();
      setText(undefined);
      showAlert("Éxito", "Comentario agregado correctamente");
    } catch (error) {
      console.warn("❌ Error creating comment:", error);
      showAlert("Error", "No se pudo agregar el comentario");
    }
  }

  return (
    <Sheet title="Agregar Comentario" visible={visible} onClose={onClose}>
      {answered ? (
        <View style={styles.answered}>
          <Text style={styles.answeredText}>{`Respondiendo a ${answered.author}`}</Text>
          <Press aria-label="No responder" onPress={onPlainComment} style={styles.close}>
            <Icon of={X} size={20} color={INK} />
          </Press>
        </View>
      ) : null}
      <Text style={styles.label}>Tu comentario</Text>
      <IconField
        aria-label="Tu comentario"
        placeholder="Escribe tu comentario..."
        multiline
        numberOfLines={4}
        maxLength={500}
        value={text}
        onChangeText={setText}
        editable={!sending}
      />
      <ActionButton text="Comentar" disabled={sending} onPress={() => whileSending(createComment)} />
      <ActionButton
        text="Cancelar"
        look="quiet"
        disabled={sending}
        onPress={() => {
          onClose();
          setText(undefined);
        }}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  label: { ...TEXT.body, fontWeight: "600", color: INK },
  answered: {
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 3 * STEP,
    borderRadius: RADIUS.small,
    backgroundColor: PALE_GREEN,
  },
  answeredText: { ...TEXT.body, flex: 1, color: INK },
  close: { width: TARGET, height: TARGET, alignItems: "center", justifyContent: "center" },
});
