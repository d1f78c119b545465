import AsyncStorage from "@react-native-async-storage/async-storage";
import * as firebaseAuth from "firebase/auth";
import { getDownloadURL, uploadBytes } from "firebase/storage";

import { reconnect } from "@/cloud/firestore";

import { googleSignIn } from "./googleSignIn";
import { onNewAccount } from "./newAccounts";
import { publishForgottenPicture, uploadProfileImage } from "./profilePicture";
import { loginUser, logout, registerUser, resetPassword, signInWithGoogle } from "./signIn";
import { addMissingCard, getUserProfile, openUserProfile, updateUserProfile } from "./userDocument";
import { UserService } from "./userService";

type Document = Record<string, unknown>;

/** The cloud's documents, by path. */
const mockDocuments: Record<string, Document> = {};
/** The document store neither takes nor refuses anything. */
let mockSilent = false;
/** What the client has yet to send: all that it knows of a document on a slow connection. */
let mockUnsent: Document | undefined;
const mockAuth: { currentUser: object | null } = { currentUser: null };

jest.mock("@/cloud/firebase", () => ({
  get auth() {
    return mockAuth;
  },
  isFirebaseInitialized: () => true,
}));
jest.mock("@/cloud/firestore", () => ({ firestore: {}, reconnect: jest.fn() }));
const mockRead = (path: string) => ({
  data: () => mockUnsent ?? mockDocuments[path],
  get: (field: string) => (mockUnsent ?? mockDocuments[path])?.[field],
  metadata: { hasPendingWrites: !!mockUnsent },
});
jest.mock("firebase/firestore", () => ({
  doc: (_: object, ...path: string[]) => path.join("/"),
  getDoc: async (path: string) => mockRead(path),
  getDocFromServer: async (path: string) => {
    if (mockSilent) throw new Error("unavailable");
    return mockRead(path);
  },
  writeBatch: () => ({
    set(path: string, data: Document) {
      if (!mockSilent) mockDocuments[path] = { ...mockDocuments[path], ...data };
      return this;
    },
    commit: async () => {
      if (mockSilent) await new Promise(() => {});
    },
  }),
}));
jest.mock("firebase/auth", () => ({
  GoogleAuthProvider: { credential: jest.fn() },
  getAdditionalUserInfo: (entry: object) => entry,
  createUserWithEmailAndPassword: jest.fn(),
  signInWithEmailAndPassword: jest.fn(),
  signInWithCredential: jest.fn(),
  sendPasswordResetEmail: jest.fn(),
  signOut: jest.fn(),
  updateProfile: jest.fn(async () => {}),
}));
jest.mock("@/cloud/storage", () => ({ storage: {} }));
jest.mock("firebase/storage", () => ({
  ref: jest.fn(),
  uploadBytes: jest.fn(),
  getDownloadURL: jest.fn(async () => "https://pictures/new"),
}));
jest.mock("./googleSignIn", () => ({
  googleSignIn: {
    configure: jest.fn(),
    signIn: jest.fn(),
    signOut: jest.fn(),
    reasons: { "12501": "cancelled" },
  },
}));

const cloud = jest.mocked(firebaseAuth);
const ana = { uid: "ana", email: "ana@example.org", displayName: null, photoURL: null, providerData: [] };
const learner = (fields: object = {}) => ({ ...ana, ...fields }) as unknown as firebaseAuth.User;
const account = (fields: object) => ({ isNewUser: false, user: learner(fields) }) as never;
const failure = (code: string | number) => Object.assign(new Error(), { code });

const newAccounts = jest.fn();
onNewAccount(newAccounts);

const registration = { firstName: " Ana ", lastName: "Ruiz", email: "Ana@example.org", password: "secreta" };
const pushedOnly = { pushToken: "token", pushTokenUpdatedAt: 1 };

beforeEach(async () => {
  mockSilent = false;
  mockUnsent = undefined;
  mockAuth.currentUser = { uid: "ana" };
  jest.spyOn(console, "warn").mockImplementation();
  for (const path of Object.keys(mockDocuments)) delete mockDocuments[path];
  await AsyncStorage.clear();
  jest.mocked(googleSignIn.signIn).mockResolvedValue({ idToken: "token" });
  newAccounts.mockClear();
});

const login = () => loginUser("ana@example.org", "secreta");
const reset = () => resetPassword("ana@example.org");
const google = () => signInWithGoogle();
const register = () => registerUser(registration);

