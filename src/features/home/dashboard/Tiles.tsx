/*
 * Shows a tile or a placeholder for each product whose gate isn't closed, and carries out a press.
 * A press records its event, waits for the product list where a partner may be involved, asks the
 * tile for its destination, and then navigates or reports that the product is off.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useTranslate, type TranslationKey } from '@/languages';
import { createEvent } from '@/services/events';
import { useOpenDestination } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { LoaderWithModal } from '@/ui/kit/overlays/LoaderWithModal';
import { size } from '@/ui/theme';
import { awaitProducts } from './awaitProducts';
import { Card, HomeSkeletal } from './Card';
import { gateOf, tiles, type Tile } from './tiles';

interface TilesProps {
  /** Shows placeholders, as nothing is known yet. */
  isWaiting: boolean;
  /**
   * Called in place of navigating when a press leads to 'switchedOff'.
   */
  onSwitchedOff: () => void;
}

/** In ms. Most products open before this, without a spinner. */
const spinnerDelay = 200;

/** The products that the person may use, two to a row. */
export function Tiles({ isWaiting, onSwitchedOff }: TilesProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const openDestination = useOpenDestination();
  // `map` makes a new array each time, so without `shallowEqual` every change in the store would
  // render the grid again. The gates have the same order as `tiles` and are looked up by index.
  const gates = useAppSelector((state) => tiles.map((tile) => gateOf(state, tile)), shallowEqual);

  const [isOpening, setIsOpening] = useState(false);

  const open = async (tile: Tile) => {
    if (tile.event) createEvent(tile.event);
    // Cleared below once the destination is known, so a press that takes 50 ms never shows the
    // spinner.
    const spinner = setTimeout(() => setIsOpening(true), spinnerDelay);
    if (tile.mayBePartners) await awaitProducts();
    // Read from the store after the wait, so that products which have just arrived count. A state
    // taken at render would lack them.
    const destination = await tile.open(store.getState());
    clearTimeout(spinner);
    setIsOpening(false);
    // The person may have gone to another screen during the wait, and a late answer must not pull
    // them away from it.
    if (!navigation.isFocused()) return;
    if (destination === 'switchedOff') onSwitchedOff();
    else openDestination(destination);
  };

  if (isWaiting) return <View style={styles.grid}>{[1, 2, 3, 4].map((place) => <HomeSkeletal key={place} />)}</View>;
  return (
    <View style={styles.grid}>
      {tiles.map((tile, index) => {
        if (gates[index] === 'awaited') return <HomeSkeletal key={tile.title} />;
        return (
          gates[index] === 'open' && (
            <Card
              key={tile.title}
              {...tile}
              // `translate` gives a text that is no key back unchanged.
              title={translate(tile.title as TranslationKey)}
              onPress={() => void open(tile)}
            />
          )
        );
      })}
      <LoaderWithModal visible={isOpening} />
    </View>
  );
}

/**
 * `space-between` puts the two tiles of a row at its edges; a single tile in the last row stays at
 * the start.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: size[20] },
});
