/*
 * Adds the agent repository to the core members, built from four members of the store.
 */
import {coreMembers} from '@zv/base/store/AppStore'
import {AgentRepository} from './AgentRepository'

export const agentMembers = coreMembers.with({
  agentRepository: ({networkService, urlService, authModel, appState}) =>
    new AgentRepository({networkService, urlService, authModel, appState}),
})
