import { jpegTurn } from "./jpegTurn";

/** The beginning of a photo, with one entry before its orientation. */
function photo(turn: number, little: boolean) {
  const number = (size: 2 | 4, value: number) => {
    const bytes = Buffer.alloc(size);
    if (little) bytes.writeUIntLE(value, 0, size);
    else bytes.writeUIntBE(value, 0, size);
    return bytes;
  };
  const entry = (tag: number, value: number) => [
    number(2, tag),
    number(2, 3),
    number(4, 1),
    number(2, value),
    number(2, 0),
  ];
  const tiff = [
    little ? "II" : "MM",
    number(2, 42),
    number(4, 8),
    number(2, 2),
    ...entry(0x0100, 7),
    ...entry(0x0112, turn),
  ];
  const exif = Buffer.concat(["Exif\0\0", ...tiff].map((part) => Buffer.from(part as string)));
  const thumbnail = Buffer.from("ffe00004abcd", "hex");
  const length = Buffer.from([0, exif.length + 2]);
  return Buffer.concat([
    Buffer.from("ffd8", "hex"),
    thumbnail,
    Buffer.from("ffe1", "hex"),
    length,
    exif,
    Buffer.from("ffda0002", "hex"),
  ]);
}

const read = (bytes: Buffer) => jpegTurn(new Uint8Array(bytes).buffer);

it("tells how the camera was held, whoever made it", () => {
  expect([read(photo(3, true)), read(photo(3, false)), read(photo(1, true))]).toEqual([3, 3, 1]);
});

it("takes a picture that says nothing, or breaks off, for upright", () => {
  expect([
    read(Buffer.from("ffd8ffda0002", "hex")),
    read(photo(3, true).subarray(0, 30)),
    read(Buffer.alloc(0)),
  ]).toEqual([1, 1, 1]);
});
