export type PointCard = { heading: string; points?: number | null; onPress?: () => void };

export type PointCardsProps = {
  content: readonly PointCard[];
  /** Raises the cards over what stands above them. */
  offset?: boolean;
  bgColor?: string;
  cardColor?: string;
  textColor?: string;
};

export function PointCards(_props: PointCardsProps) {
  return null;
}
