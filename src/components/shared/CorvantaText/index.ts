export * from './CorvantaText';
export * from '@/assets/fonts/families';
