import type { Token } from "./tokens";
import { Dict, Path, Undecided, compare, equal, isIn, methods, typeTests, undecided } from "./values";
import type { RuleValue } from "./values";

/** What an expression sees while it is evaluated. */
export interface Frame {
  variables: Map<string, RuleValue>;
  /** Gives another document, for `get` and `exists`. */
  read: (path: string) => Dict | undefined;
}

export type Expression = (frame: Frame) => RuleValue;

interface RuleFunction {
  parameters: string[];
  body: Expression;
}

/** The names that may be used at one place of the file. */
export interface Scope {
  variables: Set<string>;
  functions: Map<string, RuleFunction>;
  outer?: Scope;
}

export const isVariable = (scope: Scope | undefined, name: string): boolean =>
  Boolean(scope && (scope.variables.has(name) || isVariable(scope.outer, name)));

const findFunction = (scope: Scope | undefined, name: string): RuleFunction | undefined =>
  scope && (scope.functions.get(name) ?? findFunction(scope.outer, name));

export class TokenReader {
  private position = 0;
  /** Questions that can be answered only when the whole file is read. */
  protected readonly later: (() => void)[] = [];

  constructor(private readonly tokens: Token[]) {}

  get next() {
    return this.tokens[this.position];
  }

  fail(message: string, token = this.next): never {
    throw new Error(`line ${token.line}: ${message}`);
  }

  take(): Token {
    return this.tokens[this.position++];
  }

  /** Takes the next token when it is this sign or word. */
  accept(text: string): boolean {
    const found = this.next.text === text && (this.next.kind === "sign" || this.next.kind === "name");
    if (found) this.position++;
    return found;
  }

  expect(text: string) {
    if (!this.accept(text)) this.fail(`expected "${text}", found "${this.next.text}"`);
  }

  name(): string {
    if (this.next.kind !== "name") this.fail(`expected a name, found "${this.next.text}"`);
    return this.take().text;
  }

  list<T>(end: string, item: () => T): T[] {
    const items: T[] = [];
    while (!this.accept(end)) {
      if (items.length) this.expect(",");
      items.push(item());
    }
    return items;
  }
}

type Binary = (left: RuleValue, right: RuleValue) => RuleValue;

const binaryOperators: Record<string, Binary>[] = [
  { "==": equal, "!=": (a, b) => !equal(a, b) },
  {
    "<": (a, b) => compare(a, b) < 0,
    "<=": (a, b) => compare(a, b) <= 0,
    ">": (a, b) => compare(a, b) > 0,
    ">=": (a, b) => compare(a, b) >= 0,
    in: isIn,
  },
  {
    "+": (a, b) => {
      if (typeof a === "number" && typeof b === "number") return a + b;
      if (typeof a === "string" && typeof b === "string") return a + b;
      return undecided();
    },
  },
  {
    "*": (a, b) => {
      if (typeof a === "number" && typeof b === "number") return a * b;
      return undecided();
    },
  },
];

/** Turns expressions into functions; a name or method that is not known ends the reading. */
export class ExpressionReader extends TokenReader {
  expression(scope: Scope): Expression {
    return this.either(scope);
  }

  private either(scope: Scope): Expression {
    let left = this.both(scope);
    while (this.accept("||")) left = decidedBy(true, left, this.both(scope));
    return left;
  }

  private both(scope: Scope): Expression {
    let left = this.binary(scope, 0);
    while (this.accept("&&")) left = decidedBy(false, left, this.binary(scope, 0));
    return left;
  }

  private binary(scope: Scope, level: number): Expression {
    if (level === binaryOperators.length) return this.unary(scope);
    let left = this.binary(scope, level + 1);
    for (;;) {
      if (level === 1 && this.accept("is")) {
        const token = this.next;
        const test = typeTests[this.name()] ?? this.fail(`unknown type "${token.text}"`, token);
        const value = left;
        left = (frame) => test(value(frame));
        continue;
      }
      const sign = Object.keys(binaryOperators[level]).find((operator) => this.accept(operator));
      if (!sign) return left;
      const apply = binaryOperators[level][sign];
      const [a, b] = [left, this.binary(scope, level + 1)];
      left = (frame) => apply(a(frame), b(frame));
    }
  }

  private unary(scope: Scope): Expression {
    if (!this.accept("!")) return this.member(scope);
    const value = this.unary(scope);
    return (frame) => !truth(value(frame));
  }

  private member(scope: Scope): Expression {
    let value = this.operand(scope);
    for (;;) {
      const target = value;
      if (this.accept("[")) {
        const index = this.expression(scope);
        this.expect("]");
        value = (frame) => element(target(frame), index(frame));
      } else if (this.accept(".")) {
        const token = this.next;
        const name = this.name();
        value = this.accept("(") ? this.methodCall(scope, target, token) : (frame) => element(target(frame), name);
      } else return value;
    }
  }

