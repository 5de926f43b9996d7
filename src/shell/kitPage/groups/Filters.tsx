import { useState } from 'react';
import { Button } from '@/ui/kit';
import { FilterSheet } from '@/ui/kit/filters/FilterSheet';
import { OptionList } from '@/ui/kit/filters/OptionList';
import { Sample } from '../Sample';

const sites = ['Head office', 'North gate', 'Warehouse 7'].map((name) => ({ name }));
const tabs = [{ key: 'SITE', label: 'Sites' }, { key: 'ROLE', label: 'Roles' }];

export function Filters() {
  const [isOpen, setIsOpen] = useState(false);
  const [tab, setTab] = useState('SITE');
  const [text, setText] = useState('');
  const [ticked, setTicked] = useState<string[]>([]);
  const close = () => setIsOpen(false);
  return (
    <Sample name="FilterSheet with an OptionList">
      <Button title="Open FilterSheet" onPress={() => setIsOpen(true)} />
      <FilterSheet
        isOpen={isOpen}
        height={0.7}
        heightWithKeyboard={0.52}
        tabs={tabs}
        openTab={tab}
        onPressTab={setTab}
        onClear={ticked.length > 0 ? () => setTicked([]) : undefined}
        canApply={ticked.length > 0}
        onApply={close}
        onClose={close}
      >
        <OptionList
          placeholder="Search site name"
          searchedText={text}
          onSearch={setText}
          options={sites.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()))}
          idOf={({ name }) => name}
          isTicked={({ name }) => ticked.includes(name)}
          onPress={({ name }) => setTicked(ticked.includes(name) ? ticked.filter((one) => one !== name) : [...ticked, name])}
        />
      </FilterSheet>
    </Sample>
  );
}
