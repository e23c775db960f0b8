/**
 * What `styled` builds on in the browser; the bundler puts this in place of all of `react-native`, which would more
 * than double what the first screen loads. An element that `styled` misses belongs here.
 */
export {Image, Pressable, ScrollView, StyleSheet, Text, TextInput, View} from 'react-native';
