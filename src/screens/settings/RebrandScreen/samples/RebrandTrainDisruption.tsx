/*
 * Shows the train disruption box once for each variant, under a note that sets it apart from
 * Notification.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import { TrainDisruption } from '@/components/shared/TrainDisruption';

/**
 * The const assertion keeps the literal types; without it, variant would be a plain string.
 */
export const RebrandTrainDisruption = () => (
  <>
    <CorvantaText>
      While this component is very similar to Notification, the styling and use are different.
    </CorvantaText>
    {(['error', 'warning', 'info'] as const).map(variant => (
      <TrainDisruption
        key={variant}
        title="Title"
        subTitle={<CorvantaText>some content</CorvantaText>}
        variant={variant}
        onPress={() => {}}
      />
    ))}
  </>
);
