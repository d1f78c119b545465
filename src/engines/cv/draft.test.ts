import AsyncStorage from "@react-native-async-storage/async-storage";

import { loadCvDraft, saveCvDraft } from "./draft";
import { EMPTY_CV } from "./record";

jest.mock("@/device/textFiles", () => ({ textFiles: { names: async () => [] } }));

const cvOf = (nombreCompleto: string) => ({ ...EMPTY_CV, personal: { ...EMPTY_CV.personal, nombreCompleto } });
const nameIn = async (learner: string | null) =>
  (await loadCvDraft("borrador", learner))?.personal.nombreCompleto ?? null;

beforeEach(() => AsyncStorage.clear());

it("keeps the drafts of several learners of one phone apart", async () => {
  await saveCvDraft(cvOf("Amina"), "borrador", "a");
  expect(await nameIn("b")).toBeNull();
  await saveCvDraft(cvOf("Bilal"), "borrador", "b");
  await saveCvDraft(cvOf("invitada"), "borrador", null);
  expect([await nameIn("a"), await nameIn("b"), await nameIn(null)]).toEqual(["Amina", "Bilal", "invitada"]);
  expect(JSON.parse((await AsyncStorage.getItem("cv_pro_borrador"))!)).toEqual(cvOf("invitada"));
});

it("gives a guest's draft to the first learner who has none, once", async () => {
  await saveCvDraft(cvOf("invitada"), "borrador", null);
  expect([await nameIn("a"), await nameIn("b"), await nameIn(null), await nameIn("a")]).toEqual([
    "invitada",
    null,
    null,
    "invitada",
  ]);
});

it("shows a guest's draft on a full device too, and keeps it from the next learner once there is room", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  await saveCvDraft(cvOf("invitada"), "borrador", null);
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("full"));
  expect(await nameIn("a")).toBe("invitada");
  await saveCvDraft(cvOf("Amina"), "borrador", "a");
  expect([await nameIn("b"), await nameIn("a")]).toEqual([null, "Amina"]);
});

it("leaves a guest's damaged draft where it is", async () => {
  await AsyncStorage.setItem("cv_pro_borrador", "null");
  await expect(loadCvDraft("borrador", "a")).rejects.toThrow();
  expect(await AsyncStorage.getAllKeys()).toEqual(["cv_pro_borrador"]);
});