it.each([
  [
    cloud.signInWithEmailAndPassword,
    "auth/invalid-credential",
    login,
    "Correo o contraseña incorrectos. Revisa los datos o usa “¿Olvidaste tu contraseña?”.",
  ],
  [cloud.signInWithEmailAndPassword, "auth/unheard-of", login, "Error interno del servidor. Inténtalo de nuevo."],
  [cloud.sendPasswordResetEmail, "auth/user-not-found", reset, undefined],
  [cloud.sendPasswordResetEmail, "auth/unheard-of", reset, "Error enviando email de recuperación."],
  [
    cloud.signInWithCredential,
    "auth/network-request-failed",
    google,
    "Error de conexión. Verifica tu conexión a internet.",
  ],
  [cloud.signInWithCredential, "12501", google, "Inicio de sesión con Google cancelado."],
  [
    cloud.signInWithCredential,
    10,
    google,
    "Configuración de Google incorrecta en el móvil. Actualiza la app a la última versión e inténtalo de nuevo.",
  ],
  [
    cloud.createUserWithEmailAndPassword,
    "auth/email-already-in-use",
    register,
    "Ya existe una cuenta con este correo electrónico.",
  ],
])("%p failing with %p", async (call, code, operation, message) => {
  jest.mocked(call as jest.Mock).mockRejectedValueOnce(failure(code));
  expect((await operation()).error?.split("\n")[0]).toBe(message);
});

it("signs in by the trimmed address in lower case", async () => {
  cloud.signInWithEmailAndPassword.mockResolvedValueOnce(account({}));
  await loginUser(" Ana@Example.org ", " secreta ");
  expect(cloud.signInWithEmailAndPassword).toHaveBeenLastCalledWith(mockAuth, "ana@example.org", " secreta ");
});

it.each([
  ["14051990", "١٤٠٥١٩٩٠", "١٤٠٥١٩٩١"],
  ["١٤٠٥١٩٩٠", "14051990", "14051991"],
])("lets in who registered with %s and types %s on another keyboard", async (registered, typed, wrong) => {
  cloud.signInWithEmailAndPassword.mockImplementation(async (_, __, password) => {
    if (password !== registered) throw failure("auth/invalid-credential");
    return account({});
  });
  expect((await loginUser("ana@example.org", typed)).user?.id).toBe("ana");
  expect((await loginUser("ana@example.org", wrong)).error).toMatch("Correo o contraseña incorrectos");
  cloud.signInWithEmailAndPassword.mockReset();
});

it("knows an address in Arabic digits, or copied with marks that nobody sees, as the mail does", async () => {
  cloud.createUserWithEmailAndPassword.mockResolvedValueOnce(account({}));
  await registerUser({ ...registration, email: "\u202aana٩٠@example.org\u202c" });
  await resetPassword("ana٩٠@example.org");
  for (const call of [cloud.createUserWithEmailAndPassword, cloud.sendPasswordResetEmail])
    expect(jest.mocked(call as jest.Mock).mock.lastCall?.[1]).toBe("ana90@example.org");

  for (const registered of ["ana90@example.org", "ana٩٠@example.org"]) {
    cloud.signInWithEmailAndPassword.mockImplementation(async (_, address) => {
      if (address !== registered) throw failure("auth/invalid-credential");
      return account({});
    });
    expect((await loginUser("ana٩٠@example.org", "secreta")).user?.id).toBe("ana");
  }

  cloud.signInWithEmailAndPassword.mockImplementation(async (_, address) => {
    throw failure(address === "ana90@example.org" ? "auth/invalid-credential" : "auth/invalid-email");
  });
  expect((await loginUser("ana٩٠@example.org", "equivocada")).error).toMatch(/contraseña incorrectos/);
  cloud.signInWithEmailAndPassword.mockReset();
});

it("registers beside a push token that came first", async () => {
  mockDocuments["users/ana"] = pushedOnly;
  cloud.createUserWithEmailAndPassword.mockResolvedValueOnce(account({}));
  await registerUser({ ...registration, telefono: " 600 ", nivelEspanol: 2 });
  // Without a name of its own, the account would show its address in the chats.
  expect(cloud.updateProfile).toHaveBeenCalledWith(expect.anything(), { displayName: "Ana Ruiz" });
  expect(mockDocuments["users/ana"]).toMatchObject({
    ...pushedOnly,
    email: "ana@example.org",
    name: "Ana Ruiz",
    telefono: "600",
    provincia: null,
    nivelEspanol: 2,
    createdAt: expect.any(Date),
  });
  expect(mockDocuments["members/ana"]).toEqual({
    name: "Ana Ruiz",
    firstName: "Ana",
    lastName: "Ruiz",
    photoURL: null,
  });
});

