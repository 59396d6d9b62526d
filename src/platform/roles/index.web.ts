/*
 * Describes controls with the ARIA roles and states that browsers read out.
 */
import type { DescribeChoice, DescribeHint, DescribeSelected, SpokenRoles } from './contract';

export const spokenAs: SpokenRoles = {
  imageButton: { role: 'button' },
  adjustable: { role: 'switch' },
  summary: { role: 'button' },
};

/**
 * The hint's text goes unused, since the elements in `shownIn` hold it: `['a', 'b']` becomes `a
 * b`.
 */
export const describeHint: DescribeHint = (_, shownIn) => ({
  'aria-describedby': shownIn.join(' '),
});

export const describeChoice: DescribeChoice = isChosen => ({
  role: 'menuitemradio',
  'aria-checked': isChosen,
});

export const describeSelected: DescribeSelected = isSelected => ({ 'aria-pressed': isSelected });
