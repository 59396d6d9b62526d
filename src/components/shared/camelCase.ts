/** Turns "Reward Points" into "rewardPoints", for test ids and keys. */
export function toCamelCase(text: string): string {
  const words =
    text
      .normalize('NFD')
      .replace(/[\u0300-\u036f'’]/g, '')
      .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
      .match(/[\p{L}\d]+/gu) ?? [];
  return words
    .map((word, index) => {
      const small = word.toLowerCase();
      return index === 0 ? small : small.charAt(0).toUpperCase() + small.slice(1);
    })
    .join('');
}
