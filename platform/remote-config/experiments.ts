import {ActivatedValues} from './ActivatedValues'

const assigned = new ActivatedValues('experiments')

/** The groups that the experiments service put this installation in. */
export const experiments = {
  fetchAndActivate: () => assigned.fetchAndActivate(),

  getExperiment(name: string): {groupName: string | undefined} {
    const group = assigned.get(name)
    return {groupName: typeof group === 'string' ? group : undefined}
  },
}
