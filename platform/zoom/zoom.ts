/** How large a picture can be made, and how large two taps make it. */
export const LARGEST = 4
export const TAPPED = 2.5

/** The size of a picture that stands whole in a place. */
export function fitted(width: number, height: number, aspectRatio: number) {
  const fittedWidth = Math.min(width, height * aspectRatio)
  return {width: fittedWidth, height: fittedWidth / aspectRatio}
}
