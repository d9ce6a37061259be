/** Views of the new-launch screen. */
export const NewLaunchVariant = {Default: 'default', MapView: 'map_view'} as const
export type NewLaunchVariant = (typeof NewLaunchVariant)[keyof typeof NewLaunchVariant]
