/** The groups of the experiments that somebody takes part in, as one text. */
export type Experiment = Partial<Record<string, string>>

export function processExperimentValue(experiment?: Experiment): string | undefined {
  const groups = Object.entries(experiment ?? {}).filter(([, group]) => group)
  return groups.map(([name, group]) => `${name}=${group}`).join('|') || undefined
}
