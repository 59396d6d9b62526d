const PARSE_ERRORS: readonly unknown[] = ['SyntaxError', 'ServerParseError'];

/** A parser's message quotes the text that it can't read, which may be a customer's record. */
export const isParseError = (name: unknown): boolean => PARSE_ERRORS.includes(name);
