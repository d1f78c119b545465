import { GoogleSignin } from "@react-native-google-signin/google-signin";

import { googleSignIn } from "./googleSignIn";

jest.mock("@react-native-google-signin/google-signin", () => ({
  GoogleSignin: {
    configure: jest.fn(),
    hasPlayServices: jest.fn(),
    signOut: jest.fn(),
    signIn: jest.fn(),
    getTokens: jest.fn(),
  },
  statusCodes: {},
}));

test("whoever takes the phone next is asked for an account of her own", async () => {
  const phone = jest.mocked(GoogleSignin);
  let remembered: string | undefined = "Amina";
  phone.signOut.mockImplementation(async () => {
    remembered = undefined;
    return null;
  });
  phone.signIn.mockImplementation(async () => ({ data: { idToken: remembered ?? "Fatima" } }) as never);
  phone.getTokens.mockResolvedValue({ idToken: "", accessToken: "" });

  expect(await googleSignIn.signIn()).toMatchObject({ idToken: "Fatima" });
});
