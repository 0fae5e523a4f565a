/** Has the page load the shared script with the first script that needs it. */
function loadLater(shared, scripts, graph) {
  const sharedModules = new Set(shared.metadata.modulePaths);
  const needsShared = ({ metadata }) =>
    metadata.modulePaths.some((path) =>
      [...graph.dependencies.get(path).dependencies.values()].some((used) =>
        sharedModules.has(used.absolutePath),
      ),
    );
  const address = ({ filename }) => `/${filename}`;
  const others = scripts.filter((script) => !needsShared(script)).map(address);
  shared.metadata.isAsync = true;
  return `<script>
    addEventListener('DOMContentLoaded', () => {
      const load = __loadBundleAsync;
      const others = ${JSON.stringify(others)};
      __loadBundleAsync = async (script) => {
        // First: what is there may run at once.
        if (!others.includes(script)) await load('${address(shared)}');
        return load(script);
      };
    });
  </script>`;
}

/**
 * Wraps the last step of the bundler. In the browser build it puts what several lazy screens share into a script of
 * its own and has the page load that at once: the start would grow with every feature.
 */
module.exports = (serialize) =>
  async function serializeWithSmallStart(entry, preModules, graph, options) {
    const output = await serialize(entry, preModules, graph, options);
    const scripts = (output.artifacts ?? []).filter(({ type }) => type === 'js');
    const shared = scripts.find(({ originFilename }) => originFilename.endsWith('__common.js'));
    if (shared) {
      // The page takes the source of this type as it is.
      output.artifacts.push({
        type: 'css-external',
        source: loadLater(shared, scripts, graph),
        metadata: {},
      });
    }
    return output;
  };
