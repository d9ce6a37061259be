export {Text as LiveText, View as LiveView} from 'react-native'
