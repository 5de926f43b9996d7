/**
 * A Babel plugin that reads the picture table as text and, for each import of icons, swaps its
 * uses for direct require calls and then drops the import.
 */
const { readFileSync } = require('node:fs');

const table = readFileSync(require.resolve('../src/ui/pictures/icons.ts'), 'utf8');
/**
 * Finds only entries written as name: require('file') with single quotes.
 */
const files = new Map(Array.from(table.matchAll(/(\w+): require\('([^']+)'\)/g), ([, name, file]) => [name, file]));

/** Names a picture's file where `icons.name` stands, so that no code brings the pictures of all others along. */
module.exports = ({ types: t }) => {
  const fileOf = ({ parent, node }) =>
    t.isMemberExpression(parent, { object: node, computed: false }) && files.get(parent.property.name);

  return {
    visitor: {
      ImportSpecifier(specifier) {
        if (specifier.parent.source.value !== '@/ui/pictures' || specifier.node.imported.name !== 'icons') return;
        const uses = specifier.scope.getBinding(specifier.node.local.name).referencePaths;
        // Checked before anything is replaced; an unknown name or icons[name] ends here too.
        const other = uses.find((use) => !fileOf(use));
        if (other) throw other.buildCodeFrameError('Write "icons.name": anything else brings every picture along.');
        for (const use of uses)
          use.parentPath.replaceWith(t.callExpression(t.identifier('require'), [t.stringLiteral(fileOf(use))]));
        // An import left without names would still load the module.
        if (specifier.parent.specifiers.length === 1) specifier.parentPath.remove();
        else specifier.remove();
      },
    },
  };
};
module.exports.table = table;
