import { View } from 'react-native';

/** A view that keeps what it is given. */
export default View;
