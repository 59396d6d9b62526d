import { useMotion } from '@/components/shared/fetchedMotion/useMotion';

import type { CarouselProps } from './Carousel';
import { FirstPicture } from './FirstPicture';

/** Where the movement can't be fetched, the first picture stands still. */
export function PictureLoop<Item>(pictures: CarouselProps<Item>) {
  const motion = useMotion(pictures.autoPlay ?? true);
  if (!motion || motion === 'missing') return <FirstPicture {...pictures} />;
  return <motion.PictureLoop {...pictures} />;
}
