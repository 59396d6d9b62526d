/** The older kit as screens know it. Its members import each other's single files instead. */
export { LegacyCorvantaText } from './LegacyCorvantaText';
export { LegacyButton } from './LegacyButton';
export { Form, FORM_INSTRUCTIONS } from './Form';
export { CorvantaDateInput, InfoBox, LegacyCorvantaTextInput } from './inputs';
export { CorvantaDatePicker, CorvantaMultiPicker, CorvantaPicker, FauxInput } from './pickers';
export { LegacyCorvantaPasswordInput, PasswordInputWithErrorLabel } from './password';
export { Checkbox, CheckboxWithErrorLabel, TextInputWithErrorLabel } from './inputs';
export { Duration } from './Duration';
export { SuperscriptNumber } from './SuperscriptNumber';
export { Card } from './Card';
export { CardSection } from './CardSection';
export { LightboxContent } from './LightboxContent';
export { Spinner } from './Spinner';
export { OfflineDialog } from '@/core/services/OfflineDialog';
export { Background } from '@/components/shared/Background';
export { I18n, Locales, MissingTranslation, Pluralization, useMakePlural } from 'i18n-js';
