export { CtaCard, type CtaCardProps } from './CtaCard';
