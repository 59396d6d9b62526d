/*
 * Draws push notifications as banners at the top of the browser page, outside React. The first
 * call to showBanner adds the styles and one shared container to the document, and later calls
 * reuse them. Each banner holds two buttons, one that opens the message and one that only closes
 * it.
 */
import type { PushMessage } from '../recorder/contract';

/** Looks like part of the phone's system, not of the app, and is drawn above everything. */
const STYLE = `
.push-banners {
  position: fixed; z-index: 10000; inset: 8px 8px auto; display: grid; gap: 8px;
  max-width: 420px; margin: auto; pointer-events: none;
  font: 15px/20px system-ui, sans-serif;
}
.push-banner {
  display: flex; align-items: stretch; border-radius: 18px; pointer-events: auto;
  background: #f5f6f8f5; color: #14181d; box-shadow: 0 6px 28px #00000047;
  animation: push-banner-arrives 350ms cubic-bezier(0.2, 0.9, 0.3, 1);
}
@keyframes push-banner-arrives { from { transform: translateY(calc(-100% - 72px)); } }
@media (prefers-reduced-motion: reduce) { .push-banner { animation: none; } }
.push-banner button {
  border: 0; border-radius: 18px; background: none; color: inherit; font: inherit; cursor: pointer;
}
.push-banner button:focus-visible { outline: 3px solid #106dff; outline-offset: -3px; }
.push-message { flex: 1; min-width: 0; padding: 12px 0 12px 16px; text-align: left; }
.push-message strong, .push-message span { display: block; overflow-wrap: break-word; }
.push-close { flex: none; width: 44px; font-size: 20px; }
`;

/**
 * Stays undefined until the first banner, then lives as long as the page.
 */
let banners: HTMLElement | undefined;

/**
 * Must run only once, since each call adds another style element and container. The container
 * stays when it is empty, so screen readers can announce what is added to it later.
 */
function makeBanners(): HTMLElement {
  const style = document.createElement('style');
  style.textContent = STYLE;
  document.head.append(style);
  const place = document.createElement('section');
  place.className = 'push-banners';
  place.setAttribute('aria-label', 'Notifications');
  place.setAttribute('aria-live', 'polite');
  place.style.paddingTop = 'env(safe-area-inset-top)';
  document.body.append(place);
  return place;
}

/**
 * Sets the text as textContent, so markup in a message shows up as plain characters. Children must
 * be appended afterwards, because setting textContent replaces them.
 */
function makePart(tag: string, className: string, text: string): HTMLElement {
  const part = document.createElement(tag);
  part.className = className;
  part.textContent = text;
  return part;
}

/** Slides in from above, and stays until it is pressed or closed. */
export function showBanner({ title, text }: PushMessage, onPress: () => void): void {
  banners ??= makeBanners();
  const banner = makePart('div', 'push-banner', '');
  const message = makePart('button', 'push-message', '');
  message.append(makePart('strong', '', title), makePart('span', '', text));
  message.addEventListener('click', () => {
    // The banner goes before onPress runs, so it is gone even if onPress throws.
    banner.remove();
    onPress();
  });
  const close = makePart('button', 'push-close', '×');
  // Gives screen readers a name in place of the bare × sign.
  close.setAttribute('aria-label', 'Close the notification');
  close.addEventListener('click', () => banner.remove());
  banner.append(message, close);
  // The newest banner goes on top, and older ones move down.
  banners.prepend(banner);
}
