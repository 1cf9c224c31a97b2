declare module 'subset-font' {
  /** The same face with these letters alone. */
  export default function subset(font: Buffer, letters: string, options: { targetFormat: 'woff2' }): Promise<Buffer>;
}
