import * as thisMachine from "../thisMachine";

/** Requests with this header come from another caller. Only Linux has a second address to call from. */
export const elsewhere = { "X-Caller": "another" };

const { callerAddress } = thisMachine;
jest
  .spyOn(thisMachine, "callerAddress")
  .mockImplementation((request) => String(request.headers["x-caller"] ?? callerAddress(request)));
