import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwitchToggle } from '../choices/SwitchToggle';
import { IcoArrowRightSm, IcoGoogle, IcoReportCommon, IcoSetting } from '../icons';
import { BottomLayerHeader } from '../rows/BottomLayerHeader';
import { BottomLayerListItem } from '../rows/BottomLayerListItem';
import { BottomSheetListItem } from '../rows/BottomSheetListItem';
import { BottomSheetTitleGroup } from '../rows/BottomSheetTitleGroup';
import { BottomSheetUserListItem } from '../rows/BottomSheetUserListItem';
import { Line } from '../rows/Line';
import { ListColumnItem } from '../rows/ListColumnItem';
import { ListItem } from '../rows/ListItem';
import { ParticipantListItem } from '../rows/ParticipantListItem';
import { ParticipantListTitle } from '../rows/ParticipantListTitle';
import { Section } from './Section';

const press = () => undefined;

export function Rows() {
  const [isOn, setIsOn] = useState(false);
  const toggle = <SwitchToggle value={isOn} onChange={setIsOn} />;
  return (
    <Section title="Rows, headers and dividers">
      <View style={styles.list}>
        <ListItem text="Auto" selected label="1080p" onPress={press} />
        <ListItem text="720p" onPress={press} />
        <ListItem type="icon" text="Report" leftIcon={IcoReportCommon} onPress={press} />
        <ListItem
          type="icon"
          text="Language"
          leftIcon={IcoSetting}
          label="A value that takes more than one line"
          rightIcon={IcoArrowRightSm}
          onPress={press}
        />
        <ListItem type="icon" text="With a toggle" leftIcon={IcoSetting}>
          {toggle}
        </ListItem>
      </View>
      <View style={styles.list}>
        <ListColumnItem title="E-mail" result="ann@kivo.test" rightIcon={IcoArrowRightSm} onPress={press} />
        <ListColumnItem title="Linked account" result="Google" leftResultIcon={IcoGoogle} />
        <Line isMargin />
        <Line type="secondary" isMargin padding="0 16px" />
        <Line type="tertiary" isMargin />
        <ParticipantListTitle title="Managers" badgeType="manager" />
        <ParticipantListItem label="Ann" onPress={press} />
        <ParticipantListTitle title="Viewers" />
      </View>
      <View style={styles.list}>
        <BottomLayerHeader title="Chat settings" onBackClick={press} />
        <BottomLayerListItem
          label="Slow mode"
          icon={IcoSetting}
          showSubTitle
          subTitle="30 s"
          showArrowIcon
          onPress={press}
        />
        <BottomLayerListItem label="Disabled, with a toggle" disabled onPress={press}>
          {toggle}
        </BottomLayerListItem>
        <BottomSheetTitleGroup title="News feed" onClickFilterIcon={press} />
        <BottomSheetListItem label="English" showCheckIcon selected onPress={press} />
        <BottomSheetUserListItem label="ann" activeButtonText="Dismiss" onPressButtom={press} />
        <BottomSheetUserListItem label="word" isActive deactiveButtonText="Register" onPressButtom={press} />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ list: { width: 340 } });
