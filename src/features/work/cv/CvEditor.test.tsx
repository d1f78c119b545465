import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";

import { showAlert } from "@/device/alerts";
import { readFileBase64 } from "@/device/fileBytes";
import { printToPdf } from "@/device/pdf";
import { pickDocument } from "@/device/pickDocument";
import { shareFile } from "@/device/share";

import { CreadorCVProScreen } from "./CreadorCVProScreen";
import { CvEditor } from "./CvEditor";

jest.mock("expo-router", () => ({
  useRouter: () => ({ push: jest.fn(), canGoBack: () => true }),
  useIsFocused: () => true,
  usePathname: () => "/CreadorCVProScreen",
}));
let mockSession: object;
jest.mock("@/session/UserProvider", () => ({ useUser: () => mockSession }));
jest.mock("@/lesson/ads/useScreenGates", () => ({
  useFeatureAdGate: () => ({ ready: true, AdLoadingModal: () => null, GateSplash: () => null }),
}));
jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock("@/device/alerts", () => ({ showAlert: jest.fn() }));
jest.mock("@/device/textFiles", () => ({ textFiles: { names: async () => [] } }));
jest.mock("@/device/pickDocument", () => ({ pickDocument: jest.fn() }));
jest.mock("@/device/fileBytes", () => ({ readFileBase64: jest.fn(async () => "iVBORw0K") }));
jest.mock("@/device/drawJpeg", () => ({ drawJpeg: async () => "drawn.jpg" }));
jest.mock("@/device/keepFile", () => ({ keepFile: async (_address: string, name: string) => `documents/${name}` }));
jest.mock("@/device/pdf", () => ({ printToPdf: jest.fn(async () => "printed.pdf") }));
jest.mock("@/device/share", () => ({ shareFile: jest.fn(async () => {}) }));

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, "error").mockImplementation(() => {});
  await AsyncStorage.clear();
});

const open = async (learner: string | null = "amina") => {
  const view = render(<CvEditor learner={learner} />);
  await screen.findByText("Información Personal");
  return view;
};
const press = (name: string | RegExp, role: "button" | "tab" | "checkbox" = "button") =>
  fireEvent.press(screen.getByRole(role, { name }));
const photo = () => screen.queryByLabelText("Foto")?.props.source.uri;

it("brings back what was typed, saved or not, to the same learner only", async () => {
  const { unmount } = await open();
  jest.mocked(pickDocument).mockResolvedValueOnce({ uri: "picked", mimeType: "image/png" });
  press("Agregar foto");
  await waitFor(() => expect(photo()).toBe("data:image/png;base64,iVBORw0K"));
  fireEvent.changeText(screen.getByLabelText("Nombre completo *"), "Amina");
  press("Guardar borrador");
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith("Éxito", "Borrador guardado correctamente"));
  fireEvent.changeText(screen.getByLabelText("Nombre completo *"), "Otra");
  unmount();

  const another = await open("bilal");
  expect([screen.getByLabelText("Nombre completo *").props.value, photo()]).toEqual(["", undefined]);
  another.unmount();

  await open();
  expect(screen.getByLabelText("Nombre completo *").props.value).toBe("Otra");
  expect(photo()).toBe("data:image/png;base64,iVBORw0K");
  jest.mocked(pickDocument).mockResolvedValueOnce(null);
  press("Agregar foto");
  jest.mocked(pickDocument).mockResolvedValueOnce({ uri: "picked" });
  jest.mocked(readFileBase64).mockRejectedValueOnce(new Error("gone"));
  press("Agregar foto");
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith("Error", "No se pudo cargar la foto. Inténtalo nuevamente."),
  );
  expect(photo()).toBe("data:image/png;base64,iVBORw0K");
});

it("is still hers while the sign-in service is silent, and after her sign-in ended by itself", async () => {
  const seen = async (session: object) => {
    mockSession = session;
    const { unmount } = render(<CreadorCVProScreen />);
    const { value } = (await screen.findByLabelText("Nombre completo *")).props;
    fireEvent.changeText(screen.getByLabelText("Nombre completo *"), `${value}+`);
    await act(async () => {});
    unmount();
    return value;
  };
  const signedIn = (uid: string) => ({ firebaseUser: { uid }, learnerId: uid });
  expect(await seen(signedIn("amina"))).toBe("");
  expect(await seen({ firebaseUser: null, learnerId: "amina" })).toBe("+");
  expect(await seen(signedIn("bilal"))).toBe("");
  expect(await seen(signedIn("amina"))).toBe("++");
});

it("makes no PDF before the photo is in it", async () => {
  await open();
  jest.mocked(pickDocument).mockResolvedValueOnce({ uri: "picked", mimeType: "image/png" });
  let read = (_base64: string) => {};
  jest.mocked(readFileBase64).mockReturnValueOnce(new Promise((done) => (read = done)));
  press("Agregar foto");
  await act(async () => {});
  press("Experiencia", "tab");
  press("Generar PDF");
  expect(printToPdf).not.toHaveBeenCalled();
  await act(async () => read("iVBORw0K"));
  press("Generar PDF");
  await screen.findByText("Generar PDF");
  expect(printToPdf).toHaveBeenCalledWith(expect.stringContaining("base64,iVBORw0K"));
});

