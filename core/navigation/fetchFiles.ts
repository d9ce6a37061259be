/** Phones have all their code. */
export const fetchFiles = (_load: () => Promise<unknown>) => {}
