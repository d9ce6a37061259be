export {CancelHeader} from './screen/CancelHeader'
import {AgentProfileScreen, withTexts} from './screen/AgentProfileScreen'

/** Each comes with its texts, for apps that fetch the code on the first visit. */
export const loadAgentProfileScreen = () => withTexts(AgentProfileScreen)
/**
 * The import runs when the loader is called, while AgentProfileScreen is imported at the top and
 * comes with this module.
 */
export const loadAwardsScreen = () => import('./sections/awards/AwardsScreen').then(file => withTexts(file.AwardsScreen))
export const loadTransactionScreen = () =>
  import('./sections/transactions/TransactionScreen').then(file => withTexts(file.TransactionScreen))
export const loadProfilePhotoScreen = () => import('./screen/ProfilePhotoScreen').then(file => withTexts(file.ProfilePhotoScreen))
/**
 * withTexts takes the component, so the named export is picked from the module first.
 */
export const loadTermsAndConditionsScreen = () =>
  import('./screen/TermsAndConditionsScreen').then(file => withTexts(file.TermsAndConditionsScreen))
export const loadCoverMediaScreen = () => import('./sections/cover/CoverMediaScreen').then(file => withTexts(file.CoverMediaScreen))
export const loadPostScreen = () => import('./sections/posts/PostScreen').then(file => withTexts(file.PostScreen))
/**
 * The screen imports the platform's map; the dynamic import keeps this line from loading it before
 * the map is asked for.
 */
export const loadActiveListingsMapScreen = () =>
  import('./map/ActiveListingsMapScreen').then(file => withTexts(file.ActiveListingsMapScreen))
