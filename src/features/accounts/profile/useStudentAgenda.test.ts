import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, renderHook } from "@testing-library/react-native";

import { useStudentAgenda } from "./useStudentAgenda";

const entry = (pendiente: string) => ({ unidad: "A1", ejercicio: "5", pendiente, fecha: "2027-03-05T12:00:00.000Z" });

beforeEach(() => AsyncStorage.clear());

async function open(learner: string) {
  const { result } = renderHook(() => useStudentAgenda(learner));
  await act(() => result.current.load());
  return {
    add: (pendiente: string) => act(() => result.current.add(entry(pendiente))),
    seen: () => result.current.entries.map(({ pendiente }) => pendiente),
  };
}

it("goes with what earlier versions stored to the account that opens it first, and each account has its own", async () => {
  await AsyncStorage.setItem("@student_agenda", JSON.stringify([{ id: "1", ...entry("de antes") }]));
  const amina = await open("amina");
  await amina.add("de Amina");
  const bilal = await open("bilal");
  expect(bilal.seen()).toEqual([]);
  await bilal.add("de Bilal");
  expect((await open("amina")).seen()).toEqual(["de Amina", "de antes"]);
  expect((await open("bilal")).seen()).toEqual(["de Bilal"]);
});

it("doesn't show an entry that a full store refused", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  const amina = await open("amina");
  await amina.add("cabe");
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("full"));
  await amina.add("no cabe");
  expect(amina.seen()).toEqual(["cabe"]);
});
