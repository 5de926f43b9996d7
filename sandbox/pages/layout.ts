/**
 * Wraps a page's content in the document that the sandbox's pages share, and offers the escaping
 * they need. Only the title is escaped by `layout`; body and style go in as they are, so callers
 * escape the values they put there.
 */
const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
/**
 * One pass handles all five characters, so the ampersands it adds aren't escaped again: "<b>"
 * becomes "&lt;b&gt;". Quotes are covered so that the result also fits inside attributes.
 */
export const escape = (text: string) => text.replace(/[&<>"']/g, (character) => entities[character]);

/**
 * A page's own style comes after this one and so wins where selectors weigh the same.
 */
const style = `
*{box-sizing:border-box}
body{margin:0;background:#f4f6fb;color:#1c2440;font:16px/1.4 system-ui,sans-serif;-webkit-text-size-adjust:100%}
main{max-width:480px;margin:0 auto;padding:24px 16px 40px}
h1{font-size:24px;margin:0 0 4px}
h2{font-size:15px;margin:28px 0 8px;color:#56607c}
p{margin:0 0 16px;color:#56607c}
button,.button{font:inherit;border:0;border-radius:10px;background:#25a;color:#fff;padding:11px 16px;cursor:pointer;text-decoration:none;display:inline-block}
button:focus-visible,a:focus-visible,input:focus-visible{outline:3px solid #8fb0f0;outline-offset:2px}
`;

/** A small page of the demo organisation, sized for a phone. */
export const layout = (title: string, body: string, ownStyle = '') => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<title>${escape(title)}</title><style>${style}${ownStyle}</style></head>
<body><main>${body}</main></body></html>`;