it("turns a phone's HEIC into a picture that is printed", async () => {
  await open();
  jest.mocked(pickDocument).mockResolvedValueOnce({ uri: "picked", mimeType: "image/heic" });
  jest.mocked(readFileBase64).mockResolvedValueOnce("AAAAHGZ0eXBoZWlj").mockResolvedValueOnce("redrawn");
  press("Agregar foto");
  await waitFor(() => expect(photo()).toBe("data:image/jpeg;base64,redrawn"));
});

it("says so when the draft could not be stored", async () => {
  await open();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("full"));
  press("Guardar borrador");
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith("Error", "No se pudo guardar el borrador"));
});

it("says once that a full store keeps nothing of what is written", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  await open();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("full")).mockRejectedValueOnce(new Error("full"));
  for (const name of ["A", "Am"]) {
    fireEvent.changeText(screen.getByLabelText("Nombre completo *"), name);
    await act(async () => {});
  }
  expect(jest.mocked(showAlert).mock.calls).toEqual([["Error", "No se pudo guardar el borrador"]]);
});

it("writes over a draft that it could not read only when told to", async () => {
  await AsyncStorage.setItem("cv_pro_borrador_amina", "null");
  await open();
  expect(console.error).toHaveBeenCalledWith("Error cargando borrador:", expect.any(Error));
  expect(screen.getByLabelText("Nombre completo *").props.value).toBe("");
  fireEvent.changeText(screen.getByLabelText("Nombre completo *"), "Amina");
  await act(async () => {});
  expect(await AsyncStorage.getItem("cv_pro_borrador_amina")).toBe("null");
  expect(showAlert).toHaveBeenCalledWith("Error", "No se pudo guardar el borrador");
  press("Guardar borrador");
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith("Éxito", "Borrador guardado correctamente"));
  expect(await AsyncStorage.getItem("cv_pro_borrador_amina")).toContain("Amina");
});

it("counts the jobs anew after a removal, and keeps an end date under the tick", async () => {
  await open();
  press("Experiencia", "tab");
  expect(screen.getByText('Presiona "Agregar" para comenzar')).toBeTruthy();
  ["Cocina", "Hotel", "Reparto"].forEach((cargo, index) => {
    press("Agregar");
    fireEvent.changeText(screen.getAllByLabelText("Cargo *")[index], cargo);
  });
  press("Eliminar Experiencia #1");
  expect(screen.getAllByText(/^Experiencia #/).map(({ props }) => props.children)).toEqual([
    "Experiencia #1",
    "Experiencia #2",
  ]);
  expect(screen.getAllByLabelText("Cargo *").map(({ props }) => props.value)).toEqual(["Hotel", "Reparto"]);

  press("Eliminar Experiencia #2");
  const end = () => screen.getByLabelText("Fecha fin").props;
  fireEvent.changeText(screen.getByLabelText("Fecha fin"), "05/2022");
  press("Actualmente trabajo aquí", "checkbox");
  expect([end().readOnly, end().value]).toEqual([true, "05/2022"]);
  press("Actualmente trabajo aquí", "checkbox");
  expect([end().readOnly, end().value]).toEqual([false, "05/2022"]);
});

it("makes one PDF at a time, under a name of its own", async () => {
  await open();
  const button = screen.getByRole("button", { name: "Generar PDF" });
  fireEvent.press(button);
  fireEvent.press(button);
  expect(screen.getByText("Generando...")).toBeTruthy();
  await screen.findByText("Generar PDF");
  expect(printToPdf).toHaveBeenCalledTimes(1);
  expect(shareFile).toHaveBeenCalledWith(expect.stringMatching(/^documents\/cv-\d+\.pdf$/), {
    name: expect.stringMatching(/^cv-\d+\.pdf$/),
    mimeType: "application/pdf",
  });
  expect(showAlert).not.toHaveBeenCalled();

  jest.mocked(shareFile).mockRejectedValueOnce(new Error("no app"));
  press("Generar PDF");
  await screen.findByText("Generar PDF");
  expect(showAlert).toHaveBeenCalledWith("Error", "No se pudo generar el PDF. Inténtalo nuevamente.");
});

it("offers the levels of a language in a list", async () => {
  await open();
  press("Competencias", "tab");
  press("Agregar idioma");
  fireEvent.press(screen.getByRole("combobox", { name: "Nivel *: A1" }));
  fireEvent.press(screen.getByRole("radio", { name: "Nativo" }));
  expect(screen.getByRole("combobox", { name: "Nivel *: Nativo" })).toBeTruthy();
  expect(screen.queryByRole("radio")).toBeNull();
});
