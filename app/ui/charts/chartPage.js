/** The page that every chart is drawn in. Android's shell carries it as a file, see `scripts/nativeShell.js`. */
module.exports = `<!doctype html>
<html lang="zh-CN">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no, shrink-to-fit=no" />
    <title>图表</title>
    <style>
      * { -webkit-user-select: none; user-select: none; -webkit-touch-callout: none; }
      body { margin: 0; padding: 0; }
    </style>
  </head>
  <body>
    <div id="root"></div>
    <noscript>图表需要脚本才能显示</noscript>
  </body>
</html>
`;
