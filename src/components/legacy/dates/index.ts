export * from './dates';
export { maskDateInput } from './maskDateInput';
