import { View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';

import { styles } from '../JoinClubCorvanta.styles';

export function Joined({ onClose }: { onClose: () => void }) {
  const title = i18n.t('joinClubCorvanta.success.title');
  const body = i18n.t('joinClubCorvanta.success.body');
  useAnnouncement(`${title}. ${body}`);
  return (
    <View role="alert" style={styles.joined}>
      <Icon
        icon="tickInCircleFilled"
        width={64}
        height={64}
        color={Colours.Messaging.SuccessGreen}
      />
      <CorvantaText
        role="heading"
        variant="FunctionalHeadingS"
        colour={Colours.Core.CoreNavy}
        textAlign="center"
        margin={0}
      >
        {title}
      </CorvantaText>
      <CorvantaText textAlign="center">{body}</CorvantaText>
      <Button
        testId="success"
        variant={ButtonTypes.SECONDARY}
        text={i18n.t('joinClubCorvanta.success.button')}
        onPressHandler={onClose}
        style={styles.button}
      />
    </View>
  );
}
