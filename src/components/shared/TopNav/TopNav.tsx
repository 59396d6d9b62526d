/*
 * Draws the bar at the top of a screen: a close button, a centred title and, with `hasInput`, a
 * text field and a Cancel button. `mode` picks a pair of colours, and the one for text is handed
 * down to the title row and to Cancel. The bar holds no state of its own; closing, typing, leaving
 * the field and cancelling go to the parent's handlers.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { CorvantaTextInput } from '@/components/shared/CorvantaTextInput';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { isAndroid } from '@/config/device';
import { overNextPart } from '@/core/navigation/frame/barStyles';
import { i18n } from '@/localisation';

export type TopNavProps = {
  title?: string;
  /**
   * The names are the keys of the table below, so an entry added there is a mode here too.
   */
  mode?: keyof typeof modes;
  /** The icon of the close button. */
  icon?: IconName;
  /**
   * `memo` compares props shallowly, so a function made anew on each render of the parent, for
   * this or another handler, makes the bar redraw as well.
   */
  onClose?: () => void;
  hasInput?: boolean;
  /** Without it the field keeps its own text. */
  inputValue?: string;
  inputName?: string;
  onChange?: (text: string) => void;
  onBlur?: () => void;
  /** Called when Cancel is pressed. The parent clears the field or closes the screen. */
  onReset?: () => void;
  testID?: string;
};

/**
 * This and the padding below size both the close button and the empty space opposite it. A size
 * changed in only one of those places would move the title off centre.
 */
const ICON_SIZE = 18;
const ICON_PADDING = spaceTokens.m;

/**
 * `colour` is for the title, the close icon and Cancel, and `ground` fills the whole bar,
 * including the area under the status bar.
 */
const modes = {
  light: { colour: Colours.Greyscale.Charcoal, ground: Colours.Greyscale.White },
  dark: { colour: Colours.Greyscale.White, ground: Colours.Core.CoreNavy },
};

/** Memoised, since it stands still while a screen redraws what was searched for. */
export const TopNav = memo(function TopNav({
  title,
  mode = 'light',
  icon,
  onClose,
  hasInput = false,
  inputValue,
  inputName = 'input',
  onChange,
  onBlur,
  onReset,
  testID,
}: TopNavProps) {
  // A missing mode becomes light, but a name that isn't in the table would throw here.
  const { colour, ground } = modes[mode];

  // At the top the larger of the inset and the container's padding counts, so the padding on
  // Android is a minimum: an inset of 40 with a padding of 24 would give 40, not 64. At the sides
  // the insets are added to the padding. The bottom edge is left out, since the bar doesn't reach
  // it.
  return (
    <SafeAreaView
      testID={testID ? `topNav-${testID}` : 'topNav'}
      edges={{ top: 'maximum', left: 'additive', right: 'additive' }}
      style={[overNextPart, styles.container, { backgroundColor: ground }]}
    >
      <TitleRow title={title} icon={icon} colour={colour} onClose={onClose} />
      {hasInput && (
        <View style={styles.inputRow}>
          <CorvantaTextInput
            testID="input-topNav"
            name={inputName}
            aria-label={title}
            value={inputValue}
            onBlur={onBlur}
            onChangeText={onChange}
            keyboardType="default"
            underlineColorAndroid="transparent"
            autoCorrect={false}
            autoCapitalize="none"
            autoComplete="off"
            autoFocus
            removeMargin
            style={styles.input}
          />
          <Cancel colour={colour} onPress={onReset} />
        </View>
      )}
    </SafeAreaView>
  );
});

type TitleRowProps = Pick<TopNavProps, 'title' | 'icon' | 'onClose'> & { colour: string };

/**
 * Sets the default icon itself, as the bar passes a missing one on as undefined. The label for
 * screen readers follows the icon: `chevronLeft` is read as going back and any other icon as
 * closing, though both call `onClose`.
 */
const TitleRow = ({ title, icon = 'cross', colour, onClose }: TitleRowProps) => (
  <View style={styles.titleRow}>
    <Touchable
      testID="topNav-close"
      aria-label={i18n.t(icon === 'chevronLeft' ? 'common.goBack' : 'common.close')}
      onPress={onClose}
      style={styles.close}
    >
      <Icon icon={icon} width={ICON_SIZE} height={ICON_SIZE} color={colour} />
    </Touchable>
    <View style={styles.title}>
      <CorvantaText
        role="heading"
        variant="FunctionalHeadingXS"
        colour={colour}
        textAlign="center"
        margin={0}
      >
        {title}
      </CorvantaText>
    </View>
  </View>
);

/**
 * Needs no label, as the translated text inside names the button. It is drawn even without an
 * `onReset`, and a press then does nothing.
 */
const Cancel = ({ colour, onPress }: { colour: string; onPress?: () => void }) => (
  <Touchable testID="topNav-cancel" onPress={onPress} style={styles.cancel}>
    <CorvantaText variant="BodyM" colour={colour} textAlign="right">
      {i18n.t('common.cancel')}
    </CorvantaText>
  </Touchable>
);

/**
 * The field asks for a width of 150 and grows into the rest of the row. If Cancel doesn't fit
 * beside it, for instance in a long translation, it wraps to the next line and `flex-end` keeps it
 * at the right.
 */
const styles = StyleSheet.create({
  container: { paddingTop: isAndroid ? spaceTokens.l : 0 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    // As wide as the close button, so that the title is centred in the bar.
    paddingRight: ICON_SIZE + 2 * ICON_PADDING,
  },
  close: { padding: ICON_PADDING },
  title: { flex: 1 },
  inputRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingHorizontal: spaceTokens.m,
    paddingBottom: spaceTokens.s,
  },
  input: { flexGrow: 1, flexBasis: 150 },
  cancel: { paddingVertical: spaceTokens.s, paddingHorizontal: spaceTokens.m },
});
