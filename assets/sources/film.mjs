// Writes the scenes of the presentation film, one drawing a scene, into the folder that is named.
import { readFileSync, writeFileSync } from "node:fs";

const embed = (name) => `data:image/svg+xml;base64,${readFileSync(new URL(name, import.meta.url)).toString("base64")}`;

const emblem = `<image href="${embed("emblem.svg")}" x="60" y="68" width="236" height="236"/>`;
const robot = `<clipPath id="round"><circle cx="179" cy="185" r="113"/></clipPath>
  <image href="${embed("robot.svg")}" x="66" y="72" width="226" height="226" clip-path="url(#round)"/>`;

const steps = ["A1", "A2", "B1", "B2"]
  .map((level, index) => {
    const [x, height] = [58 + index * 62, 62 + index * 44];
    return `<rect x="${x}" y="${284 - height}" width="52" height="${height}" rx="10" fill="#FFD700"/>
      <text x="${x + 26}" y="${316 - height}" text-anchor="middle" font-size="21" font-weight="700" fill="#0d0d0d">${level}</text>`;
  })
  .join("");

const papers = [0, 1, 2]
  .map(
    (index) => `<g transform="translate(${78 + index * 42} ${112 - index * 16}) rotate(${-6 + index * 6})">
      <rect width="118" height="156" rx="12" fill="#fff" stroke="#0d0d0d" stroke-width="5"/>
      <path d="M20 40h78M20 64h78M20 88h52" stroke="#9DC3AA" stroke-width="8" stroke-linecap="round"/>
    </g>`,
  )
  .join("");
const stamp = `<circle cx="252" cy="236" r="36" fill="#FFD700"/>
  <path d="M235 237l12 13 23-27" fill="none" stroke="#0d0d0d" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`;

const scenes = [
  [emblem, ["Solvaria"], "سولفاريا"],
  [steps, ["Aprende español", "paso a paso"], "تعلّم الإسبانية خطوة بخطوة"],
  [robot, ["Habla con", "el profesor robótico"], "تحدّث مع الأستاذ الروبوتي"],
  [papers + stamp, ["Te ayudamos", "con tus papeles"], "نساعدك في أوراقك"],
  [emblem, ["¡Bienvenido!"], "مرحباً بك!"],
];

scenes.forEach(([picture, lines, arabic], index) => {
  const size = lines.length > 1 ? 28 : 44;
  const top = 190 - (lines.length - 1) * 20;
  const spanish = lines
    .map(
      (line, row) =>
        `<text x="334" y="${top + row * 38}" font-size="${size}" font-weight="700" fill="#FFD700">${line}</text>`,
    )
    .join("");
  writeFileSync(
    `${process.argv[2]}/scene${index}.svg`,
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 384" font-family="Noto Sans Display, sans-serif">
      <defs><linearGradient id="night" x2="0" y2="1"><stop stop-color="#000"/><stop offset="1" stop-color="#1f1f1f"/></linearGradient></defs>
      <rect width="640" height="384" fill="url(#night)"/>${picture}${spanish}
      <text x="334" y="${top + lines.length * 38 + 14}" direction="rtl" text-anchor="end" font-family="Noto Kufi Arabic, sans-serif" font-size="23" fill="#fff">${arabic}</text>
    </svg>`,
  );
});
