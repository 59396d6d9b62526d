export { OnBoardMenuScreen } from './OnBoardMenuScreen';
