const RUNS = 5;

/** From a document in a design to its laid-out pages in the app's sandboxed frame, in milliseconds. */
function untilReady(page, html) {
  return page.evaluate(
    (srcdoc) =>
      new Promise((resolve) => {
        const frame = document.createElement("iframe");
        frame.sandbox = "allow-scripts";
        frame.style.cssText = "width:794px;height:3420px";
        const start = performance.now();
        addEventListener("message", function heard({ source, data }) {
          if (source !== frame.contentWindow || data.type !== "ready") return;
          removeEventListener("message", heard);
          frame.remove();
          resolve(performance.now() - start);
        });
        frame.srcdoc = srcdoc;
        document.body.append(frame);
      }),
    html,
  );
}

/** The slowest design for a three-page résumé, its fonts already fetched once, as the median of a few runs. */
export async function slowestDesign(page, load) {
  const { RT_CATALOG } = await load("core/pages/catalogue/catalogue.ts");
  const { rtBuildHtml } = await load("core/pages/page-document.ts");
  const { DOCUMENTS } = await load("media/designs/documents.ts");
  const doc = DOCUMENTS.long();
  const medians = [];
  for (const design of RT_CATALOG) {
    await untilReady(page, rtBuildHtml(doc, design));
    const runs = [];
    for (let run = 0; run < RUNS; run++) {
      const start = performance.now();
      const html = rtBuildHtml(doc, design);
      const built = performance.now() - start;
      runs.push(built + (await untilReady(page, html)));
    }
    medians.push(runs.sort((one, other) => one - other)[Math.floor(RUNS / 2)]);
  }
  return Math.max(...medians);
}
