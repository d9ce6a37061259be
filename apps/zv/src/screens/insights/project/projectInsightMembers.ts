/*
 * Adds the repository and the view model of project insights to the members of the nearby screens.
 * The second step takes the repository that the first one names, so they can't change places.
 */
import {nearbyMembers} from '../../nearby/nearbyMembers'
import {ProjectInsightsRepository} from './ProjectInsightsRepository'
import {type OpenedProject, ProjectInsightViewModel} from './ProjectInsightViewModel'

export const projectInsightMembers = nearbyMembers
  .with({
    projectInsightsRepository: ({networkService, urlService, appState}) =>
      new ProjectInsightsRepository({networkService, urlService, appState}),
  })
  .with({
    /** Each visit has its own. */
    createProjectInsightViewModel:
      ({projectInsightsRepository, createMapPoiService}) =>
      (opened: OpenedProject) =>
        new ProjectInsightViewModel({projectInsightsRepository, mapPoiService: createMapPoiService()}, opened),
  })
