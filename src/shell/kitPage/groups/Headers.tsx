/*
 * Draws the kit's headers with the props that change their look: notification count, help, a
 * missing back arrow, extra icons, own colours and subheadings. Everything is fixed by props,
 * without state, and no press handler is passed to any of them here. White or bordered Views
 * surround some samples so that a header's edge can be told from the page.
 */
import { View } from 'react-native';
import { CustomStatusBar, Header, HelpAndSupportHeader, TeamHeader } from '@/ui/kit';
import { HelpButton } from '@/ui/kit/header/HelpIcon';
import { icons } from '@/ui/pictures';
import { colors } from '@/ui/theme';
import { Sample } from '../Sample';

/**
 * CustomStatusBar comes directly before the first Header so that the two are seen joined. Long
 * titles and the long subheading show how a text too wide for its row is treated. The "<" in that
 * subheading is plain text, since JSX takes a quoted attribute literally; moved between tags, it
 * would have to be written as an expression.
 */
export const Headers = () => (
  <>
    <Sample name="Header with the status bar's band">
      <CustomStatusBar />
      <Header title="Attendance of the week" showNotification notificationCount={3} />
    </Sample>
    <Sample name="Header with help, where help is offered">
      <Header title="Income-tax declaration of the financial year 2026-27" helpIcon />
    </Sample>
    <Sample name="HelpButton">
      <View style={{ alignItems: 'flex-start' }}>
        <HelpButton color={colors.navyBlue} />
      </View>
    </Sample>
    <Sample name="Header without an arrow">
      <View style={{ borderWidth: 1, borderColor: colors.borderColor }}>
        <Header
          title="Papers of this year"
          hideBackArrow
          afterTitleIcon={icons.info}
          rightIcon={icons.close}
          rightIconLabel="Leave the page"
          headerTextStyle={{ color: colors.navyBlue }}
          customBackground={{ backgroundColor: colors.white }}
        />
      </View>
    </Sample>
    <Sample name="HelpAndSupportHeader">
      <HelpAndSupportHeader title="Questions about the attendance" headerContaionerStyle={{ paddingBottom: 16 }} />
    </Sample>
    <Sample name="TeamHeader">
      <View style={{ backgroundColor: colors.white }}>
        <TeamHeader name="Leave approvals" isBack isLeftIcon leftIcon={icons.filterIcon} leftIconLabel="Filter" />
        <TeamHeader
          name="Employee list"
          isBack
          isSubHeading
          subHeading="day shift < north gate of the lake road warehouse, unit 14"
          isLeftIcon
          leftIcon={icons.searchIcon}
          leftIconLabel="Search"
        />
        <TeamHeader name="My team" />
      </View>
    </Sample>
  </>
);
