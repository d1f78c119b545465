import AsyncStorage from "@react-native-async-storage/async-storage";

import {
  formatParticipantFullName,
  loadDiplomaParticipantData,
  readStoredParticipant,
  syncDiplomaParticipantFromUser,
} from "./diplomaParticipant";

beforeEach(() => AsyncStorage.clear());

test.each([
  [{ name: "Ana María López Díaz" }, ["Ana", "María", "López Díaz"], "María López Díaz"],
  [{ firstName: "Ana", lastName: "López" }, ["Ana", "López", ""], "López"],
  [{ firstName: " Ana ", lastName: "  López   Díaz " }, ["Ana", "López", "Díaz"], "López   Díaz"],
  [{ name: " Ana" }, ["Ana", "", ""], null],
  [{ name: "Fatima Zahra", firstName: "Fatima Zahra", lastName: "" }, ["Fatima Zahra", "", ""], null],
])("%j is split for the diploma", async (profile, [nombre, apellido1, apellido2], apellidos) => {
  const data = await loadDiplomaParticipantData(profile);
  expect(data).toEqual({ nombre, apellido1, apellido2, documento: "", email: "" });
  expect(formatParticipantFullName(data)).toBe([nombre, apellido1, apellido2].filter(Boolean).join(" "));
  expect(await AsyncStorage.getItem("apellidoParticipante")).toBe(apellidos);
});

test("an account keeps what a later profile leaves out; another account never sees it", async () => {
  await syncDiplomaParticipantFromUser({ id: "ana", firstName: "Ana", lastName: "López Díaz", documento: "X1" });
  expect(await loadDiplomaParticipantData({ id: "ana", firstName: "Ana" })).toMatchObject({
    apellido1: "López",
    apellido2: "",
    documento: "X1",
  });
  expect(await loadDiplomaParticipantData(null, "ana")).toMatchObject({ documento: "X1" });

  const late = syncDiplomaParticipantFromUser({ id: "ana", firstName: "Ana", documento: "X1" });
  const bea = await loadDiplomaParticipantData({ id: "bea", firstName: "Bea" });
  await late;
  expect(bea).toEqual({ nombre: "Bea", apellido1: "", apellido2: "", documento: "", email: "" });
  expect(formatParticipantFullName(await loadDiplomaParticipantData(null, "carla"))).toBe("Participante");
});

test("what an older version stored, which noted no owner, is on nobody's diploma", async () => {
  await AsyncStorage.multiSet([
    ["documentoParticipante", "X1"],
    ["emailParticipante", "bea@example.org"],
  ]);
  expect(await loadDiplomaParticipantData({ id: "bea", firstName: "Bea" })).toMatchObject({ documento: "", email: "" });
});

test("a guest's diploma tells nothing of who signed out before, and she finds her name again", async () => {
  await syncDiplomaParticipantFromUser({ id: "ana", firstName: "Ana", lastName: "López", documento: "X1" });
  for (const data of [await loadDiplomaParticipantData(null, null), await readStoredParticipant(null)])
    expect(Object.values(data).join("")).toBe("");
  expect(await loadDiplomaParticipantData(null, "ana")).toMatchObject({ nombre: "Ana", documento: "X1" });
});

test("what a learner has taken out of her profile leaves her diploma", async () => {
  await syncDiplomaParticipantFromUser({ id: "ana", firstName: "Ana", lastName: "López Díaz", documento: "X1" });
  const profile = { id: "ana", name: "Ana", firstName: "Ana", lastName: "", documento: null };
  expect(await loadDiplomaParticipantData(profile)).toMatchObject({ apellido1: "", apellido2: "", documento: "" });
});

test("a full device takes nobody's name from her diploma", async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("full"));
  const profile = { id: "ana", firstName: "Ana", lastName: "López Díaz", documento: "X1" };
  expect(await loadDiplomaParticipantData(profile)).toMatchObject({
    nombre: "Ana",
    apellido1: "López",
    documento: "X1",
  });
});
