import {View, type ViewStyle} from 'react-native'
import {MarketplaceLogoHorizontal} from './MarketplaceLogoHorizontal'

export const NavigationBarLogo = ({id, alignment}: {id?: string; alignment?: ViewStyle['alignItems']}) => (
  <View style={{height: 30, alignItems: alignment}}>
    <MarketplaceLogoHorizontal id={id} style={{width: undefined, height: 30, aspectRatio: 14 / 3}} />
  </View>
)
