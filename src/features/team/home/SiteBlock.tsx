import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { TeamSite } from '@/store/types';
import { explainFailure, isKnownCause } from '@/ui/kit/feedback/explainFailure';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { Empty } from '@/ui/kit/page/Empty';
import { FailedRow } from '@/ui/kit/page/Failed';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { ListCommon } from '../shared/ListCommon';
import { Separator } from '../shared/Separator';
import type { Answer } from '../shared/useAnswer';

const mostShown = 6;

interface SiteBlockProps {
  sites: Answer<TeamSite[]>;
  onLoad: () => void;
}

/** The supervisor's nearest sites. */
export function SiteBlock({ sites: { value: sites, failure }, onLoad }: SiteBlockProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const seeAll = translate('fendra_app.team_page.my_team.see_all');
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={[texts.title, styles.title]}>
        My {translate('fendra_app.team_page.my_team.sites')}
      </Text>
      {failure && <FailedRow error={failure} onRetry={onLoad} />}
      {failure && !sites && (
        <Text style={[texts.detail, styles.advice]}>
          {explainFailure(isKnownCause(failure) && failure, translate).advice}
        </Text>
      )}
      {!sites && !failure && <LoaderCard loaderType="SITE" loaderArray={Array.from({ length: mostShown })} containerStyle={styles.loader} />}
      {sites?.length === 0 && (
        <Empty picture={icons.emptySite} text={translate('fendra_app.team_page.my_team.no_sites_assigned')} />
      )}
      {sites?.slice(0, mostShown).map((site, index) => (
        <Fragment key={site.siteId}>
          {index > 0 && <Separator />}
          <ListCommon cardData={site} showLowerText />
        </Fragment>
      ))}
      {sites && sites.length > mostShown && (
        <Pressable accessibilityRole="button" onPress={() => navigation.navigate('SiteListing')} style={styles.all}>
          <Text style={[texts.label, styles.link]}>{seeAll}</Text>
          <Image source={icons.forwardArrowIcon} style={styles.arrow} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: size[16], backgroundColor: colors.white },
  title: { paddingHorizontal: size[16], paddingBottom: size[8] },
  advice: { padding: size[16] },
  loader: { paddingHorizontal: size[16] },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size[8],
    minHeight: size[48],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
  },
  link: { color: colors.primaryBlue },
  arrow: { width: size[16], height: size[16] },
});
