/*
 * Draws the wide logo of the market the build is for: the country in the build config picks the
 * picture. The table's type demands an entry for each country, so a new market without a logo
 * fails to compile.
 */
import type {StyleProp, ImageStyle} from 'react-native'
import type {Country} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import type {PictureSource} from '@/platform/picture'
import {Image} from '@zv/kit/basics/image/Image'

const ZvMarketplaceLogoHorizontal: PictureSource = require('./logos/ZvMarketplaceLogoHorizontal.svg')
const QuenloMarketplaceLogoHorizontal: PictureSource = require('./logos/QuenloMarketplaceLogoHorizontal.svg')

/** Each market's own brand. */
export const LOGOS: Record<Country, PictureSource> = {
  sg: ZvMarketplaceLogoHorizontal,
  my: ZvMarketplaceLogoHorizontal,
  th: QuenloMarketplaceLogoHorizontal,
}

/**
 * The caller's style comes last: a width given there replaces the 100%, while the height still
 * fills the parent.
 */
export const MarketplaceLogoHorizontal = ({id, style}: {id?: string; style?: StyleProp<ImageStyle>}) => (
  <Image id={id} source={LOGOS[buildConfig.COUNTRY]} contentFit="contain" style={[{width: '100%', height: '100%'}, style]} />
)
