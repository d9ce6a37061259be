import {Inter_400Regular} from '@expo-google-fonts/inter/400Regular'
import {Mulish_400Regular} from '@expo-google-fonts/mulish/400Regular'
import {Mulish_600SemiBold} from '@expo-google-fonts/mulish/600SemiBold'
import {Poppins_400Regular} from '@expo-google-fonts/poppins/400Regular'
import {Poppins_600SemiBold} from '@expo-google-fonts/poppins/600SemiBold'
import {loadFonts} from '@/platform/fonts'

/** The fonts of both brands. Thai letters are the phone's own: none of these fonts has them. */
export const loadTextFonts = () =>
  loadFonts([
    {family: 'Poppins-SemiBold', file: Poppins_600SemiBold},
    {family: 'Poppins-Regular', file: Poppins_400Regular},
    {family: 'Inter-Regular', file: Inter_400Regular},
    {family: 'Mulish-SemiBold', file: Mulish_600SemiBold},
    {family: 'Mulish-Regular', file: Mulish_400Regular},
  ])
