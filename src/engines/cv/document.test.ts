import { formatDateRange, generateCvHtmlPro, sanitize } from "./document";
import { addEntry, EMPTY_CV, updateEntry, type CvPersonal, type CvRecord } from "./record";

const withPersonal = (personal: Partial<CvPersonal>): CvRecord => ({
  ...EMPTY_CV,
  personal: { ...EMPTY_CV.personal, ...personal },
});
/** What follows the style sheet. */
const bodyOf = (cv: CvRecord) => generateCvHtmlPro(cv).split("</style>")[1];

it.each([
  ["01/2020", "05/2022", false, "01/2020 – 05/2022"],
  ["01/2020", "05/2022", true, "01/2020 – Presente"],
  ["01/2020", "", false, "01/2020 – Presente"],
  ["", "05/2022", false, "05/2022"],
  ["", "05/2022", true, " – Presente"],
  ["", "", true, ""],
])("from %p to %p, ongoing %p: %p", (start, end, ongoing, text) => {
  expect(formatDateRange(start, end, ongoing)).toBe(text);
});

it("escapes before it breaks lines, and trims last", () => {
  expect(sanitize(` <b> & "x" 'y'\ndos\n `)).toBe("&lt;b&gt; &amp; &quot;x&quot; &#39;y&#39;<br>dos<br>");
  expect(sanitize(undefined)).toBe("");
});

it("shows no section of an empty record", () => {
  const html = bodyOf(EMPTY_CV);
  expect(html).toContain("<h1></h1>");
  expect(html).not.toMatch(/<h2|<img|<h3/);
  expect(generateCvHtmlPro(EMPTY_CV)).toContain("<title>CV - </title>");
});

it("prints nothing of entries that were left empty", () => {
  const lists = ["experiencias", "formacion", "idiomas", "competencias", "certificaciones", "proyectos"] as const;
  const added = lists.reduce(addEntry, EMPTY_CV);
  expect(bodyOf(added)).toBe(bodyOf(EMPTY_CV));
  const written = updateEntry(added, "idiomas", added.idiomas[0].id, "nombre", "Árabe");
  expect(bodyOf(written).match(/<h2>.*?<\/h2>/g)).toEqual(["<h2>Idiomas</h2>"]);
});

it.each([
  ["https://example.com/a?b=1&c=2", 'href="https://example.com/a?b=1&amp;c=2"'],
  ["HTTP://example.com", 'href="HTTP://example.com"'],
  [" example.com/in/amina", 'href="https://example.com/in/amina"'],
  ["javascript:alert(1)", null],
  [" \u0001 JavaScript:alert(1)", null],
  ["java\tscr\nipt:alert(1)", null],
  ["data:text/html,x", null],
])("links to %j only when it is a web address", (linkedin, href) => {
  const html = bodyOf(withPersonal({ linkedin }));
  expect(html).toContain("Perfil");
  if (href) expect(html).toContain(href);
  else expect(html).not.toContain("<a ");
});

it("takes nothing but plain colours into its style sheet", () => {
  const esquemaColor = {
    primary: "red",
    secondary: "#0a0B0c",
    accent: "",
    text: "red}</style><script>",
    background: "url(x)",
  };
  const html = generateCvHtmlPro({ ...EMPTY_CV, configuracion: { ...EMPTY_CV.configuracion, esquemaColor } });
  expect(html).toContain("linear-gradient(135deg, red, #0a0B0c)");
  expect(html).toContain("color: #333");
  expect(html).toContain("background: #ffd700");
  expect(html).not.toMatch(/<script|url\(x\)/);
  const older = { ...EMPTY_CV, configuracion: { plantilla: "moderno", mostrarFoto: true } } as CvRecord;
  expect(generateCvHtmlPro(older)).toBe(generateCvHtmlPro(EMPTY_CV));
});

it("lets no value add an element or an attribute", () => {
  const evil = `"><script>x</script>' onload='x`;
  const personal = Object.fromEntries(Object.keys(EMPTY_CV.personal).map((field) => [field, evil]));
  const html = bodyOf(withPersonal({ ...personal, foto: evil }));
  expect(html).not.toMatch(/<script|"> ?<script|' onload/);
});

it("names the town with its postal code, or alone, but no code alone", () => {
  expect(bodyOf(withPersonal({ ciudad: "Lugo", codigoPostal: "27001" }))).toContain("<b>Ciudad:</b><span>Lugo 27001");
  expect(bodyOf(withPersonal({ ciudad: "Lugo" }))).toContain("<span>Lugo</span>");
  expect(bodyOf(withPersonal({ codigoPostal: "27001" }))).not.toContain("<h2>");
});

it("shows the photo when it shall", () => {
  const cv = withPersonal({ foto: "data:image/jpeg;base64,AA" });
  expect(bodyOf(cv)).toContain('<img src="data:image/jpeg;base64,AA" alt="Foto">');
  expect(bodyOf({ ...cv, configuracion: { ...cv.configuracion, mostrarFoto: false } })).not.toContain("<img");
});

it("looks the same in every template", () => {
  const added = addEntry(EMPTY_CV, "competencias");
  const cv = updateEntry(added, "competencias", added.competencias[0].id, "nombre", "Cocina");
  const pages = ["europass", "moderno", "creativo", "ejecutivo", "constructor"].map((plantilla) =>
    generateCvHtmlPro({ ...cv, configuracion: { ...cv.configuracion, plantilla } }),
  );
  expect(new Set(pages).size).toBe(1);
  expect(pages[0]).toContain('<span class="nivel">básico</span>');
});

it("dates a project by its end, and shows achievements", () => {
  const project = {
    id: "1",
    nombre: "Web",
    descripcion: "",
    tecnologias: ["HTML", "CSS"],
    url: "",
    fechaInicio: "2020",
  };
  const job = { ...addEntry(EMPTY_CV, "experiencias").experiencias[0], logros: [{ text: "Menos de 5 €" }] };
  const html = bodyOf({
    ...EMPTY_CV,
    experiencias: [job],
    proyectos: [
      { ...project, fechaFin: "" },
      { ...project, fechaFin: "2021" },
    ],
  });
  expect(html.match(/2020[^<]*/g)).toEqual(["2020 – 2021"]);
  expect(html).toContain("Tecnologías: HTML, CSS");
  expect(html).toContain("<li>Menos de 5 €</li>");
});

it("writes numbers in the digits of its language", () => {
  expect(bodyOf(withPersonal({ telefono: "+٣٤ ۶۰۰ ١٢٣" }))).toContain("+34 600 123");
});
