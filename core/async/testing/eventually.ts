const LOOKS = 3000

/** Waits until a check holds. Patience is counted in looks, not in seconds: a busy machine doesn't use it up. */
export async function eventually(check: () => void) {
  for (let looks = 1; ; looks++) {
    try {
      return check()
    } catch (error) {
      if (looks === LOOKS) throw error
      await new Promise(resolve => setTimeout(resolve, 1))
    }
  }
}
