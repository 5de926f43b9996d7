/**
 * Splits a multipart body into text fields and files. The boundary comes from the content type,
 * the body is cut at it, and the header of each part decides where its bytes go. Parts are views
 * into the body and not copies, and of two parts with the same name and kind the last one wins.
 */
export interface FormFile {
  name: string;
  type: string;
  bytes: Buffer;
}

/** Fields and files of a multipart body. */
export interface Form {
  fields: Record<string, string>;
  files: Record<string, FormFile>;
}

const lineEnd = Buffer.from('\r\n');

function partsOf(body: Buffer, boundary: Buffer): Buffer[] {
  const parts: Buffer[] = [];
  let start = body.indexOf(boundary);
  while (start >= 0) {
    const next = body.indexOf(boundary, start + boundary.length);
    // A part lies between two boundaries, without the line end after the first and the one before
    // the second. The closing boundary has no next one, so it ends the loop without adding a part.
    if (next >= 0) parts.push(body.subarray(start + boundary.length + lineEnd.length, next - lineEnd.length));
    start = next;
  }
  return parts;
}

/** Nothing when the body is no form. */
export function readForm(body: Buffer, contentType = ''): Form | undefined {
  const [, quoted, plain] = /^multipart\/form-data;.*boundary=(?:"([^"]+)"|([^;\s]+))/i.exec(contentType) ?? [];
  const boundary = quoted ?? plain;
  if (!boundary) return undefined;
  const form: Form = { fields: {}, files: {} };
  for (const part of partsOf(body, Buffer.from(`--${boundary}`))) {
    const end = part.indexOf('\r\n\r\n');
    const head = part.subarray(0, end).toString('utf8');
    const bytes = part.subarray(end + 4);
    // The character before `name` keeps this from matching inside `filename`.
    const name = /[; ]name="([^"]*)"/i.exec(head)?.[1] ?? '';
    const fileName = /filename="([^"]*)"/i.exec(head)?.[1];
    // Even an empty file name makes the part a file.
    if (fileName === undefined) form.fields[name] = bytes.toString('utf8');
    else form.files[name] = { name: fileName, type: /content-type: *(.+)/i.exec(head)?.[1] ?? '', bytes };
  }
  return form;
}
