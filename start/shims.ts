import '@/platform/metrics/begin'
import 'react-native-gesture-handler'
import '@/platform/launch-image'
