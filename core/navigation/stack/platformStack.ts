export {createStackNavigator as platformStack} from '@react-navigation/stack'
