import './lateParts';
import 'expo-router/entry';
