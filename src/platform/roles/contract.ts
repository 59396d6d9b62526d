import type { AccessibilityRole, Role } from 'react-native';

type Spoken = { role: Role | undefined; accessibilityRole?: AccessibilityRole };

/** Roles whose name on phones means something else in a browser. */
export type SpokenRoles = Record<'imageButton' | 'adjustable' | 'summary', Spoken>;

/** What is read out after a control's label. Browsers take it from the elements with these ids. */
export type DescribeHint = (hint: string, shownIn: readonly string[]) => object;

/** For a row of a menu that is one choice of several. Phones only know such buttons. */
export type DescribeChoice = (isChosen: boolean) => object;

/** For a button that stays pressed. Browsers call this state "pressed", phones "selected". */
export type DescribeSelected = (isSelected: boolean) => object;
