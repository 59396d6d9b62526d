import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Notification } from '@/components/shared/Notification';
import { spaceTokens } from '@/components/shared/tokens';
import { useAnnouncement } from '@/platform/useAnnouncement';

type ErrorSummaryProps = {
  title: string;
  /** The labels of the fields that must be corrected. */
  fields: readonly string[];
  /** Another one each time that the form couldn't be sent. Then the errors are read out. */
  attempt: unknown;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Stands above a long form that could not be sent. */
export function ErrorSummary({ title, fields, attempt, testID, style }: ErrorSummaryProps) {
  useAnnouncement(fields.length > 0 ? [title, ...fields].join(', ') : undefined, attempt);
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
