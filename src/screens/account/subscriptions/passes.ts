import type { TravelPassTemplateCode } from '@/data/schema/customerIdentity.generated';

export type PassType = 'Frequent' | 'Premium';

const passes: Record<TravelPassTemplateCode, { months: number; type: PassType }> = {
  VD_FP_6M: { months: 6, type: 'Frequent' },
  VD_FP_12M: { months: 12, type: 'Frequent' },
  VD_PP_6M: { months: 6, type: 'Premium' },
  VD_PP_12M: { months: 12, type: 'Premium' },
};

type PassCode = TravelPassTemplateCode | null;

/** In months. */
export const decideDuration = (code: PassCode) => find(code).months;

export const decideType = (code: PassCode) => find(code).type;

/** The operator may sell passes that this version of the app doesn't know. */
const find = (code: PassCode) =>
  code && Object.hasOwn(passes, code) ? passes[code] : passes.VD_FP_6M;
