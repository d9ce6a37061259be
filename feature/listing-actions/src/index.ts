export {LoadShortlistedUseCase} from './shortlist/LoadShortlistedUseCase'
export {SaveShortlistUseCase} from './shortlist/SaveShortlistUseCase'
export {ShortlistsRepository} from './shortlist/ShortlistsRepository'
export {useListingActionGating} from './useListingActionGating'
