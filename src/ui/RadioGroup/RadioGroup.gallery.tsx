/*
 * Shows groups of radio buttons in four states: with a first choice, without one, while loading,
 * and with a look of its own. All of them report to the same logger, and no state is kept here, so
 * what a press changes on screen is up to the group itself.
 */
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { RadioButtonItem, RadioGroup } from './RadioGroup'

const press = logged('handleRadioButtonsOnPress')

/**
 * The ids are strings in some groups and numbers in others. In the language group the default of 0
 * matches neither 1 nor 2, which is what leaves it without a choice; an option with id 0 would
 * break that example. The loading group is given `selectedOptionId` instead of a default.
 */
export const Gallery = () => (
  <>
    <Look name="one is chosen at first">
      <RadioGroup
        aria-label="Messages"
        defaultOptionId="followed"
        handleRadioButtonsOnPress={press}
      >
        <RadioButtonItem id="all" text="Everyone" />
        <RadioButtonItem id="followed" text="People that I follow" />
        <RadioButtonItem id="none" text="받지 않음" />
      </RadioGroup>
    </Look>
    <Look name="none is chosen until the first press">
      <RadioGroup aria-label="Language" handleRadioButtonsOnPress={press} defaultOptionId={0}>
        <RadioButtonItem id={1} text="English" />
        <RadioButtonItem id={2} text="한국어" />
      </RadioGroup>
    </Look>
    <Look name="the choice is being saved">
      <RadioGroup
        aria-label="Likes"
        selectedOptionId="on"
        isLoading
        handleRadioButtonsOnPress={press}
      >
        <RadioButtonItem id="off" text="Off" />
        <RadioButtonItem id="on" text="On" />
      </RadioGroup>
    </Look>
    <Look name="own look">
      <RadioGroup
        aria-label="Size"
        defaultOptionId={1}
        handleRadioButtonsOnPress={press}
        radioButtonContainerStyle={{ flexDirection: 'row-reverse', justifyContent: 'flex-end' }}
        radioButtonTextStyle={{ fontSize: 13, alignSelf: 'center' }}
        radioButtonSize={16}
        radioButtonBorderSize={1}
      >
        <RadioButtonItem id={1} text="Small" />
        <RadioButtonItem id={2} text="Large" />
      </RadioGroup>
    </Look>
  </>
)
