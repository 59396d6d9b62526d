/*
 * Shows a translation with bold passages, in the default face and in another one.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { I18nText } from './I18nText';

export const specimens: Specimens = {
  'bold passages': {
    Draw: () => <I18nText id="registerScreen.passwordRequirements" localeBoldTags />,
  },
  'bold in another face': {
    Draw: () => (
      <I18nText id="registerScreen.passwordRequirements" fontType="secondary" localeBoldTags />
    ),
  },
};
