/*
 * Shows the two tab components of the kit side by side. Tabs is given its pages and no open key,
 * while TabRow is controlled: the state here says which entry is open, and a press sets it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TabRow, Tabs } from '@/ui/kit';
import { icons } from '@/ui/pictures';
import { Filling, Sample } from '../Sample';

const calendar = { picture: icons.calendarInactive, openPicture: icons.calendarActive };

const states = [
  { key: 'PENDING', label: 'Pending (12)' },
  { key: 'APPROVED', label: 'Approved' },
  { key: 'REJECTED', label: 'Rejected' },
];

export function TabSamples() {
  // Has to start as one of the keys in `states`, or TabRow would be told to open an entry that it
  // doesn't have.
  const [open, setOpen] = useState('PENDING');
  return (
    <>
      <Sample name="Tabs: a press or a swipe opens one">
        <View style={{ height: 120 }}>
          <Tabs
            look="blue"
            tabs={[
              { key: 'week', label: 'weekly', ...calendar, content: <Filling>The days of a week.</Filling> },
              { key: 'month', label: 'monthly', ...calendar, content: <Filling>The days of a month.</Filling> },
            ]}
          />
        </View>
      </Sample>
      <Sample name="TabRow">
        <TabRow tabs={states} open={open} onPress={setOpen} />
      </Sample>
    </>
  );
}
