import type { DescribeChoice, DescribeHint, DescribeSelected, SpokenRoles } from './contract';

/** Uses the older prop: `role` would override it, but doesn't support these three. */
export const spokenAs: SpokenRoles = {
  imageButton: { role: undefined, accessibilityRole: 'imagebutton' },
  adjustable: { role: undefined, accessibilityRole: 'adjustable' },
  summary: { role: undefined, accessibilityRole: 'summary' },
};

export const describeHint: DescribeHint = hint => ({ accessibilityHint: hint });

export const describeChoice: DescribeChoice = isChosen => ({
  role: 'radio',
  'aria-checked': isChosen,
});

export const describeSelected: DescribeSelected = isSelected => ({ 'aria-selected': isSelected });