it("gives an account without a profile one at its next sign-in, and keeps what is there", async () => {
  mockDocuments["users/ana"] = { ...pushedOnly, telefono: "600" };
  cloud.signInWithEmailAndPassword.mockResolvedValueOnce(account({}));
  expect((await login()).user).toMatchObject({ firstName: "Estudiante", telefono: "600" });
  expect(await getUserProfile(learner())).toMatchObject({ name: "Estudiante", email: "ana@example.org" });
});

it("writes nothing over a profile of which a slow connection has only brought what she has just changed", async () => {
  const stored = { name: "Ana Ruiz", telefono: "600111222", photoURL: "https://pictures/ana", createdAt: new Date() };
  mockDocuments["users/ana"] = stored;
  mockUnsent = { documento: "X1" };
  await expect(openUserProfile(learner({ displayName: "Ana" }))).rejects.toThrow();
  expect(mockDocuments["users/ana"]).toEqual(stored);
});

it.each([
  ["gives the card to a learner who has none", {}, undefined, "Ana"],
  ["leaves the one that is there", { name: "Anita" }, undefined, "Anita"],
  ["leaves a new picture that is on its way to it", {}, { photoURL: "new" }, undefined],
])("a start %s", async (_, card: Document, unsent, name) => {
  mockDocuments["members/ana"] = card;
  mockUnsent = unsent;
  await addMissingCard("ana", { name: "Ana" });
  expect(mockDocuments["members/ana"].name).toBe(name);
});

it("lets in who registers again, as the answer to the first try may have been lost", async () => {
  const inUse = failure("auth/email-already-in-use");
  cloud.createUserWithEmailAndPassword.mockRejectedValue(inUse);
  cloud.signInWithEmailAndPassword.mockResolvedValueOnce(account({}));
  expect(await register()).toMatchObject({ user: { id: "ana", name: "Ana Ruiz" }, wasThere: true });
  expect(mockDocuments["users/ana"]).toMatchObject({ name: "Ana Ruiz", createdAt: expect.any(Date) });
  expect(newAccounts).toHaveBeenCalledTimes(1);

  // What an older account holds stays.
  mockDocuments["users/ana"].name = "Anita";
  cloud.signInWithEmailAndPassword.mockResolvedValueOnce(account({}));
  expect((await register()).user?.name).toBe("Anita");
  expect(newAccounts).toHaveBeenCalledTimes(1);

  cloud.signInWithEmailAndPassword.mockRejectedValueOnce(failure("auth/invalid-credential"));
  expect((await register()).error).toMatch("Ya existe una cuenta con este correo electrónico.");
  cloud.createUserWithEmailAndPassword.mockReset();
});

it("tells of a new account once, and of none that was there", async () => {
  const newcomer = { ...(account({}) as object), isNewUser: true } as never;
  for (const [call, entry, enter, isNew] of [
    [cloud.createUserWithEmailAndPassword, account({}), register, true],
    [cloud.signInWithEmailAndPassword, account({}), login, false],
    [cloud.signInWithCredential, newcomer, google, true],
    [cloud.signInWithCredential, account({}), google, false],
  ] as const) {
    newAccounts.mockClear();
    jest.mocked(call as jest.Mock).mockResolvedValueOnce(entry);
    await enter();
    expect(newAccounts.mock.calls).toEqual(isNew ? [["ana"]] : []);
  }
});

it("keeps what was typed at a sign-up whose document never reached the cloud", async () => {
  jest.useFakeTimers();
  mockSilent = true;
  cloud.createUserWithEmailAndPassword.mockResolvedValueOnce(account({}));
  const registered = register();
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect((await registered).user?.name).toBe("Ana Ruiz");
  // A silent cloud does not say that the document is missing.
  await expect(openUserProfile(learner())).rejects.toThrow();

  mockSilent = false;
  expect(await openUserProfile(learner())).toMatchObject({ name: "Ana Ruiz", lastName: "Ruiz" });
  expect(mockDocuments["users/ana"]).toMatchObject({ firstName: "Ana", createdAt: expect.any(Date) });
});

