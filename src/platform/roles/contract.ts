import type { AccessibilityRole, Role } from 'react-native';

type Spoken = { role: Role | undefined; accessibilityRole?: AccessibilityRole };

/** What a screen reader calls a control whose phone role means something else in a browser. */
export type SpokenRoles = Record<'imageButton' | 'adjustable' | 'summary', Spoken>;

/**
 * What is spoken after the label of a control. Browsers read it from the elements that show it, by
 * their ids.
 */
export type DescribeHint = (hint: string, shownIn: readonly string[]) => object;

/** The state of a button that stays chosen. Browsers know it as pressed. */
export type DescribeSelected = (isSelected: boolean) => object;
