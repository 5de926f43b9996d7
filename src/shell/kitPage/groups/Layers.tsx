/*
 * Shows the layers that lie over a screen, each behind an Opener that passes its draw function the
 * open flag and a close function. Most layers stay in the tree and get the flag as a prop. Two
 * differ: PageLayer has no such prop and is mounted only while open, and RefusalDialog counts as
 * open when it has a failure, so undefined closes it. BlockingSpinner offers nothing to press, so
 * its Opener is given closesAfter instead of a use for close. The messages at the end are plain
 * function calls and need no Opener.
 */
import { Image, Text } from 'react-native';
import { dayjs } from '@/services/dates';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { Calendar } from '@/ui/kit/calendar/Calendar';
import { CalendarPage } from '@/ui/kit/calendar/CalendarPage';
import { networkError } from '@/ui/kit/feedback/explainFailure';
import { BlockingSpinner } from '@/ui/kit/loaders/BlockingSpinner';
import { BottomSheet } from '@/ui/kit/overlays/BottomSheet';
import { FullPicture } from '@/ui/kit/overlays/FullPicture';
import { Overlay } from '@/ui/kit/overlays/Overlay';
import { PageLayer } from '@/ui/kit/overlays/PageLayer';
import { RefusalDialog } from '@/ui/kit/overlays/RefusalDialog';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import { tellGoesOn } from '@/ui/kit/overlays/tellGoesOn';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors } from '@/ui/theme';
import { Opener } from '../Opener';
import { Filling, Sample } from '../Sample';

/**
 * Each key is both the caption of a button and its React key, and the buttons come in the order
 * written here. A function added to this object gets its button without a change below.
 */
const messages = {
  showAlertMessage: () => showAlertMessage('Shift changed', 'It begins at seven from tomorrow on.'),
  // The arrow function supplies the argument and drops whatever the button passes to onPress.
  // tellGoesOn is listed bare, so it would receive what the button passes.
  tellFailure: () => tellFailure(networkError),
  tellGoesOn,
};

/** What the sheets and dialogs of the other group are made of, and what screens lay over themselves without them. */
export const Layers = () => (
  <>
    <Opener
      name="BottomSheet with a SheetTitle"
      draw={(isOpen, close) => (
        <BottomSheet isOpen={isOpen} onClose={close} label="Gates" head={<SheetTitle title="Gates" onClose={close} />}>
          <Filling>As high as what it holds</Filling>
        </BottomSheet>
      )}
    />
    <Opener
      name="PageLayer with a CalendarPage"
      draw={(isOpen, close) =>
        isOpen && (
          <PageLayer onBack={close}>
            <CalendarPage onClose={close} onContinue={close}>
              <Calendar selectedDateRange={[dayjs(), dayjs()]} />
            </CalendarPage>
          </PageLayer>
        )
      }
    />
    <Opener
      name="RefusalDialog"
      draw={(isOpen, close) => <RefusalDialog failure={isOpen ? 'You have no leaves left' : undefined} onLeave={close} />}
    />
    <Opener
      name="FullPicture"
      draw={(isOpen, close) => (
        <FullPicture isOpen={isOpen} label="Asha" onClose={close}>
          <Image source={icons.userPlaceholderGreyRound} style={{ width: 240, height: 240 }} />
        </FullPicture>
      )}
    />
    <Opener
      name="Overlay"
      draw={(isOpen, close) => (
        <Overlay isOpen={isOpen} onBack={close} outerPress={close} contentStyle={{ padding: 24, backgroundColor: colors.white }}>
          <Text style={texts.body}>Content of any look</Text>
        </Overlay>
      )}
    />
    <Opener
      name="BlockingSpinner"
      closesAfter={8000}
      draw={(isOpen) => <BlockingSpinner isShown={isOpen} dim={colors.modalBg} boxStyle={{ padding: 24 }} />}
    />
    <Sample name="Messages">
      {Object.entries(messages).map(([name, tell]) => (
        <TextButton key={name} text={name} onPress={tell} style={{ paddingVertical: 12 }} />
      ))}
    </Sample>
  </>
);
