import { TextWithIcon } from '@/components/shared/TextWithIcon';

type ArrowLinkProps = { children: string; onPress: () => void; testId?: string };

/** The blue link with a round arrow that leads to another screen. */
export const ArrowLink = ({ children, onPress, testId }: ArrowLinkProps) => (
  <TextWithIcon
    colourVariant="blue"
    textVariant="BodyLBold"
    icon="arrowInCircleRightFilled"
    iconPosition="right"
    testId={testId}
    onPress={onPress}
  >
    {children}
  </TextWithIcon>
);
