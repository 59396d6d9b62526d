/*
 * Shows the dashboard widget in each variant that widgetVariants defines, with the same texts and
 * picture throughout.
 */
import picture from '@/assets/widgets/lff/lff.png';
import { Widget } from '@/screens/dashboard/components/Widget/Widget';
import { widgetVariants } from '@/screens/dashboard/components/Widget/widgetVariants';
import type { WidgetVariant } from '@/screens/dashboard/components/Widget/widgetVariants';

/**
 * The keys of widgetVariants are cast back to their type, so a new variant shows up here by
 * itself.
 */
export const RebrandWidget = () =>
  (Object.keys(widgetVariants) as WidgetVariant[]).map(variant => (
    <Widget
      key={variant}
      testID="foo"
      title="Some title"
      subtitle="A subtitle that can be quite long"
      cta="Find out more"
      asset={picture}
      variant={variant}
      onPress={() => {}}
    />
  ));
