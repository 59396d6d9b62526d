import { getCustomerSupportNumber } from '@/screens/loyalty/rules/getCustomerSupportNumber';
import { isOverseas } from '@/screens/loyalty/rules/isOverseas';

/** The service centre for passes. The French one serves the markets where none are sold. */
export const getPassSupportNumber = ({ locale }: { locale: string }): string =>
  getCustomerSupportNumber({ locale: isOverseas(locale) ? 'fr-fr' : locale });
