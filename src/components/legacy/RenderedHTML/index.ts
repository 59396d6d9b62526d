export { RenderedHTML } from './RenderedHTML';
