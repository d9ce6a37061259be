import {DefaultTheme} from '@react-navigation/native'

/** Pages have grounds of their own. */
export const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: 'transparent'}}
