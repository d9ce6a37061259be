/** The event under which the profile's sections report what is pressed. */
export const AGENT_PROFILE_CATEGORY = 'agent_profile_page'
