import { StyleSheet, View } from 'react-native'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { ZelButton, type ButtonType } from './ZelButton'

const TYPES: ButtonType[] = ['primary', 'danger', 'fill', 'border', 'clear', 'blue', 'brown']
const press = logged('onPress')

export const Gallery = () => (
  <>
    {TYPES.map(type => (
      <Look key={type} name={`${type}: enabled, disabled, loading`}>
        <View style={styles.row}>
          <ZelButton type={type} widthSize="full" text="Confirm" onPress={press} />
          <ZelButton type={type} widthSize="full" text="Confirm" onPress={press} disabled />
          <ZelButton type={type} widthSize="full" text="Confirm" onPress={press} isLoading />
        </View>
      </Look>
    ))}
    <Look name="disabled while loading">
      <ZelButton type="primary" text="Save" onPress={press} disabled isLoading />
    </Look>
    <Look name="small, middle, large">
      <View style={styles.row}>
        <ZelButton type="primary" heightSize="small" text="Follow" onPress={press} />
        <ZelButton type="primary" heightSize="middle" text="Follow" onPress={press} />
        <ZelButton type="primary" text="Follow" onPress={press} />
      </View>
    </Look>
    <Look name="content: at least 80 wide">
      <ZelButton type="fill" heightSize="small" widthSize="content" text="A" onPress={press} />
    </Look>
    <Look name="icons, content, loading with icons">
      <View style={styles.row}>
        <ZelButton
          type="border"
          widthSize="full"
          text="Share"
          leftIcon={<Icon name="share-network" size={16} />}
          onPress={press}
        />
        <ZelButton
          type="fill"
          widthSize="full"
          text="More"
          rightIcon={<Icon name="caret-right" size={16} />}
          onPress={press}
        />
        <ZelButton
          type="fill"
          widthSize="full"
          text="More"
          rightIcon={<Icon name="caret-right" size={16} />}
          onPress={press}
          isLoading
        />
      </View>
    </Look>
    <Look name="a long label shrinks, then takes two lines">
      <View style={styles.row}>
        <ZelButton type="border" widthSize="full" text="뒤로" onPress={press} />
        <ZelButton
          type="primary"
          widthSize="full"
          text="약관에 동의하고 카피 트레이딩 시작하기"
          onPress={press}
        />
      </View>
      <View style={styles.row}>
        {['Not now', 'Connect', 'Agree and start copying'].map(text => (
          <ZelButton key={text} type="primary" widthSize="full" text={text} onPress={press} />
        ))}
      </View>
    </Look>
    <Look name="tag markup, two lines">
      <ZelButton
        type="fill"
        textType="tag"
        numberOfLines={2}
        text={'Copy <tag bold=true>Alexandra</tag>\nwith $100'}
        onPress={press}
      />
    </Look>
  </>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } })
