/*
 * Shows the market's logo in a box of fixed height, aligned sideways as the caller asks.
 */
import {View, type ViewStyle} from 'react-native'
import {MarketplaceLogoHorizontal} from './MarketplaceLogoHorizontal'

const HEIGHT = 30
/**
 * 30 * 14 / 3 = 140, so the width follows when the height is changed.
 */
const WIDTH = (HEIGHT * 14) / 3

export const NavigationBarLogo = ({id, alignment}: {id?: string; alignment?: ViewStyle['alignItems']}) => (
  <View style={{height: HEIGHT, alignItems: alignment}}>
    <MarketplaceLogoHorizontal id={id} style={{width: WIDTH}} />
  </View>
)
