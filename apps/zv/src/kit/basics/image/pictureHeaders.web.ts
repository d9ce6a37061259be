// A browser names itself, and asks a host's leave for any other header.
export const pictureHeaders: Record<string, string> | undefined = undefined
