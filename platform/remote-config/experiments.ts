import {ActivatedValues} from './ActivatedValues'

const assigned = new ActivatedValues('experiments')

/** Whom the service puts into a group, always the same one. */
type Participant = Record<'userID' | 'country' | 'platform', string>

/** The groups that the experiments service put this installation in. */
export const experiments = {
  fetchAndActivate: (participant: Participant) => assigned.fetchAndActivate(participant),

  getExperiment(name: string): {groupName: string | undefined} {
    const group = assigned.get(name)
    return {groupName: typeof group === 'string' ? group : undefined}
  },
}
