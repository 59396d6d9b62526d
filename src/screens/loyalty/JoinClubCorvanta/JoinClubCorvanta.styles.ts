/*
 * Sets the spacing of the join sheet, for its form as well as for the message after joining.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, s, m, l, xl } = spaceTokens;

export const styles = StyleSheet.create({
  content: { paddingHorizontal: m, paddingBottom: xl },
  form: { gap: l },
  benefits: { gap: s },
  benefit: { flexDirection: 'row', gap: s },
  benefitText: { flex: 1 },
  age: { gap: xs },
  joined: { paddingTop: l },
});
