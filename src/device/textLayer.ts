import type { PDFDocument, PDFPage } from "pdf-lib";

type Library = typeof import("pdf-lib");

/** A TrueType font with one glyph, a square: a viewer drops a lone letter that has no outline. */
const SQUARE_FONT =
  "AAEAAAAGAEAAAgAgZ2x5ZgNuBeAAAADwAAAAGmhlYWRi/0M4AAAAbAAAADZoaGVhBwoDIgAAAKQAAAAkaG10eAPoAAAAAADoAAAABGxvY2EAAAANAAAA7AAAAARtYXhwAAMABgAAAMgAAAAgAAEAAAABAABUaoEUXw889QADA+gAAAAAAAAAAAAAAAAAAAAAAAD/OAPoAyAAAAADAAIAAAAAAAAAAQAAAyD/OAAAA+gAAAAAA+gAAQAAAAAAAAAAAAAAAAAAAAEAAQAAAAEABAABAAAAAAACAAAAAAAAAAAAAAAAAAAAAAPoAAAAAAANAAEAAP84A+gDIAADAAAVESERA+jIA+j8GAAAAA==";
/** How much of a letter's height stands on the line, by that font. */
const ASCENT = 0.8;

/** Says that a letter's code is the letter itself. */
const LETTERS = `/CIDInit /ProcSet findresource begin 12 dict begin begincmap
/CIDSystemInfo << /Registry (Adobe) /Ordering (UCS) /Supplement 0 >> def
/CMapName /Letters def /CMapType 2 def
1 begincodespacerange <0000> <FFFF> endcodespacerange
1 beginbfrange <0000> <FFFF> <0000> endbfrange
endcmap CMapName currentdict /CMap defineresource pop end end`;

/** A font for unseen text: it knows every letter of every script, and how none of them looks. */
function addSquareFont({ PDFString }: Library, { context }: PDFDocument) {
  const file = context.register(context.flateStream(Uint8Array.from(atob(SQUARE_FONT), (byte) => byte.charCodeAt(0))));
  const descriptor = context.register(
    context.obj({
      Type: "FontDescriptor",
      FontName: "Square",
      Flags: 4,
      FontBBox: [0, -200, 1000, 800],
      ItalicAngle: 0,
      Ascent: 800,
      Descent: -200,
      CapHeight: 800,
      StemV: 80,
      FontFile2: file,
    }),
  );
  const glyphs = context.register(
    context.obj({
      Type: "Font",
      Subtype: "CIDFontType2",
      BaseFont: "Square",
      CIDSystemInfo: { Registry: PDFString.of("Adobe"), Ordering: PDFString.of("Identity"), Supplement: 0 },
      FontDescriptor: descriptor,
      DW: 1000,
      // Every letter is the one glyph, number 0.
      CIDToGIDMap: context.register(context.flateStream(new Uint8Array(2 * 0x10000))),
    }),
  );
  return context.register(
    context.obj({
      Type: "Font",
      Subtype: "Type0",
      BaseFont: "Square",
      Encoding: "Identity-H",
      DescendantFonts: [glyphs],
      ToUnicode: context.register(context.flateStream(LETTERS)),
    }),
  );
}

type Box = { left: number; right: number; top: number; bottom: number };
/** A word of one letter is written in neither direction. */
type Word = Box & { text: string; leftwards?: boolean };

/** A letter with its accents. Emojis are left out: their codes are too long for the font. */
const LETTER = /\s|[\0-\uFFFF]\p{M}*/gu;
/** Also the marks that keep a number's order in an Arabic line. */
const BLANK = /[\s\u2066-\u2069]/;
/** An iPhone's boxes of slanted letters overlap by a pixel. */
const TOUCHING = 2;

/**
 * The words of a text and where they stand, in the order of a printed page: line by line from left to right, Arabic
 * too. Other programs count on it and turn Arabic round. A word in two directions, like "(حداد)", comes in pieces.
 */
