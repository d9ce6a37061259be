import {hide, preventAutoHideAsync} from 'expo-splash-screen'

// By itself the phone would take it away for an empty screen.
void preventAutoHideAsync()

export const hideLaunchImage = hide