  private methodCall(scope: Scope, target: Expression, token: Token): Expression {
    const args = this.list(")", () => this.expression(scope));
    const method = Object.hasOwn(methods, token.text) ? methods[token.text] : undefined;
    if (!method) return this.fail(`unknown method "${token.text}"`, token);
    if (method.arguments !== args.length) this.fail(`"${token.text}" has another number of arguments`, token);
    return (frame) =>
      method.call(
        target(frame),
        args.map((arg) => arg(frame)),
      );
  }

  private operand(scope: Scope): Expression {
    const token = this.next;
    if (this.accept("(")) {
      const inner = this.expression(scope);
      this.expect(")");
      return inner;
    }
    if (this.accept("[")) {
      const items = this.list("]", () => this.expression(scope));
      return (frame) => items.map((item) => item(frame));
    }
    if (token.text === "/" && token.kind === "sign") return this.path(scope);
    this.take();
    if (token.kind === "text") return () => token.text;
    if (token.kind === "number") return () => Number(token.text);
    if (token.kind !== "name") return this.fail(`unexpected "${token.text}"`, token);
    if (token.text === "true" || token.text === "false") return () => token.text === "true";
    if (token.text === "null") return () => null;
    if (this.accept("(")) return this.functionCall(scope, token);
    if (!isVariable(scope, token.text)) this.fail(`unknown name "${token.text}"`, token);
    return ({ variables }) => variables.get(token.text) ?? null;
  }

  /** `/databases/$(database)/documents/users/ana` */
  private path(scope: Scope): Expression {
    const segments: Expression[] = [];
    while (this.accept("/")) {
      if (this.accept("$(")) {
        segments.push(this.expression(scope));
        this.expect(")");
      } else {
        const name = this.name();
        segments.push(() => name);
      }
    }
    return (frame) =>
      new Path(
        segments
          .map((segment) => {
            const text = segment(frame);
            if (typeof text !== "string" || !text || text.includes("/")) return undecided();
            return `/${text}`;
          })
          .join(""),
      );
  }

  private functionCall(scope: Scope, token: Token): Expression {
    const args = this.list(")", () => this.expression(scope));
    const known = Object.hasOwn(ownFunctions, token.text) ? ownFunctions[token.text] : undefined;
    if (known) {
      if (args.length !== 1) this.fail(`"${token.text}" takes one value`, token);
      return (frame) => known(args[0](frame), frame);
    }
    this.later.push(() => {
      const known = findFunction(scope, token.text);
      if (!known) this.fail(`unknown function "${token.text}"`, token);
      if (known.parameters.length !== args.length) this.fail(`"${token.text}" has another number of arguments`, token);
    });
    return (frame) => {
      const { parameters, body } = findFunction(scope, token.text)!;
      const variables = new Map(frame.variables);
      parameters.forEach((parameter, i) => variables.set(parameter, args[i](frame)));
      return body({ ...frame, variables });
    };
  }
}

export function truth(value: RuleValue): boolean {
  if (typeof value !== "boolean") return undecided();
  return value;
}

/** Of numbers only whole ones: a real project writes 1.0 for others, and here they look the same. */
function asText(value: RuleValue): string {
  if (typeof value !== "string" && typeof value !== "boolean" && !Number.isSafeInteger(value)) return undecided();
  return String(value);
}

/** `||` is true when either side is, even when the other has no value; `&&` is the mirror image. */
function decidedBy(decisive: boolean, left: Expression, right: Expression): Expression {
  return (frame) => {
    let isLeftKnown = true;
    try {
      if (truth(left(frame)) === decisive) return decisive;
    } catch (error) {
      if (!(error instanceof Undecided)) throw error;
      isLeftKnown = false;
    }
    if (truth(right(frame)) === decisive) return decisive;
    return isLeftKnown ? !decisive : undecided();
  };
}

function element(target: RuleValue, key: RuleValue): RuleValue {
  const found =
    target instanceof Dict && typeof key === "string"
      ? target.get(key)
      : Array.isArray(target) && typeof key === "number"
        ? target[key]
        : undefined;
  if (found === undefined) return undecided();
  return found;
}

function documentAt(path: RuleValue, { read }: Frame): Dict | undefined {
  if (!(path instanceof Path)) return undecided();
  return read(path.text);
}

/** The language's own functions. */
const ownFunctions: Record<string, (value: RuleValue, frame: Frame) => RuleValue> = {
  exists: (path, frame) => documentAt(path, frame) !== undefined,
  get: (path, frame) => documentAt(path, frame) ?? undecided(),
  string: asText,
};
