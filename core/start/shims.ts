// In this order: the container reads constructor parameters through the first.
import 'reflect-metadata/lite'
import 'react-native-gesture-handler'
