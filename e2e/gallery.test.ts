/*
 * Opens a page of specimens once for each combination of gallery, market, window and text size,
 * and gathers the faults of four checks into one list that must be empty. The checks for texts and
 * target sizes are sent to the browser and run there, so they can use only what the page provides.
 * The other two stay in Node: one loads axe into the page, the other presses the Tab key. That
 * walk comes last, so the other checks measure the page before the focus moves through it.
 */
import type { AxeResults } from 'axe-core';
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { test, Traveller } from './traveller';

/** Looks for faults that are hard to see, on each component in each state. */
const views = ['shared', 'legacy'].flatMap(gallery => [
  { gallery, market: 'uk-en', size: { width: 320, height: 568 } },
  { gallery, market: 'de-de', size: { width: 320, height: 568 } },
  { gallery, market: 'de-de', size: { width: 390, height: 844 } },
  { gallery, market: 'de-de', size: { width: 320, height: 568 }, text: '2' },
]);

// Two galleries with four views each give eight tests. Views without `text` fall back to '1'.
for (const { gallery, market, size, text = '1' } of views) {
  // Keeps the titles apart: two German views share the size 320 x 568 and differ only in their
  // text size.
  const place = `${gallery} ${market} at ${size.width} x ${size.height}, text size ${text}`;

  test(`every state is whole, named and reached, ${place}`, async t => {
    const { page } = await Traveller.arrive(t, { address: { gallery, market, text }, size });
    await page.getByTestId('states-page').waitFor();
    // Text measured in a fallback font would have other widths, so the faults found could be
    // different ones.
    await page.evaluate(() => document.fonts.ready);
    // The tests' compiler adds calls to `__name`, which the page doesn't have.
    await page.evaluate('globalThis.__name = value => value');

    const faults = [
      ...(await page.evaluate(findUnreadableTexts)),
      ...(await page.evaluate(findSmallTargets)),
      ...(await findFaultsForScreenReaders(page)),
      ...(await findUnseenFocus(page)),
    ];
    // Comparing the joined text, rather than a count, makes a failure show each fault on its own
    // line.
    assert.equal(faults.join('\n'), '');
  });
}

/** Finds texts that extend beyond their specimen, are cut off, or overlap another text. */
function findUnreadableTexts(): string[] {
  const faults: string[] = [];
  /** The part of a page that an element is visible in. Carousels also draw the neighbouring pictures. */
  const findWindow = (element: Element | null): { left: number; right: number } => {
    // The recursion ends above the root element with a window that has no limits. On the way back,
    // each ancestor that clips narrows it: with 0 to 320 outside and a carousel from 20 to 300,
    // the result is 20 to 300, and a text that starts at 310 is passed over.
    if (!element) return { left: -Infinity, right: Infinity };
    const outer = findWindow(element.parentElement);
    if (getComputedStyle(element).overflowX === 'visible') return outer;
    const { left, right } = element.getBoundingClientRect();
    return { left: Math.max(left, outer.left), right: Math.min(right, outer.right) };
  };
  // Leaves out what is transparent or hidden, the options of a select, and parts that are hidden
  // from screen readers or inert.
  const isDrawn = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest('select, [aria-hidden=true], [inert]');

  for (const specimen of document.querySelectorAll('[data-testid^="specimen:"]')) {
    const name = specimen.getAttribute('data-testid');
    const ground = specimen.getBoundingClientRect();
    const lines: { text: string; node: Node; box: DOMRect }[] = [];
    const walker = document.createTreeWalker(specimen, NodeFilter.SHOW_TEXT);

    for (let node = walker.nextNode(); node; node = walker.nextNode()) {
      const text = node.textContent?.trim();
      const parent = node.parentElement;
      if (!text || !parent || !isDrawn(parent)) continue;
      const range = document.createRange();
      range.selectNodeContents(node);

      // Only lists and pictures that move may have more content than is visible.
      const frame = parent.closest(
        '[data-testid*="scroll"], [data-testid^="carousel"], [data-testid="calendar"]',
      );
      // Such a text skips the remaining checks too: it never gets into `lines`, so it can't be
      // reported as overlapping another.
      if (frame) continue;
      // Both widths are whole numbers, so a difference of one pixel may come from rounding alone.
      // With visible overflow the text is still painted, and the comparison with the specimen's
      // edges below catches it if it goes too far.
      if (
        parent.scrollWidth > parent.clientWidth + 1 &&
        getComputedStyle(parent).overflow !== 'visible'
      )
        faults.push(`${name}: "${text}" is cut`);
      const visible = findWindow(parent.parentElement);
      // A range has a box for each line of wrapped text, so a paragraph is compared line by line
      // and not as one large block.
      for (const box of range.getClientRects()) {
        if (box.width === 0 || box.left >= visible.right || box.right <= visible.left) continue;
        if (box.left < ground.left - 1 || box.right > ground.right + 1)
          faults.push(`${name}: "${text}" leaves the page`);
        lines.push({ text, node, box });
      }
    }
    // Starting after the current index compares each pair once, and no line with itself.
    for (const [index, { text, node, box }] of lines.entries())
      for (const other of lines.slice(index + 1)) {
        // A gap gives a negative number. Boxes from 10 to 100 and from 90 to 200 share 100 - 90 =
        // 10 pixels, while 10 to 80 and 90 to 200 give 80 - 90 = -10.
        const width = Math.min(box.right, other.box.right) - Math.max(box.left, other.box.left);
        const height = Math.min(box.bottom, other.box.bottom) - Math.max(box.top, other.box.top);
        // The line boxes of tight text may touch, since the letters don't.
        if (other.node !== node && width > 2 && height > box.height / 3)
          faults.push(`${name}: "${text}" lies on "${other.text}"`);
      }
  }
  return faults;
}

