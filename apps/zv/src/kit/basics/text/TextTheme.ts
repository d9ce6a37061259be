import {StyleSheet, type TextStyle} from 'react-native'
import {systemFont} from '@/design-system/fonts/systemFont'
import {BaseTypography} from '@/design-system/theme/BaseTypography'
import type {KitColors} from '../../styles/colors'
import type {TextType} from './TextType'

export type KitTextStyle = TextStyle & {fontSize: number; lineHeight: number}
export type TextTheme = Readonly<Record<TextType, KitTextStyle>>

const {title, label, body, caption} = BaseTypography

/** The design system's styles under the kit's names. Sizes are told for a base size of 16 and grow with it. */
export function createTextTheme(rem: number, palette: KitColors): TextTheme {
  const text = ({fontSize, lineHeight, ...style}: KitTextStyle): KitTextStyle => ({
    fontSize: (fontSize * rem) / 16,
    lineHeight: (lineHeight * rem) / 16,
    color: palette.zv_text_active_primary_v2,
    ...style,
  })
  const [large, medium, small, strongCaption, plainCaption] = [label.l, label.m, label.s, caption.s, caption.xs].map(text)
  const [plain, bigPlain] = [body.xs, body.s].map(text)

  return StyleSheet.create({
    headline1: text(title.m),
    headline2: text(title.s),
    headline3: text(title.xs),
    headline4: large,
    title1: medium,
    title2: small,
    titleXs: text(title.xs),
    bodyTextRegular: plain,
    bodyTextBold: small,
    bodyTextBigRegular: bigPlain,
    bodyTextBigRegularInput: bigPlain,
    bodyTextBigBold: medium,
    bodyTextSmallRegular: plain,
    bodyTextSmallBold: small,
    tabTopButton: small,
    tabBottomWithIcon: plainCaption,
    textLinks: {...plain, color: palette.zv_brand_primary_high, textDecorationLine: 'underline'},
    captionSNormalV2: strongCaption,
    captionXSNormalV2: plainCaption,
    bodyXSNormalV2: plain,
    bodySNormalV2: bigPlain,
    bodyXSInputV2: plain,
    labelLNormalV2: large,
    labelMNormalV2: medium,
    LabelSNormalV2: small,
    LabelXSNormalV2: text(label.xs),
    labelDesktop: medium,
    experimentButton: small,
    caption: plainCaption,
    captionCaps: {...plainCaption, fontFamily: systemFont, fontWeight: '500', textTransform: 'uppercase'},
    tag: strongCaption,
  })
}