it("opens the connection anew for a silent cloud, but leaves a slow one the time to answer", async () => {
  jest.useFakeTimers({ now: Date.now() + 60_000 });
  mockSilent = true;
  jest.mocked(reconnect).mockClear();
  const calls = [];
  for (const telefono of ["1", "2", "3", "4", "5"]) {
    const saved = expect(updateUserProfile("ana", { telefono })).rejects.toThrow();
    await jest.advanceTimersByTimeAsync(10_000);
    await saved;
    calls.push(jest.mocked(reconnect).mock.calls.length);
  }
  jest.useRealTimers();
  expect(calls).toEqual([1, 1, 1, 1, 2]);
});

it("signs in though the document store stays silent", async () => {
  mockSilent = true;
  cloud.signInWithEmailAndPassword.mockResolvedValueOnce(account({}));
  expect((await login()).user).toMatchObject({ id: "ana", email: "ana@example.org" });
});

it("signs in though a weak connection has lost the question for the profile", async () => {
  jest.useFakeTimers();
  mockDocuments["users/ana"] = new Promise(() => {}) as never;
  cloud.signInWithCredential.mockResolvedValueOnce(account({ displayName: "Ana Ruiz" }));
  const entered = google();
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect((await entered).user).toMatchObject({ id: "ana", name: "Ana Ruiz" });
});

it("writes the profile at the first Google sign-in only", async () => {
  mockDocuments["users/ana"] = pushedOnly;
  cloud.signInWithCredential.mockResolvedValue(
    account({ displayName: "Ana  Ruiz Gil", providerData: [{ providerId: "google.com" }] }),
  );
  await google();
  expect(mockDocuments["users/ana"]).toMatchObject({
    ...pushedOnly,
    firstName: "Ana",
    lastName: "Ruiz Gil",
    authProvider: "google",
  });

  const edited = { ...mockDocuments["users/ana"], name: "Anita", provincia: null };
  mockDocuments["users/ana"] = edited;
  await google();
  expect(mockDocuments["users/ana"]).toEqual(edited);
  // The answer to an earlier try was lost, so the sign-in service calls the account an old one.
  expect(newAccounts).toHaveBeenCalledTimes(1);
});

it("does not call a sign-in failed because the device store is full", async () => {
  cloud.signInWithEmailAndPassword.mockResolvedValueOnce(account({}));
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("full"));
  expect((await login()).user?.id).toBe("ana");
});

it("remembers the profile as the cloud has it, and nobody who signed out before the cloud answered", async () => {
  const remembered = async () => JSON.parse((await AsyncStorage.getItem("current_user")) ?? "null");
  await AsyncStorage.setItem("current_user", JSON.stringify({ id: "ana", documento: "X1" }));
  mockDocuments["users/ana"] = { name: "Ana", documento: "Y2", createdAt: new Date() };
  await openUserProfile(learner());
  expect(await remembered()).toMatchObject({ id: "ana", documento: "Y2" });

  await logout();
  mockAuth.currentUser = null;
  cloud.signInWithEmailAndPassword.mockResolvedValueOnce(account({}));
  await login();
  expect(await remembered()).toBeNull();
});

it("takes a document off her diplomas that the cloud doesn't know as hers", async () => {
  await AsyncStorage.multiSet([
    ["participanteId", "ana"],
    ["documentoParticipante", "X1"],
  ]);
  mockDocuments["users/ana"] = { name: "Ana", createdAt: new Date() };
  await getUserProfile(learner());
  expect(await AsyncStorage.getItem("documentoParticipante")).toBeNull();
});

it("remembers a new picture for a start without a connection, as the address of the one before has ended", async () => {
  mockDocuments["users/ana"] = { name: "Ana", photoURL: "https://pictures/old", createdAt: new Date() };
  await getUserProfile(learner());
  jest.spyOn(globalThis, "fetch").mockResolvedValueOnce({ blob: async () => ({}) } as Response);
  await uploadProfileImage("ana", "file:///chosen.jpg");
  expect(JSON.parse((await AsyncStorage.getItem("current_user"))!)).toMatchObject({
    name: "Ana",
    photoURL: "https://pictures/new",
  });
});

it("tells the profile of a new picture also when a weak connection keeps that back at first", async () => {
  jest.useFakeTimers();
  mockSilent = true;
  jest.mocked(getDownloadURL).mockResolvedValueOnce("https://pictures/ended");
  jest.spyOn(globalThis, "fetch").mockResolvedValueOnce({ blob: async () => ({}) } as Response);
  const uploaded = uploadProfileImage("ana", "file:///chosen.jpg");
  await jest.advanceTimersByTimeAsync(5_000);
  mockSilent = false;
  await jest.advanceTimersByTimeAsync(5_000);
  jest.useRealTimers();
  expect(await uploaded).toBe("https://pictures/new");
  expect(mockDocuments["users/ana"]).toMatchObject({ photoURL: "https://pictures/new" });
});

