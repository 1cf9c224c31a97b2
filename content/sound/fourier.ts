/** Fast Fourier transform of complex numbers in place; the length is a power of two. */
export function transform(real: Float64Array, imaginary: Float64Array) {
  const size = real.length;
  reverseBits(real, imaginary);
  const cosine = Float64Array.from({ length: size / 2 }, (_, i) => Math.cos((2 * Math.PI * i) / size));
  const sine = Float64Array.from({ length: size / 2 }, (_, i) => -Math.sin((2 * Math.PI * i) / size));
  for (let half = 1; half < size; half *= 2) {
    const stride = size / (2 * half);
    for (let i = 0; i < half; i++) {
      const [c, s] = [cosine[i * stride] ?? 0, sine[i * stride] ?? 0];
      for (let a = i; a < size; a += 2 * half) {
        const b = a + half;
        const [re, im, otherRe, otherIm] = [real[a] ?? 0, imaginary[a] ?? 0, real[b] ?? 0, imaginary[b] ?? 0];
        const x = otherRe * c - otherIm * s;
        const y = otherRe * s + otherIm * c;
        real[b] = re - x;
        imaginary[b] = im - y;
        real[a] = re + x;
        imaginary[a] = im + y;
      }
    }
  }
}

/** The way back: swapping the parts turns the transform round. */
export function restore(real: Float64Array, imaginary: Float64Array) {
  transform(imaginary, real);
  for (const part of [real, imaginary])
    part.forEach((value, i) => {
      part[i] = value / real.length;
    });
}

function reverseBits(...parts: Float64Array[]) {
  const size = parts[0]?.length ?? 0;
  for (let i = 1, j = 0; i < size; i++) {
    let bit = size >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) for (const part of parts) [part[i], part[j]] = [part[j] ?? 0, part[i] ?? 0];
  }
}
