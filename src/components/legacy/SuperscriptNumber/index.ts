export { SuperscriptNumber } from './SuperscriptNumber';
