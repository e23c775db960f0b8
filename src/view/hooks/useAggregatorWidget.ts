import {useEffect} from 'react';
import {Platform} from 'react-native';
import {
  handleAggregatorLoading,
  type OpenAggregatorWidgetArguments,
  openAggregatorWidgetPressed,
} from '#/actions/creators';
import {linkWidget} from '#/services/linkWidget';
import {useAppDispatch} from './store';

/** Gives what opens the bank-linking window. A screen that may open it fetches what the window needs ahead. */
export function useAggregatorWidget() {
  const dispatch = useAppDispatch();
  useEffect(linkWidget.prepare, []);
  return {
    handleOpenAggregatorWidget: (args: OpenAggregatorWidgetArguments) =>
      void dispatch(
        Platform.OS === 'web' ? handleAggregatorLoading(args) : openAggregatorWidgetPressed(args),
      ),
  };
}
