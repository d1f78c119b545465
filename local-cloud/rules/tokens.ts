export interface Token {
  kind: "name" | "text" | "number" | "sign" | "end";
  text: string;
  line: number;
}

const pattern =
  /(?<blank>\s+|\/\/[^\n]*|\/\*[^]*?\*\/)|(?<name>[A-Za-z_]\w*)|(?<number>\d+(?:\.\d+)?)|(?<text>'(?:[^'\\\n]|\\.)*'|"(?:[^"\\\n]|\\.)*")|(?<sign>&&|\|\||[=!<>]=|\*\*|\$\(|[-+*%/!<>=(){}[\].,;:])/y;

export function tokenize(source: string): Token[] {
  const tokens: Token[] = [];
  let line = 1;
  pattern.lastIndex = 0;
  while (pattern.lastIndex < source.length) {
    const start = pattern.lastIndex;
    const match = pattern.exec(source);
    if (!match?.groups) throw new Error(`line ${line}: unexpected "${source[start]}"`);
    const { blank, name, number, text, sign } = match.groups;
    if (name) tokens.push({ kind: "name", text: name, line });
    else if (number) tokens.push({ kind: "number", text: number, line });
    else if (text) tokens.push({ kind: "text", text: text.slice(1, -1).replace(/\\(.)/g, "$1"), line });
    else if (sign) tokens.push({ kind: "sign", text: sign, line });
    else line += blank.split("\n").length - 1;
  }
  tokens.push({ kind: "end", text: "end of file", line });
  return tokens;
}
