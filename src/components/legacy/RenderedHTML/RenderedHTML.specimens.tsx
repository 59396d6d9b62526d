/*
 * Shows a German notice in the gallery, with a heading, a list, links and inline styles.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { RenderedHTML } from './RenderedHTML';

/**
 * The red span also asks for a cursive font. Its colour is kept and the font is ignored, because
 * `readInlineStyle` doesn't return font families.
 */
const html = `
  <h2>Bauarbeiten zwischen Köln und Aachen</h2>
  <p>Bis zum <b>24. März</b> fahren einige Züge <u>bis zu 30 Minuten früher</u> ab.</p>
  <ul>
    <li>Prüfen Sie Ihre <a href="https://corvanta.example/fahrplan">neue Abfahrtszeit</a>, bevor Sie zum Bahnhof gehen.</li>
    <li>Sie möchten nicht reisen? <a href="https://corvanta.example/erstattung">Erstattung beantragen</a></li>
  </ul>
  <p><span style="color: #a90008; font-family: cursive">Der Zug um 6:13 Uhr fällt aus.</span>
  <a href="javascript:alert(1)">Nicht öffnen</a></p>`;

export const specimens: Specimens = {
  'a German notice': { Draw: () => <RenderedHTML html={html} linkType="gallery" /> },
};
