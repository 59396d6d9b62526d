/*
 * Shows the shared calendar in three set-ups: for a single date, for a period and for a period
 * with a preset start. What is picked is not kept here but shown at once as a feedback message,
 * which relies on the gallery being wrapped in `WithFeedback`.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Calendar } from '@/components/shared/Calendar';
import type { CalendarProps } from '@/components/shared/Calendar';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { spaceTokens } from '@/components/shared/tokens';

export function RebrandCalendar() {
  const { setFeedbackState } = useFeedbackState();
  // Shared by the two period samples, which differ only in their start. The type is taken from the
  // calendar's props, so the handler follows changes there.
  const tellPeriod: CalendarProps['onChange'] = ({ startDate, endDate }) =>
    setFeedbackState({ message: `Dates selected: ${startDate} -> ${endDate}` });

  // The preset start is worked out at each render and rolls over month ends: on 28 January, five
  // days later is 2 February.
  return (
    <>
      <Sample
        title="Single date selector"
        mode="single-date"
        onChange={({ startDate }) => setFeedbackState({ message: `Date selected: ${startDate}` })}
      />
      <Sample title="Period selector" onChange={tellPeriod} />
      <Sample
        title="Period starting in 5 days"
        startDate={dayjs().add(5, 'day').format('YYYY-MM-DD')}
        onChange={tellPeriod}
      />
    </>
  );
}

/**
 * Passes everything but the title on, so a sample can set any prop of the calendar.
 */
const Sample = ({ title, ...calendar }: CalendarProps & { title: string }) => (
  <>
    <CorvantaText variant="BodyL">{title}</CorvantaText>
    <View style={styles.place}>
      <Calendar {...calendar} />
    </View>
  </>
);

const styles = StyleSheet.create({
  // Extends into the margins, so that the days are wide enough to touch.
  place: { height: 400, marginHorizontal: -spaceTokens.s },
});
