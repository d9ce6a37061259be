import {useState} from 'react'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {createStack} from '@/core/navigation/stack/createStack'
import {getInitialRouteName, titleFromParams, useAgentProfileIds} from './AgentProfileNavigator'
import {cardOptions} from './cardOptions'
import {transitionOf} from './deeplinkTransitionSpec'
import {stackScreen} from './stackScreen'
import {titleBar} from './titleBar'

const Stack = createStack()

/** The newer agent profile, with the agent's listings and media. */
export function AgentProfileNavigatorNew({route}: ScreenProps<'AGENT_DETAILS_HOME_STACK_V2'>) {
  const {t} = useLocale()
  const {color} = useVandra()
  const id = useAgentProfileIds()
  const [initialParams] = useState(route.params)
  const withHeader = {headerShown: true, header: titleBar({withAnimation: true, leftButtonType: 'back', id})}
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{headerShown: false, ...cardOptions, cardStyle: {backgroundColor: color('fill/neutral/secondary')}}}
    >
      {stackScreen('SEARCH_RESULT', props => ({title: '', ...transitionOf(props.route)}), {initialParams: initialParams as object})}
      {stackScreen('AGENT_PROFILE_SCREEN', {}, {initialParams, screen: 'AGENT_PROFILE_SCREEN_V2'})}
      {stackScreen('ACTIVE_LISTINGS_MAP_SCREEN')}
      {stackScreen('AGENT_REVIEWS_SCREEN', props => ({...withHeader, ...titleFromParams(props)}))}
      {stackScreen('AGENT_REVIEWS_STACK_NAVIGATOR')}
      {stackScreen('AWARDS_SCREEN', {...withHeader, title: t('awards_header_title')})}
      {stackScreen('COVER_MEDIA_SCREEN')}
      {stackScreen('PROFILE_PHOTO_SCREEN')}
      {stackScreen('TRANSACTION_SCREEN', ({route: {params}}) => ({...withHeader, title: params?.headerTitle}))}
      {stackScreen('TERMS_AND_CONDITIONS_SCREEN', props => ({
        ...titleFromParams(props),
        headerShown: true,
        header: titleBar({withAnimation: true, leftButtonType: 'cancel', id}),
      }))}
      {stackScreen('POST_SCREEN')}
    </Stack.Navigator>
  )
}
