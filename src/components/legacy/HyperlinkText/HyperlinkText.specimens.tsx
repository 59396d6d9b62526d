/*
 * Shows texts with inline links, one from a translation and one followed by an icon.
 */
import information from '@/assets/icons/information.png';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { i18n } from '@/localisation';

import { HyperlinkText } from './HyperlinkText';

export const specimens: Specimens = {
  'two links': {
    Draw: () => <HyperlinkText string={i18n.t('registerScreen.link.privacyPolicy')} />,
  },
  'with an icon': {
    // The target has no 'http' and no `onPress` is given, so pressing this link does nothing.
    Draw: () => <HyperlinkText string="[More about points](/points)" icon={information} />,
  },
};
