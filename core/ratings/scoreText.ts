/** A rating as people read it: "4.8", and "0" where nobody has given one. */
export const scoreText = (score: number) => (score > 0 ? score.toFixed(1) : '0')
