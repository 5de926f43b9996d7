/*
 * Makes two pages of the pay partner: one posts an empty form as soon as it loads, the other links
 * to a document. The next address is percent-encoded before it is escaped, so its own "?" and "&"
 * stay inside the `next` parameter.
 */
import { escape, layout } from './layout';

/** Hands the person over by itself, as single sign-on does. */
export const signOnPage = (replyURL: string, nextURL: string) =>
  layout(
    'Pay partner',
    `<p>Signing on…</p><form method="post" action="${escape(replyURL)}?next=${escape(encodeURIComponent(nextURL))}"></form>
<script>document.forms[0].submit()</script>`,
  );

/**
 * Here `document` is the address behind the button, not the browser's object.
 */
export const partnerPage = (title: string, document: string) =>
  layout('Pay partner', `<h1>${escape(title)}</h1><p>Pages of the pay partner.</p><a class="button" href="${escape(document)}">Download</a>`);
