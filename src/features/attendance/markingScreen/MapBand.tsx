/*
 * Draws a site on a map, with the phone's own position as a second marker once that can be read.
 * MapBand mounts SiteMap only for a site with usable coordinates, so without one neither the
 * location read nor the callout timer starts. The position arrives after the first drawing and
 * adds its marker then; a failed read leaves the site alone on the map.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { MapView, type MapMarker, type Place } from '@/platform/map';
import { getLatLong } from '@/services/geofence';
import type { OfferedSite } from '../marking/types';
import { PersonPin, personPinSize, SitePin, sitePinSize } from './pins';

/** In degrees: the site and some streets around it. */
const span = 0.008;
const calloutDelay = 1500;

/** Where the phone is, read again when the site changes; undefined until it's known. */
function useOwnPlace(site: Partial<OfferedSite>) {
  const [place, setPlace] = useState<Place>();
  useEffect(() => {
    // A read that has begun isn't called off. This flag drops its answer when the site has changed
    // or the map has gone, so an old answer can't overwrite a newer one. Until the new answer
    // comes the last known place stays.
    let isWanted = true;
    getLatLong().then(
      ({ latitude, longitude }) => {
        if (isWanted && latitude !== null && longitude !== null) setPlace({ latitude, longitude });
      },
      () => undefined, // The map then shows the site alone.
    );
    return () => {
      isWanted = false;
    };
  }, [site]);
  return place;
}

function useOpenCallout(siteId: string | undefined) {
  const [openId, setOpenId] = useState<string>();
  useEffect(() => {
    // The wait starts again when the site changes: a change after 1000 ms means the new callout
    // opens 2500 ms after the first site came. The earlier id stays open until then.
    const timer = setTimeout(() => setOpenId(siteId), calloutDelay);
    return () => clearTimeout(timer);
  }, [siteId]);
  return openId;
}

interface SiteMapProps {
  site: Partial<OfferedSite> & Place;
  onCalloutPress(address?: string): void;
}

function SiteMap({ site, onCalloutPress }: SiteMapProps) {
  const translate = useTranslate();
  const ownPlace = useOwnPlace(site);
  const openId = useOpenCallout(site.siteId);
  const markers: MapMarker[] = [
    {
      id: site.siteId ?? '',
      latitude: site.latitude,
      longitude: site.longitude,
      title: translate('fendra_app.tavrel_revamp.go_to_site'),
      picture: <SitePin isActive={!site.errorMessage} />,
      size: sitePinSize,
    },
  ];
  if (ownPlace) markers.unshift({ ...ownPlace, id: 'self', title: 'You are here', picture: <PersonPin />, size: personPinSize });
  return (
    <MapView
      centre={site}
      span={span}
      markers={markers}
      openId={openId}
      onCalloutPress={() => onCalloutPress(site.address)}
    />
  );
}

interface MapBandProps {
  site?: Partial<OfferedSite>;
  onCalloutPress(address?: string): void;
}

/**
 * Both coordinates have to be finite and other than 0, so a latitude of 12.5 with an undefined or
 * NaN longitude fails. As a type guard it lets SiteMap take them as plain numbers.
 */
const hasPlace = (site: Partial<OfferedSite> | undefined): site is Partial<OfferedSite> & Place =>
  [site?.latitude, site?.longitude].every((degrees) => degrees && Number.isFinite(degrees));

/** Grey until the map has come, and for a site without a place. */
export const MapBand = memo(function MapBand({ site, onCalloutPress }: MapBandProps) {
  return <View style={styles.band}>{hasPlace(site) && <SiteMap site={site} onCalloutPress={onCalloutPress} />}</View>;
});

const styles = StyleSheet.create({ band: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });
