/*
 * Draws the first item without any movement, or nothing if there are none.
 */
import type { CarouselProps } from './types';

export function FirstPicture<Item>({
  data: [first],
  renderItem,
}: Pick<CarouselProps<Item>, 'data' | 'renderItem'>) {
  return first === undefined ? null : renderItem({ item: first });
}
