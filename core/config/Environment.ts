/** Back-end environments as the older layer names them. */
export const Environment = {Integration: 'Integration', Staging: 'Staging', Production: 'Production'} as const
export type Environment = (typeof Environment)[keyof typeof Environment]
