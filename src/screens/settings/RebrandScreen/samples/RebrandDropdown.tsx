/*
 * Shows the shared dropdown in its styles, one for each entry in `samples`. The entries hold only
 * what differs, and their placeholders name the style on display.
 */
import { Dropdown } from '@/components/shared/Dropdown';
import type { DropdownProps } from '@/components/shared/Dropdown';

const cities = [
  { label: 'Paris', value: 'paris' },
  { label: 'Rome', value: 'rome' },
  { label: 'London', value: 'london' },
];

/**
 * Partial, because the items and the handler are the same for all and are added below.
 */
const samples: Partial<DropdownProps>[] = [
  { placeholder: { label: 'Default styles', value: 'defaultStyles' } },
  { placeholder: { label: 'With message', value: 'withMessage' }, children: 'With message!' },
  { placeholder: { label: 'Error styles', value: 'errorStyles' }, error: true },
  {
    placeholder: { label: 'Error with message', value: 'errorWithMessage' },
    error: true,
    children: 'Error message!',
  },
  { placeholder: { label: 'Disabled styles', value: 'disabledStyles' }, disabled: true },
  { placeholder: { label: 'default option', value: 'defaultOption' }, label: 'With Label' },
];

/**
 * Returns an array without a wrapper, which is why keys are needed. The sample is spread last, so
 * an entry could also replace the common items or handler.
 */
export const RebrandDropdown = () =>
  samples.map((sample, index) => (
    <Dropdown
      key={index}
      items={cities}
      onValueChange={value => console.debug(value)}
      {...sample}
    />
  ));