function wordsOf(node: Text): Word[] {
  const words: Word[] = [];
  const range = node.ownerDocument.createRange();
  let word: Word | undefined;
  for (const { 0: letter, index } of node.data.matchAll(LETTER)) {
    if (BLANK.test(letter)) {
      word = undefined;
      continue;
    }
    range.setStart(node, index);
    range.setEnd(node, index + letter.length);
    // Where Arabic meets Spanish, an iPhone adds an empty box at the end of the other's words.
    const boxes = Array.from(range.getClientRects());
    const box = boxes.find(({ width }) => width) ?? boxes[0];
    if (!box) continue;
    const { left, right, top, bottom } = box;
    if (word && top !== word.top) {
      // An address that goes on in the next line stays one word.
      word.text += letter;
    } else if (word && !word.leftwards && Math.abs(left - word.right) < TOUCHING) {
      Object.assign(word, { text: word.text + letter, right, leftwards: false });
    } else if (word && word.leftwards !== false && Math.abs(right - word.left) < TOUCHING) {
      Object.assign(word, { text: word.text + letter, left, leftwards: true });
    } else {
      word = { text: letter, left, right, top, bottom };
      words.push(word);
    }
  }
  words.sort((one, other) => one.top - other.top || one.left - other.left);
  return words.map(({ text, leftwards, ...box }, index) => {
    const next = words[index + 1];
    const isApart = next?.top === box.top && next.left - box.right > 1;
    return { ...box, text: (leftwards ? Array.from(text).reverse().join("") : text) + (isApart ? " " : "") };
  });
}

const codesOf = (text: string) =>
  Array.from({ length: text.length }, (_, index) => text.charCodeAt(index).toString(16).padStart(4, "0")).join("");

/**
 * Lays the words of a drawn document over its pictures, unseen, so that they can be found, copied and read by other
 * programs, and makes its links work. `pages`: one below the other, they show the whole document.
 */
export function addTextLayer(library: Library, pdf: PDFDocument, pages: PDFPage[], document: Document) {
  const { width, height } = pages[0].getSize();
  const scale = width / document.documentElement.scrollWidth;

  /** The page where a box lies, and the box as the page measures it: from its foot upwards. */
  function place({ left, right, top, bottom }: Box) {
    const index = Math.min(Math.floor((((top + bottom) / 2) * scale) / height), pages.length - 1);
    const up = (y: number) => height * (index + 1) - y * scale;
    return { page: pages[index], left: left * scale, right: right * scale, top: up(top), bottom: up(bottom) };
  }

  addWords(library, pdf, pages, document, place);
  addLinks(library, pdf, document, place);
}

type Place = (box: Box) => Box & { page: PDFPage };

function addWords(library: Library, pdf: PDFDocument, pages: PDFPage[], document: Document, place: Place) {
  const { beginText, endText, PDFHexString, setFontAndSize, setTextMatrix, setTextRenderingMode, showText } = library;
  const font = addSquareFont(library, pdf);
  for (const page of pages) {
    const name = page.node.newFontDictionary("Text", font);
    page.pushOperators(beginText(), setTextRenderingMode(library.TextRenderingMode.Invisible), setFontAndSize(name, 1));
  }
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    for (const { text, ...box } of wordsOf(node as Text)) {
      const { page, left, right, top, bottom } = place(box);
      const letterWidth = (right - left) / text.trimEnd().length;
      const size = top - bottom;
      const matrix = setTextMatrix(letterWidth, 0, 0, size, left, top - ASCENT * size);
      page.pushOperators(matrix, showText(PDFHexString.of(codesOf(text))));
    }
  }
  for (const page of pages) page.pushOperators(endText());
}

function addLinks({ PDFString }: Library, { context }: PDFDocument, document: Document, place: Place) {
  for (const link of document.querySelectorAll<HTMLAnchorElement>("a[href]")) {
    for (const box of link.getClientRects()) {
      const { page, left, right, top, bottom } = place(box);
      const annotation = context.obj({
        Type: "Annot",
        Subtype: "Link",
        Rect: [left, bottom, right, top],
        Border: [0, 0, 0],
        A: { S: "URI", URI: PDFString.of(link.href.replace(/[()\\]/g, "\\$&")) },
      });
      page.node.addAnnot(context.register(annotation));
    }
  }
}
