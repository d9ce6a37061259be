const numbers = Array.from({length: 100_000}, (_, index) => (index * 7919) % 100_003)

/** A piece of work that never changes, in milliseconds: a faster machine isn't taken for faster code. */
export function timeWork() {
  const times = Array.from({length: 9}, () => {
    const began = performance.now()
    JSON.parse(JSON.stringify(numbers.map(number => ({name: `Home ${number}`, number})))).sort((a, b) => a.number - b.number)
    return performance.now() - began
  })
  return times.sort((a, b) => a - b)[4]
}
