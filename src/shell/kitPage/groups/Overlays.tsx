/*
 * Shows the kit's sheets, popups and blocking loaders, each behind an Opener that hands its draw
 * function the open flag and a close function. Sheets and popups end by calling close from their
 * own buttons or handlers. The two loaders have nothing to press, so their Openers get closesAfter
 * of 1500. ErrorModal is given no open flag and is therefore mounted only while open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { dayjs } from '@/services/dates';
import {
  ActivityLoader,
  BottomSlider,
  Button,
  ButtonTheme,
  CalendarModal,
  ConfirmationPopup,
  ErrorModal,
  LoaderWithModal,
} from '@/ui/kit';
import { icons } from '@/ui/pictures';
import { Opener } from '../Opener';
import { Filling } from '../Sample';

/**
 * A component of its own because the chosen date needs state, which a draw function passed to
 * Opener is no place for. close is passed where the modal expects a setter, so a call to it can
 * only ask for closing, not for opening.
 */
function CalendarSheet({ isOpen, close }: { isOpen: boolean; close: () => void }) {
  const [date, setDate] = useState(dayjs());
  return (
    <CalendarModal
      label="Last working day"
      showSelectDate={isOpen}
      setShowSelectDate={close}
      selectedDateValue={date}
      disablePastDateFrom={dayjs()}
      onDateSelect={(choice) => {
        // Keeps the date before closing, so the choice is in state and is passed back to the modal
        // as its selected date.
        setDate(choice.date);
        close();
      }}
    />
  );
}

/**
 * Both actions of ConfirmationPopup just close it; they differ in text and theme.
 */
export const Overlays = () => (
  <>
    <Opener
      name="BottomSlider"
      draw={(isOpen, close) => (
        <BottomSlider isOpen={isOpen} isPotrait sliderHeight={0.4} label="A sheet" onClose={close} outerPress={close}>
          <Filling>What the sheet holds</Filling>
          <Button title="Done with it" onPress={close} />
        </BottomSlider>
      )}
    />
    <Opener name="CalendarModal" draw={(isOpen, close) => <CalendarSheet isOpen={isOpen} close={close} />} />
    <Opener
      name="ConfirmationPopup"
      draw={(isOpen, close) => (
        <ConfirmationPopup
          isVisible={isOpen}
          header="Withdraw the resignation?"
          text="Your manager is told at once, and the notice period ends today."
          actions={[
            { text: 'Keep it', action: close, theme: ButtonTheme.LIGHT },
            { text: 'Withdraw', action: close, theme: ButtonTheme.DARK },
          ]}
        />
      )}
    />
    <Opener name="LoaderWithModal" closesAfter={1500} draw={(isOpen) => <LoaderWithModal visible={isOpen} />} />
    <Opener name="ActivityLoader" closesAfter={1500} draw={(isOpen) => <ActivityLoader isLoading={isOpen} />} />
    <Opener
      name="ErrorModal"
      draw={(isOpen, close) =>
        isOpen && (
          <View style={{ height: 420, marginTop: 8 }}>
            <ErrorModal
              modalErrorMsg="The site could not be found."
              btnTitle="Look again"
              btnAction={close}
              icon={icons.close}
              onPress={close}
            />
          </View>
        )
      }
    />
  </>
);
