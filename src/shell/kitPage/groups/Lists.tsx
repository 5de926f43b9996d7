/*
 * Draws an accordion, pull-to-refresh, notice cards and insurance plan types with fixed content.
 * Nothing is held in state here, and the change and refresh handlers are empty. Variants that
 * differ in one value are made by mapping over a short array, so a further variant is one more
 * entry.
 */
import { ScrollView, View } from 'react-native';
import { Accordion, InputRow, InsurancePlanType, NoticeCard } from '@/ui/kit';
import { PullToRefresh } from '@/ui/kit/lists/PullToRefresh';
import { colors } from '@/ui/theme';
import { Filling, Sample } from '../Sample';

/**
 * The refreshing flag is turned into a string for the key, because React types keys as strings or
 * numbers. Both lists keep their flag whatever the user pulls, as onRefresh changes nothing.
 * NoticeCard is shown at both ends of its range, 0 and 100, and at 65 between them. The last plan
 * type stands for a value the component doesn't know, so keep it last, as the sample's name says
 * so.
 */
export const Lists = () => (
  <>
    <Sample name="Accordion">
      <Accordion>
        <Accordion.Item title="House rent">
          <InputRow label="Rent a month" onChangeText={() => {}} />
        </Accordion.Item>
        <Accordion.Item title="Savings and insurance premiums paid by the employee in this financial year">
          <Filling>Provident fund, life insurance and school fees.</Filling>
        </Accordion.Item>
        <Accordion.Item title="Empty, with a look of its own" expandedContainerStyles={{ backgroundColor: colors.orangeTen }}>
          <View style={{ height: 60 }} />
        </Accordion.Item>
      </Accordion>
    </Sample>
    <Sample name="PullToRefresh, at rest and refreshing">
      {[false, true].map((isRefreshing) => (
        <ScrollView
          key={String(isRefreshing)}
          style={{ height: 80 }}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={() => {}} />}
        >
          <Filling>Pull me down</Filling>
        </ScrollView>
      ))}
    </Sample>
    <Sample name="NoticeCard">
      <View style={{ gap: 8 }}>
        <NoticeCard percentage={0} title="60 days left" subtitle="The notice period starts today" />
        <NoticeCard percentage={65} title="21 days left" subtitle="Last working day: 22 January 2027" />
        <NoticeCard percentage={100} title="Last working day" subtitle="Hand over the keys and the uniform at the office" />
      </View>
    </Sample>
    <Sample name="InsurancePlanType, the last one unknown">
      <View style={{ gap: 8 }}>
        {['health_cover', 'life_cover', 'accident_cover', 'travel_cover'].map((type) => (
          <InsurancePlanType key={type} insurancePlanType={type} />
        ))}
      </View>
    </Sample>
  </>
);
