import { HorizontalItemList } from '@/components/shared/HorizontalItemList';

import { BoxPreview } from '../components/BoxPreview';
import { FullWidth } from '../components/FullWidth';

const four = (text: string) =>
  Array.from({ length: 4 }, (_, index) => <BoxPreview key={index} text={text} />);

export const RebrandHorizontalItemList = () => (
  <FullWidth>
    <HorizontalItemList>{four('Default Settings (gap=16,showPreviousSize=32)')}</HorizontalItemList>
    <HorizontalItemList initialIndex={2} showPreviousSize={64}>
      <BoxPreview text="Bigger prev/next" />
      <BoxPreview text="Bigger prev/next" />
      <BoxPreview text="initialIndex={2}" />
      <BoxPreview text="Bigger prev/next" />
    </HorizontalItemList>
    <HorizontalItemList gap={0}>{four('No Gap')}</HorizontalItemList>
  </FullWidth>
);
