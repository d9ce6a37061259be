import {StyleSheet, type TextStyle} from 'react-native'
import {systemFont} from '@/design-system/fonts/systemFont'
import type {KitColors} from '../../styles/colors'
import type {TextType} from './TextType'

type Size = [fontSize: number, lineHeight: number]
export type KitTextStyle = TextStyle & {fontSize: number; lineHeight: number}
export type TextTheme = Readonly<Record<TextType, KitTextStyle>>

/** Sizes are told for a base size of 16 and grow with it. */
export function createTextTheme(rem: number, palette: KitColors): TextTheme {
  const text = ([size, line]: Size, style: TextStyle): KitTextStyle => ({
    fontSize: (size * rem) / 16,
    lineHeight: (line * rem) / 16,
    color: palette.zv_black,
    ...style,
  })
  const body = (...size: Size) => text(size, {fontFamily: 'Inter-Regular'})
  const bold = (...size: Size) => text(size, {fontFamily: 'Poppins-SemiBold'})
  const newer = (fontFamily: string, ...size: Size) => text(size, {fontFamily, color: palette.zv_text_active_primary_v2})

  return StyleSheet.create({
    headline1: bold(34, 42),
    headline2: bold(28, 36),
    headline3: bold(24, 32),
    headline4: bold(20, 28),
    title1: bold(16, 22),
    title2: bold(14, 20),
    titleXs: bold(24, 32),
    bodyTextRegular: body(14, 20),
    bodyTextBold: bold(14, 20),
    bodyTextBigRegular: body(16, 24),
    bodyTextBigRegularInput: body(16, 20),
    bodyTextBigBold: bold(16, 24),
    bodyTextSmallRegular: body(13, 18),
    bodyTextSmallBold: bold(13, 18),
    tabTopButton: bold(14, 20),
    tabBottomWithIcon: body(11, 14),
    textLinks: text([14, 20], {fontFamily: 'Inter-Regular', color: palette.zv_brand_primary_high, textDecorationLine: 'underline'}),
    captionSNormalV2: newer('Poppins-SemiBold', 12, 16),
    captionXSNormalV2: newer('Poppins-Regular', 12, 16),
    bodyXSNormalV2: newer('Inter-Regular', 14, 20),
    bodySNormalV2: newer('Inter-Regular', 16, 24),
    bodyXSInputV2: newer('Inter-Regular', 14, 20),
    labelLNormalV2: newer('Poppins-SemiBold', 20, 28),
    labelMNormalV2: newer('Poppins-SemiBold', 16, 24),
    LabelSNormalV2: newer('Poppins-SemiBold', 14, 20),
    LabelXSNormalV2: newer('Poppins-Regular', 14, 20),
    labelDesktop: newer('Poppins-SemiBold', 16, 24),
    experimentButton: bold(14, 20),
    caption: body(12, 16),
    captionCaps: text([12, 16], {fontFamily: systemFont, fontWeight: '500', textTransform: 'uppercase'}),
    tag: bold(11, 14),
  })
}
