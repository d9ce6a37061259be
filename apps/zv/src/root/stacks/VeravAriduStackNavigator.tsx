import {useState} from 'react'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {createStack} from '@/core/navigation/stack/createStack'
import {transitionOf} from './deeplinkTransitionSpec'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'
import {titleBar} from './titleBar'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.VERAVARIDU_SCREEN

/** Listings picked for the user. */
export function VeravAriduStackNavigator({route}: ScreenProps<'VERAVARIDU_HOME_STACK'>) {
  const {t} = useLocale()
  const [initialParams] = useState(route.params)
  const header = titleBar({withAnimation: true, leftButtonType: 'back'})
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{...cardOptions, header}}>
      {stackScreen('VERAVARIDU_SCREEN', props => ({title: t('veravaridu_header_title'), ...transitionOf(props.route)}), {initialParams})}
    </Stack.Navigator>
  )
}
