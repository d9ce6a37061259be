import {NavigationContainer, useNavigation} from '@react-navigation/native'
import {fireEvent, render, screen} from '@testing-library/react'
import {createStack} from './createStack'

const Outer = createStack()
const Inner = createStack()

function Close() {
  const navigation = useNavigation()
  return <button onClick={() => navigation.goBack()}>Close</button>
}

function Enquiry() {
  return (
    <Inner.Navigator screenOptions={{headerShown: false}}>
      <Inner.Screen name="Form">{({navigation}) => <button onClick={() => navigation.navigate('Code')}>Send</button>}</Inner.Screen>
      <Inner.Screen name="Code" options={{headerShown: true, header: () => <Close />}}>
        {() => null}
      </Inner.Screen>
    </Inner.Navigator>
  )
}

test('a header that asks for the navigation itself closes its own screen, not the stack that holds it', () => {
  render(
    <NavigationContainer initialState={{index: 1, routes: [{name: 'Home'}, {name: 'Enquiry'}]}}>
      <Outer.Navigator screenOptions={{headerShown: false}}>
        <Outer.Screen name="Home">{() => null}</Outer.Screen>
        <Outer.Screen name="Enquiry" component={Enquiry} />
      </Outer.Navigator>
    </NavigationContainer>,
  )
  const onTop = () => [...document.querySelectorAll('[data-route]:not([inert])')].map(card => card.getAttribute('data-route'))
  fireEvent.click(screen.getByText('Send'))
  expect(onTop()).toEqual(['Enquiry', 'Code'])
  fireEvent.click(screen.getByText('Close'))
  expect(onTop()).toEqual(['Enquiry', 'Form'])
})
