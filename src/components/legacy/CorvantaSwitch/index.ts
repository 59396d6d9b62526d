export { CorvantaSwitch } from './CorvantaSwitch';
