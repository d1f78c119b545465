import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, renderHook } from "@testing-library/react-native";

import { useSending } from "./useSending";

/** A field, and a cloud that answers when it is told to. */
function openField(place: string) {
  const sent: { text: string; answer: (error?: Error) => Promise<void> }[] = [];
  const onFailed = jest.fn();
  const { result, unmount } = renderHook(() =>
    useSending({
      place,
      send: (text) =>
        new Promise<void>((resolve, reject) => {
          sent.push({ text, answer: (error) => act(async () => (error ? reject(error) : resolve())) });
        }),
      onFailed,
    }),
  );
  const type = (text: string) => act(() => result.current.setText(text));
  const write = (text: string) => {
    type(text);
    act(() => void result.current.submit());
  };
  return { field: result, sent, onFailed, type, write, unmount };
}

test("only what was sent leaves the field: not what is typed meanwhile, nor what the cloud refuses", async () => {
  const { field, sent, onFailed, type, write } = openField("ana room");
  write("Hola");
  expect(field.current.text).toBe("Hola");
  type("Hola, ¿qué tal?");
  await sent[0].answer();
  expect(field.current.text).toBe("Hola, ¿qué tal?");

  write("Adiós");
  await sent[1].answer(new Error("refused"));
  expect(field.current.text).toBe("Adiós");
  expect(onFailed).toHaveBeenCalledTimes(1);

  write("Adiós");
  write("Adiós");
  await sent[2].answer();
  expect(field.current.text).toBe("");
  expect(sent.map(({ text }) => text)).toEqual(["Hola", "Adiós", "Adiós"]);
});

test("who comes back while a text waits finds it, and no word of a slow connection once it has arrived", async () => {
  const before = openField("ana bo");
  before.write("Hola");
  before.unmount();
  const { field, sent, write } = openField("ana bo");
  write("Hola");
  expect(field.current).toMatchObject({ text: "Hola", late: true });
  await before.sent[0].answer();
  expect(field.current).toMatchObject({ text: "", late: false, sending: false });
  expect(sent).toEqual([]);
});

test("an unsent text waits for its learner, and the next one on the same phone finds an empty field", () => {
  const ana = openField("ana eva");
  ana.type("Solo para ti");
  ana.unmount();
  expect(openField("bo eva").field.current.text).toBe("");
  expect(openField("ana eva").field.current.text).toBe("Solo para ti");
});

test("the device keeps what hasn't arrived, whether it was sent or only typed, also when its writer has left", async () => {
  const { sent, type, write, unmount } = openField("ana lin");
  write("Hola");
  type("¿Vienes mañana?");
  unmount();
  expect(await AsyncStorage.getItem("chat_text_ana lin")).toBe('"Hola\\n¿Vienes mañana?"');
  await sent[0].answer();
  expect(await AsyncStorage.getItem("chat_text_ana lin")).toBe('"¿Vienes mañana?"');
});
