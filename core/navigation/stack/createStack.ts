export {createStackNavigator as createStack} from '@react-navigation/stack'
