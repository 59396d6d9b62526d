/*
 * Registers one specimen of the link, with a press that does nothing.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { ArrowLink } from './ArrowLink';

export const specimens: Specimens = {
  'leads on': { Draw: () => <ArrowLink onPress={() => {}}>Create an account</ArrowLink> },
};
