export { plainText as normalizeText } from "@/engines/plainText";

function editDistance(one: string, other: string): number {
  let row = Array.from({ length: other.length + 1 }, (_, index) => index);
  for (let i = 1; i <= one.length; i += 1) {
    const next = [i];
    for (let j = 1; j <= other.length; j += 1) {
      next.push(Math.min(row[j] + 1, next[j - 1] + 1, row[j - 1] + (one[i - 1] === other[j - 1] ? 0 : 1)));
    }
    row = next;
  }
  return row[other.length];
}

export function calcSimilarityPercent(one: string, other: string): number {
  const longer = Math.max(one.length, other.length);
  if (longer === 0) return 100;
  if (!one || !other) return 0;
  return Math.round(((longer - editDistance(one, other)) / longer) * 100);
}
