declare module 'subset-font' {
  export default function subsetFont(
    font: Buffer,
    characters: string,
    options: {targetFormat: 'truetype' | 'woff2'; keepFeatures?: string[]},
  ): Promise<Buffer>;
}

declare module 'svg2ttf' {
  export default function svg2ttf(
    font: string,
    options: {ts: number; description: string; url: string},
  ): Uint8Array;
}
