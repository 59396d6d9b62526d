import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/shared/IconButton';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { spaceTokens } from '@/components/shared/tokens';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

type CardPageProps = {
  color: string;
  backgroundColor: string;
  /** Shown opposite the cross. */
  back?: ReactNode;
  /** Lies behind the content and doesn't scroll. */
  decoration?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A page of the membership card: the tier's colour from edge to edge, and a cross that closes it. */
export function CardPage({
  color,
  backgroundColor,
  back,
  decoration,
  contentStyle,
  children,
}: CardPageProps) {
  const { dismissModal, mergeOptions } = useNavigation();
  const tierCode = useAppSelector(state => state.user.account?.profile?.loyalty?.tier?.tierCode);
  const { barStyle } = getLoyaltyColours(tierCode);

  const { top, bottom } = useSafeAreaInsets();
  // In an iPhone's sheet, the status bar is above the dimmed screen behind the card.
  const style = top > 0 && barStyle === 'dark-content' ? 'dark' : 'light';

  // The screen's own options don't know the member's tier.
  useEffect(() => mergeOptions({ statusBar: { style } }), [style, mergeOptions]);

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.page, { backgroundColor }]}>
      {decoration}
      <View style={styles.bar}>
        <View>{back}</View>
        <IconButton
          icon="cross"
          iconSize={24}
          color={color}
          testId="closeCard"
          accessibilityLabel={i18n.t('common.close')}
          onPress={() => void dismissModal()}
        />
      </View>
      <ScrollView
        bounces={false}
        contentContainerStyle={[contentStyle, { paddingBottom: bottom + spaceTokens.m }]}
      >
        {children}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaceTokens.m,
  },
});
