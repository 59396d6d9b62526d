/*
 * Puts a checkbox into `Labelled`, which gets the name and the error, while the remaining props go
 * to the box.
 */
import { Checkbox } from './Checkbox';
import type { CheckboxProps } from './Checkbox';
import { Labelled } from './Labelled';
import type { LabelledProps } from './Labelled';

type CheckboxWithErrorLabelProps = Omit<LabelledProps, 'label'> & CheckboxProps;

export function CheckboxWithErrorLabel({
  name,
  isError,
  errorLabel,
  ...checkbox
}: CheckboxWithErrorLabelProps) {
  // The spread comes last, so a given `testID` or `styles` replaces the default as a whole,
  // including the zero padding.
  return (
    <Labelled name={name} isError={isError} errorLabel={errorLabel}>
      <Checkbox
        testID={`checkbox-${name}`}
        styles={{ containerStyle: { paddingVertical: 0 } }}
        {...checkbox}
      />
    </Labelled>
  );
}
