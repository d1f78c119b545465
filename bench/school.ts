import { Accounts } from "../local-cloud/accounts/accounts";
import { DocumentStore } from "../local-cloud/documents/store";
import type { Fields } from "../local-cloud/documents/values";

export type SchoolSize = { learners: number; messages: number; posts: number; notices: number };

/** Who looks at the school: one of its learners, with notices of her own. */
export const LEARNER = { name: "Amina Haddad", email: "amina@example.org", password: "una clave larga" };

const COMMENTS = [0, 1, 3, 0, 8];
const UNREAD = 40;
const BATCH = 400;
const MINUTE = 60_000;

const text = (stringValue: string) => ({ stringValue });
const flag = (booleanValue: boolean) => ({ booleanValue });
const count = (value: number) => ({ integerValue: String(value) });
const nothing = { nullValue: null };
const time = (minutesAgo: number) => ({ timestampValue: new Date(Date.now() - minutesAgo * MINUTE).toISOString() });

const numbered = <Item>(length: number, make: (index: number) => Item) => Array.from({ length }, (_, n) => make(n));
const idOf = (kind: string, index: number) => `${kind}${String(index).padStart(6, "0")}`;
const nameOf = (index: number) => text(`Estudiante ${index}`);

type Filled = [path: string, fields: Fields];

function* documentsOf({ learners, messages, posts, notices }: SchoolSize, own: string): Iterable<Filled> {
  const createdAt = time(learners);
  const { name, email } = LEARNER;
  yield [`users/${own}`, { name: text(name), email: text(email), createdAt }];
  yield [`members/${own}`, { name: text(name), online: flag(false) }];
  yield* numbered(learners, (n): Filled => [
    `members/${idOf("learner", n)}`,
    { name: nameOf(n), online: flag(n % 7 === 0) },
  ]);
  yield* numbered(messages, (n): Filled => [
    `messages/${idOf("message", n)}`,
    {
      text: text(`Mensaje ${n}: hoy hemos aprendido las horas y los días de la semana.`),
      user: nameOf(n % learners),
      userId: text(idOf("learner", n % learners)),
      userPhoto: nothing,
      timestamp: time(messages - n),
    },
  ]);
  for (let n = 0; n < posts; n++) {
    const postId = idOf("post", n);
    const comments = COMMENTS[n % COMMENTS.length];
    const written = (author: number) => ({
      author: nameOf(author % learners),
      authorId: text(idOf("learner", author % learners)),
      authorPhoto: nothing,
      createdAt: time(10 * (posts - n)),
    });
    yield [
      `forum_posts/${postId}`,
      {
        ...written(n),
        title: text(`Pregunta ${n}`),
        content: text("¿Alguien sabe qué papeles hacen falta para el empadronamiento?"),
        imageUrl: nothing,
        category: text("general"),
        commentsCount: count(comments),
      },
    ];
    yield* numbered(comments, (c): Filled => [
      `forum_comments/${postId}_${c}`,
      {
        ...written(n + c + 1),
        postId: text(postId),
        content: text("El contrato de alquiler y el pasaporte."),
        parentCommentId: nothing,
      },
    ]);
  }
  yield* numbered(notices, (n): Filled => [
    `notifications/${own}_${idOf("post", n)}`,
    {
      toUserId: text(own),
      type: text("forum_post"),
      title: text("Nueva publicación en el foro"),
      message: text(`Estudiante ${n} publicó: Pregunta ${n}`),
      sentBy: nameOf(n),
      sentById: text(idOf("learner", n)),
      postId: text(idOf("post", n)),
      read: flag(n < notices - UNREAD),
      createdAt: time(10 * (notices - n)),
    },
  ]);
}

/** Fills the data folder of an embedded cloud that is not running. */
export async function fillSchool(dataDir: string, size: SchoolSize) {
  const accounts = new Accounts(dataDir);
  const { id } = await accounts.signUp(LEARNER.email, LEARNER.password, true, LEARNER.name);
  accounts.journal.close();

  const store = new DocumentStore(dataDir);
  const writes = [...documentsOf(size, id)].map(([name, fields]) => ({
    update: { name, fields },
  }));
  for (let start = 0; start < writes.length; start += BATCH) store.commit(writes.slice(start, start + BATCH));
  store.journal.close();
}