/**
 * Links within a sentence are as high as their line. Everything else needs 44 points in both
 * directions.
 */
function findSmallTargets(): string[] {
  const controls =
    '[role=button], button, [role=menuitem], [role=tab], [role=switch], [role=radio], [role=checkbox], select, input';
  return [...document.querySelectorAll(`[data-testid^="specimen:"] :is(${controls})`)].flatMap(
    control => {
      if (!control.checkVisibility({ opacityProperty: true }) || control.closest('[inert]'))
        return [];
      // Content may reach beyond its control, so the size is taken from the outermost edges of the
      // control and everything in it.
      const boxes = [control, ...control.querySelectorAll('*')].map(part =>
        part.getBoundingClientRect(),
      );
      const width =
        Math.max(...boxes.map(box => box.right)) - Math.min(...boxes.map(box => box.left));
      const height =
        Math.max(...boxes.map(box => box.bottom)) - Math.min(...boxes.map(box => box.top));
      // Rounding lets 43.5 pass as 44, while 43.4 becomes 43 and is reported. Both directions must
      // be large enough.
      if (Math.round(width) >= 44 && Math.round(height) >= 44) return [];
      const specimen = control.closest('[data-testid^="specimen:"]')?.getAttribute('data-testid');
      const name = control.getAttribute('aria-label') ?? control.textContent;
      return [`${specimen}: "${name}" is ${Math.round(width)} x ${Math.round(height)}`];
    },
  );
}

/**
 * Colour pairs given by the brand that don't meet the contrast rule: red on its tint, and light
 * grey.
 */
const fixedPairs = ['#d73e2c on #fbe0dd', '#d73e2c on #f2f2f2', '#949492 on #ffffff'];

/**
 * Runs axe on the states page and turns each faulty element into one line with the rule, the start
 * of its HTML and the summary. Elements whose colours are among `fixedPairs` are dropped.
 */
async function findFaultsForScreenReaders(page: Page): Promise<string[]> {
  await page.addScriptTag({ path: require.resolve('axe-core/axe.min.js') });
  // The call is a string because `axe` exists only in the page, where the script tag has just
  // defined it. `evaluate` waits for the promise that it returns.
  const { violations } = await page.evaluate<AxeResults>(
    `axe.run('[data-testid="states-page"]', {
      resultTypes: ['violations'],
      // One tool page holds the pieces of many screens.
      rules: { region: { enabled: false }, 'heading-order': { enabled: false }, 'landmark-unique': { enabled: false } },
    })`,
  );
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ any }) => {
        // Violations without colours give "undefined on undefined", which is in no pair, so they
        // stay in the report.
        const { fgColor, bgColor } = any[0]?.data ?? {};
        return !fixedPairs.includes(`${fgColor} on ${bgColor}`);
      })
      .map(({ html, failureSummary }) => `${id}: ${html.slice(0, 160)} ${failureSummary ?? ''}`),
  );
}

/** Moves through the page with the Tab key, and checks that each control visibly changes. */
async function findUnseenFocus(page: Page): Promise<string[]> {
  const faults: string[] = [];
  const reached = new Set<string>();
  // Ends when the focus is on nothing or on the body, or when a control comes round for the second
  // time.
  for (;;) {
    await page.keyboard.press('Tab');
    const place = await page.evaluate(() => {
      const control = document.activeElement;
      if (!control || control === document.body) return undefined;
      // An element can't be returned from the page, so its position among all elements identifies
      // it between key presses. This holds as long as the walk doesn't add or remove elements in
      // front of it.
      const all = [...document.querySelectorAll('*')];
      const { outlineStyle, outlineWidth } = getComputedStyle(control);
      // Text fields pass whatever their outline is; other controls need an outline with a style
      // and a width.
      const isTextField = control.matches('input, textarea');
      const specimen = control.closest('[data-testid^="specimen:"]')?.getAttribute('data-testid');
      return {
        key: String(all.indexOf(control)),
        name: `${specimen}: ${control.getAttribute('aria-label') ?? control.textContent}`,
        isSeen: isTextField || (outlineStyle !== 'none' && outlineWidth !== '0px'),
      };
    });
    if (!place || reached.has(place.key)) break;
    reached.add(place.key);
    if (!place.isSeen) faults.push(`${place.name}: no visible focus`);
  }
  // Without this, a page where Tab reaches nothing would return an empty list and pass.
  assert.ok(reached.size > 0, 'the keyboard reaches something');
  return faults;
}
