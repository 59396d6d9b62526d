/*
 * Shows the radio button in dark and light, each as default, checked, disabled and both at once,
 * followed by the error state.
 */
import { RadioButtonWithText } from '../components/RadioButtonWithText';

/**
 * The dark rows pass no variant, so they show the component's default.
 */
export const RebrandRadioButton = () => (
  <>
    <RadioButtonWithText text="Dark Default" />
    <RadioButtonWithText text="Dark Checked" checked />
    <RadioButtonWithText text="Dark Disabled" disabled />
    <RadioButtonWithText text="Dark Checked + Disabled" checked disabled />
    <RadioButtonWithText text="Light Default" variant="light" />
    <RadioButtonWithText text="Light Checked" variant="light" checked />
    <RadioButtonWithText text="Light Disabled" variant="light" disabled />
    <RadioButtonWithText text="Light Checked + Disabled" variant="light" checked disabled />
    <RadioButtonWithText text="Error" error />
  </>
);
