interface Part {
  fieldName: string;
  name?: string;
  headers: Record<string, string>;
}

const { prototype } = FormData as unknown as { prototype: { getParts(): Part[] } };
const getParts = prototype.getParts;

/** React Native sends a file's name as it would stand in an address, "My%20letter.pdf"; browsers replace only what would end it. */
prototype.getParts = function getPlainParts() {
  return getParts.call(this).map((part) => {
    if (part.name === undefined) return part;
    const fileName = part.name.replace(/["\r\n]/g, encodeURIComponent);
    const disposition = `form-data; name="${part.fieldName}"; filename="${fileName}"`;
    return { ...part, headers: { ...part.headers, 'content-disposition': disposition } };
  });
};
