import { getDocument, GlobalWorkerOptions } from 'pdfjs-dist/legacy/build/pdf.mjs';

declare const require: { context(folder: string, deep: boolean, names: RegExp): (name: string) => string };

/** Character maps, fonts and decoders, as files of the build. A document loads those that it needs and doesn't contain. */
const supplements: Record<string, (name: string) => string> = {
  cMapUrl: require.context('../../node_modules/pdfjs-dist/cmaps', false, /\.bcmap$/),
  standardFontDataUrl: require.context('../../node_modules/pdfjs-dist/standard_fonts', false, /\.(pfb|ttf)$/),
  wasmUrl: require.context('../../node_modules/pdfjs-dist/wasm', false, /\.wasm$/),
};

class Supplements {
  async fetch({ kind, filename }: { kind: string; filename: string }) {
    const reply = await fetch(supplements[kind](`./${filename}`));
    if (!reply.ok) throw new Error(`${reply.status} ${filename}`);
    return new Uint8Array(await reply.arrayBuffer());
  }
}

GlobalWorkerOptions.workerPort = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.mjs', window.location.href));

export const openPdf = (uri: string) => getDocument({ url: uri, BinaryDataFactory: Supplements, useWorkerFetch: false });
