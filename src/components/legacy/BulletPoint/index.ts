export { BulletPoint } from './BulletPoint';
