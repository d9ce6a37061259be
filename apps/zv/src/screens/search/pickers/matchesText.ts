/** Whether what is typed is part of a place's code and name. */
export const matchesText = ({code, description}: {code: string; description: string}, text: string) =>
  `${code} ${description}`.toLocaleLowerCase().includes(text.trim().toLocaleLowerCase())