it.each(["picture", "profile"])(
  "tells the profile of a new picture at the next start when the app was closed before the %s was confirmed",
  async (unconfirmed) => {
    jest.useFakeTimers();
    mockSilent = true;
    if (unconfirmed === "picture") jest.mocked(uploadBytes).mockReturnValueOnce(new Promise(() => {}));
    mockDocuments["users/ana"] = { name: "Ana", photoURL: "https://pictures/ended", createdAt: new Date() };
    jest.spyOn(globalThis, "fetch").mockResolvedValueOnce({ blob: async () => ({}) } as Response);
    const uploaded = expect(uploadProfileImage("ana", "file:///chosen.jpg")).rejects.toThrow();
    await jest.advanceTimersByTimeAsync(100_000);
    jest.useRealTimers();
    await uploaded;
    mockSilent = false;
    // Another learner of this device has a new one too.
    jest.spyOn(globalThis, "fetch").mockResolvedValueOnce({ blob: async () => ({}) } as Response);
    expect(await uploadProfileImage("bea", "file:///hers.jpg")).toBe("https://pictures/new");
    await publishForgottenPicture("ana");
    expect(mockDocuments["users/ana"]).toMatchObject({ photoURL: "https://pictures/new" });
  },
);

it("tells the profile once of a new picture that an earlier version noted for the whole device", async () => {
  await AsyncStorage.setItem("new_picture", "ana");
  for (const photoURL of ["https://pictures/new", "https://pictures/later"]) {
    mockDocuments["users/ana"] = { photoURL: "https://pictures/later" };
    await publishForgottenPicture("ana");
    expect(mockDocuments["users/ana"]).toMatchObject({ photoURL });
  }
});

it("brings a new name to the account, whose name the others see, also when the connection broke at first", async () => {
  const ana = learner({ displayName: "Estudiante" });
  mockDocuments["users/ana"] = { name: "Estudiante", createdAt: new Date() };
  cloud.updateProfile.mockRejectedValueOnce(failure("auth/network-request-failed"));
  cloud.updateProfile.mockImplementationOnce(async (account, fields) => void Object.assign(account, fields));
  await updateUserProfile("ana", { name: "Ana Ruiz" });
  await getUserProfile(ana);
  await getUserProfile(ana);
  expect(ana.displayName).toBe("Ana Ruiz");
});

it("has forgotten who signs out when her sign-in ends, also if her profile came while Google took its time", async () => {
  mockDocuments["users/ana"] = { name: "Ana", createdAt: new Date() };
  jest.mocked(googleSignIn.signOut).mockImplementationOnce(async () => {
    await openUserProfile(learner());
  });
  let remembered: string | null = "not signed out";
  cloud.signOut.mockImplementationOnce(async () => {
    remembered = await AsyncStorage.getItem("current_user");
  });
  await logout();
  expect(remembered).toBeNull();
});

it("forgets the session at sign-out, even without the cloud, and nothing else", async () => {
  await AsyncStorage.multiSet(
    [
      "current_user",
      "current_firebase_user",
      "@profile_image",
      "firebase:authUser:x",
      "currentUser",
      "@student_agenda",
    ].map((key) => [key, "1"]),
  );
  cloud.signOut.mockRejectedValueOnce(failure("auth/network-request-failed"));
  await logout();
  expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual(["@student_agenda", "currentUser"]);
});

it("has an answer for the trial screens where cloud or device have none", async () => {
  mockAuth.currentUser = learner();
  expect(await UserService.getCurrentUser()).toMatchObject({ id: "ana", email: "ana@example.org", name: "" });
  expect(await UserService.getUserProfile("ana")).toBeNull();
  jest.spyOn(globalThis, "fetch").mockRejectedValueOnce(new Error());
  expect(await UserService.uploadProfileImage("ana", "file:///chosen.jpg")).toBe("file:///chosen.jpg");
  expect(await UserService.updateUserProfile({ telefono: "600" })).toEqual({ success: true });

  mockAuth.currentUser = null;
  await AsyncStorage.setItem("current_user", "{");
  expect(await UserService.getCurrentUser()).toBeNull();
  const refused = { success: false, error: "Usuario no autenticado." };
  expect(await UserService.updateUserProfile({ telefono: "600" })).toEqual(refused);
});
