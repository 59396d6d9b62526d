/** Reports contain only the sizes, never the values. Even the names of the tokens are shortened. */
const LABELS: Record<string, string> = {
  id_token: 't-id',
  access_token: 't-access',
  refresh_token: 'r-refresh',
};

const stringToKilobytes = (text: string): string => `${(text.length / 1024).toFixed(3)}KB`;

/** Helps to find out which header is too large for a server. */
export const calculateHeaderSizes = (headers: Record<string, string>): Record<string, string> => ({
  ...Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [
      LABELS[name] ?? name,
      stringToKilobytes(value),
    ]),
  ),
  total: stringToKilobytes(JSON.stringify(headers)),
});
