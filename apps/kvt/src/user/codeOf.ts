import {parseJson} from '@/core/storage/parseJson'

/** What the sign-in service refuses for, such as "ERR_USER_NOT_FOUND"; nothing for any other failure. */
export function codeOf(error: unknown): string | undefined {
  const told = error instanceof Error ? parseJson(error.message) : undefined
  return (told as {code?: string} | null | undefined)?.code
}
