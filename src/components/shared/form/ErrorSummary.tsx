import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Notification } from '@/components/shared/Notification';
import { spaceTokens } from '@/components/shared/tokens';

type ErrorSummaryProps = {
  title: string;
  /** The labels of the fields that must be corrected. */
  fields: readonly string[];
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Stands above a long form that could not be sent. */
export function ErrorSummary({ title, fields, testID, style }: ErrorSummaryProps) {
  if (fields.length === 0) return null;
  return (
    <View style={[styles.summary, style]}>
      <Notification variant="error" title={title} testID={testID}>
        <View style={styles.gap} />
        {fields.map(field => (
          <CorvantaText key={field} variant="BodyMCollapsed" margin={spaceTokens.xxs}>
            {field}
          </CorvantaText>
        ))}
      </Notification>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { marginBottom: spaceTokens.m },
  gap: { height: spaceTokens.xs },
});
