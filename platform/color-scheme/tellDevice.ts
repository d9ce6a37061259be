import {Appearance} from 'react-native'

/** Keyboards, menus and the phone's own dialogs look like the app that they cover. */
export const tellDevice = (choice: 'light' | 'dark' | 'auto') => Appearance.setColorScheme(choice)
