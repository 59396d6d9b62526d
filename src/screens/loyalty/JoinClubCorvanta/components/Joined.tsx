/*
 * Tells the customer that she has joined and offers a button that closes the sheet. The owner
 * waits for this closing before it fetches the new customer record.
 */
import { View } from 'react-native';

import { i18n } from '@/localisation';
import { SheetOutcome } from '@/screens/loyalty/components/SheetOutcome';

import { styles } from '../JoinClubCorvanta.styles';

export const Joined = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.joined}>
    <SheetOutcome
      title={i18n.t('joinClubCorvanta.success.title')}
      text={i18n.t('joinClubCorvanta.success.body')}
      button={{
        testId: 'success',
        text: i18n.t('joinClubCorvanta.success.button'),
        onPressHandler: onClose,
      }}
    />
  </View>
);
