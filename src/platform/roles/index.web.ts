import type { DescribeSelected, SpokenRoles } from './contract';

export const spokenAs: SpokenRoles = {
  imageButton: { role: 'button' },
  adjustable: { role: 'switch' },
  summary: { role: 'button' },
};

export const describeSelected: DescribeSelected = isSelected => ({ 'aria-pressed': isSelected });
