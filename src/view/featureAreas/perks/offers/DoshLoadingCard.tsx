import {View} from 'react-native';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {DoshCardFrame} from './DoshCardFrame';

export const DoshLoadingCard = () => (
  <DoshCardFrame>
    <View style={{paddingVertical: 34}}>
      <LoadingSpinner size="large" />
    </View>
  </DoshCardFrame>
);
