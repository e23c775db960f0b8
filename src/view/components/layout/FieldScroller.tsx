import {type RefObject, useRef} from 'react';
import {Platform, ScrollView, type ScrollViewProps, TextInput, type View} from 'react-native';
import {ScrollerContext} from './ScrollerContext';

interface FieldScrollerProps extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>;
}

/** What stays in sight above the field: its frame, and mostly its name. */
const ROOM_ABOVE_FIELD = 48;

/**
 * Scrolls a page or sheet that may hold fields. On phones, where the keyboard takes room from it, the field that is typed
 * into moves up as far as the content reaches, so that what follows it shows too: its button, most of all.
 */
export function FieldScroller({ref, ...props}: FieldScrollerProps) {
  const ownRef = useRef<ScrollView>(null);
  const scroller = ref ?? ownRef;
  const content = useRef<View>(null);
  const showField = () => {
    if (!content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_left, top) =>
      scroller.current?.scrollTo({y: Math.max(0, top - ROOM_ABOVE_FIELD)}),
    );
  };
  return (
    <ScrollerContext value={scroller}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...props}
        {...(Platform.OS !== 'web' && {
          innerViewRef: content as RefObject<View>,
          onFocus: showField,
          onLayout: showField,
        })}
        ref={scroller}
      />
    </ScrollerContext>
  );
}
