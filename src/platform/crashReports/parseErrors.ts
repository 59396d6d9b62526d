const PARSE_ERRORS: readonly unknown[] = ['SyntaxError', 'ServerParseError'];

/** A parser's message quotes the text it couldn't read, which may contain personal data. */
export const isParseError = (name: unknown): boolean => PARSE_ERRORS.includes(name);
