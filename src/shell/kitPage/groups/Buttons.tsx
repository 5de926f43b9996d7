/*
 * Draws the kit page's group of buttons: Sample frames, each with a name and one or more kit
 * buttons in a given state. Disabled, loading and sending are set by fixed props, so a press here
 * leaves those props as they are. Most presses go to one shared handler that does nothing. Two
 * samples differ: DownloadButton gets an action that returns a promise, and DialButton gets a
 * phone number and no handler. The component takes no props and keeps no state of its own.
 */
import { Image, Text, View } from 'react-native';
import { AppButton, Button, ButtonTheme } from '@/ui/kit';
import { DialButton } from '@/ui/kit/buttons/DialButton';
import { DownloadButton } from '@/ui/kit/buttons/DownloadButton';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { SendButton } from '@/ui/kit/buttons/SendButton';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { icons } from '@/ui/pictures';
import { Sample } from '../Sample';

/**
 * Shared by the samples whose press has no outcome to show. Declared outside the component, it
 * keeps one identity over renders, and it serves under both names used below, onPress and onClick.
 */
const press = () => {};

/**
 * The download sample's promise resolves about 2000 ms after the press and never rejects, so it
 * shows a wait and a normal end; to show a failure, it would have to reject. Button takes its
 * caption as title and its handler as onPress, while AppButton takes text and onClick, so their
 * props can't be swapped. The AppButton samples named dark pass no theme and rely on the
 * component's default, so a new default there would make those names untrue.
 */
export const Buttons = () => (
  <>
    <Sample name="Button">
      <Button title="Send the request" onPress={press} />
    </Sample>
    <Sample name="Button, disabled">
      <Button title="Send the request" disabled onPress={press} />
    </Sample>
    <Sample name="Button, loading">
      <Button title="Send" loading loaderIcon={icons.buttonLoader} loadingMessage="Sending the request" onPress={press} />
    </Sample>
    <Sample name="Button with a picture and a long title">
      <Button title="Mark attendance for everyone at this site" icon={icons.whiteTick} onPress={press} />
    </Sample>
    <Sample name="SendButton, at rest and sending">
      <View style={{ gap: 8 }}>
        <SendButton title="Apply" icon={icons.whiteForwardArrow} isSending={false} onPress={press} />
        <SendButton title="Apply" isSending onPress={press} />
      </View>
    </Sample>
    <Sample name="DownloadButton">
      <DownloadButton title="Save the letter" onDownload={() => new Promise((done) => setTimeout(done, 2000))} />
    </Sample>
    <Sample name="PictureButton">
      <PictureButton picture={icons.close} label="Close" onPress={press} />
    </Sample>
    <Sample name="DialButton">
      <DialButton contactNumber="+91 98450 12345" />
    </Sample>
    <Sample name="SmallPressable: a press just beside it counts too">
      <SmallPressable accessibilityRole="button" accessibilityLabel="Information" onPress={press} style={{ alignSelf: 'flex-start' }}>
        <Image source={icons.infoBlue} style={{ width: 16, height: 16 }} />
      </SmallPressable>
    </Sample>
    <Sample name="TextButton">
      <TextButton text="View all" onPress={press} />
    </Sample>
    <Sample name="Tappable">
      <Tappable onPress={press} style={{ padding: 16, borderWidth: 1 }}>
        <Text>Safety card</Text>
      </Tappable>
    </Sample>
    <Sample name="PressableRow">
      <PressableRow onPress={press}>
        <Image source={icons.tax} style={{ width: 24, height: 24 }} />
        <Text style={{ flex: 1 }}>Tax declaration</Text>
        <Image source={icons.rightArrow} style={{ width: 16, height: 16 }} />
      </PressableRow>
    </Sample>
    <Sample name="Button, plain">
      <Button title="Look again" showNormalButton onPress={press} />
    </Sample>
    <Sample name="AppButton, dark">
      <AppButton text="Keep the changes" onClick={press} />
    </Sample>
    <Sample name="AppButton, light">
      <AppButton text="Keep the changes" theme={ButtonTheme.LIGHT} onClick={press} />
    </Sample>
    <Sample name="AppButton, disabled, dark and light">
      <View style={{ gap: 8 }}>
        <AppButton text="Keep the changes" disabled onClick={press} />
        <AppButton text="Keep the changes" theme={ButtonTheme.LIGHT} disabled onClick={press} />
      </View>
    </Sample>
    <Sample name="AppButton at work, dark and light">
      <View style={{ gap: 8 }}>
        <AppButton text="Keeping" showIndicator onClick={press} />
        <AppButton text="Keeping" theme={ButtonTheme.LIGHT} showIndicator onClick={press} />
      </View>
    </Sample>
  </>
);
