// The container reads constructor parameters through it.
import 'reflect-metadata/lite'
