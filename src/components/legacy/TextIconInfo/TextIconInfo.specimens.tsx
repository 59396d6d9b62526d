/*
 * Samples of three related pieces: an icon with title and description, an icon with a description
 * only, and the icon by itself.
 */
import information from '@/assets/icons/information.png';
import { LegacyIcon } from '@/components/legacy/LegacyIcon';
import { LegacyTextWithIcon } from '@/components/legacy/LegacyTextWithIcon';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { TextIconInfo } from './TextIconInfo';

/**
 * A whole German sentence, which lets the wrapping beside the icon be seen.
 */
const description = 'Sammeln Sie bei jeder Reise Punkte und lösen Sie sie für Ihre nächste ein.';

export const specimens: Specimens = {
  'with title': {
    Draw: () => (
      <TextIconInfo
        iconImg={information}
        title="Punkte sammeln"
        description={description}
        testIDKey="points"
      />
    ),
  },
  'without title': {
    // Without a title another component is used, since `TextIconInfo` requires one.
    Draw: () => (
      <LegacyTextWithIcon iconImg={information} description={description} testIDKey="plain" />
    ),
  },
  'icon alone': { Draw: () => <LegacyIcon source={information} iconSectionName="more" /> },
};
