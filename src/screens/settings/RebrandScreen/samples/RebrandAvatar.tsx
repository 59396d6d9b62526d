/*
 * Shows the avatar in three sizes for the loyalty tiers, with the tier's code above each group.
 * The tiers are taken from the generated `LoyaltyTierCode`, so one that is added there appears
 * here without a change.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/shared/Avatar';
import type { AvatarAccount } from '@/components/shared/Avatar';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

/**
 * Builds the least an avatar needs, a name and a tier. Only the tier varies, so differences
 * between the groups come from it alone.
 */
const aMember = (tierCode: LoyaltyTierCode): AvatarAccount => ({
  firstName: 'C',
  lastName: 'B',
  profile: { loyalty: { tier: { tierCode } } },
});

export const RebrandAvatar = () => (
  <View style={styles.tiers}>
    {Object.values(LoyaltyTierCode).map(tierCode => (
      <View key={tierCode}>
        <CorvantaText>{tierCode}</CorvantaText>
        <View style={styles.sizes}>
          <Avatar account={aMember(tierCode)} size="sm" />
          <Avatar account={aMember(tierCode)} size="md" />
          <Avatar account={aMember(tierCode)} size="lg" />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiers: { gap: spaceTokens.m },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.m },
});
