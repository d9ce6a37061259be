import type {StackNavigationOptions} from '@react-navigation/stack'

const atOnce = {animation: 'timing', config: {duration: 0}} as const

/** A link leads straight to its page: nothing slides in over the page that the user did not ask for. */
export const deeplinkTransitionSpec = {
  open: atOnce,
  close: {animation: 'timing', config: {duration: 350}},
} satisfies StackNavigationOptions['transitionSpec']

export const transitionOf = ({params}: {params?: {deeplinkParameters?: object}}): StackNavigationOptions =>
  params?.deeplinkParameters ? {transitionSpec: deeplinkTransitionSpec} : {}
