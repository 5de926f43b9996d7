/**
 * Makes a script for a page, in which `post(text)` tells the app. On a phone that takes the text alone: with the target
 * that a browser wants, it fails.
 */
export const pageScript = (body: string) => `(function () {
  function post(text) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else window.parent.postMessage(text, '*');
  }
${body}
})();
true;`;

/** For such a script: tells "navigationStateChange" after each of these steps that the page takes in its own history. */
export const tellSteps = (...steps: (keyof History)[]) => `
  ${JSON.stringify(steps)}.forEach(function (step) {
    var original = history[step];
    history[step] = function () {
      var result = original.apply(history, arguments);
      post('navigationStateChange');
      return result;
    };
  });`;
