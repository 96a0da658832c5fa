/*
 * Draws a rarity as a card in its own colours and plays its change between chosen and not chosen.
 * A click only reports the rarity to the listener; the card does not select itself, but waits for
 * a call to do so. The pool can look a card up by its rarity.
 */
#include "game/features/managers/ui/list/RarityCardWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(RarityCardStateAnimationData) {
    FIELDS(selectAnimatorState, unselectAnimatorSate);
}

DESCRIBE(RarityCardWidget) {
    FIELDS(_rarityNameLabel, _stateAnimationData, background, backgroundRarity, backgroundUnknown);
    PARTS(_button);
}

void RarityCardWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _listener->OnRarityCardButtonClicked(_model->Rarity()); }});
}

void RarityCardWidget::RefreshInternal() {
    _rarityNameLabel->SetText(_model->RarityName());
    background->SetColor(_model->Color1());
    backgroundRarity->SetColor(_model->Color1());
    backgroundUnknown->SetColor(_model->Color2());
}

void RarityCardWidget::SetIsSelected(bool isSelected, bool instantly) {
    // The state is optional, and an empty one equals neither true nor false. So the first call
    // goes through even for false, while a second false in a row returns here without replaying
    // the animation.
    if (std::exchange(_isSelected, isSelected) == isSelected) {
        return;
    }
    RarityCardStateAnimationData& animations = *_stateAnimationData;
    if (instantly) {
        // An instant change plays the entry for the enum state; otherwise the animator state named
        // in the data is played.
        animations.Play(isSelected ? eRarityCardState::SELECTED : eRarityCardState::UNSELECTED);
    } else {
        animations.Play(isSelected ? animations.selectAnimatorState : animations.unselectAnimatorSate);
    }
    _button->SetInteractable(!isSelected);
}

REGISTER(RarityCardWidgetsPool);

Ref<RarityCardWidget> RarityCardWidgetsPool::Find(eGeneratorManagerRarity rarity) const {
    // The result is empty when no card has this rarity, so callers must check it.
    return Widgets().FindOrDefault([rarity](const auto& card) { return card->Model()->Rarity() == rarity; });
}

} // namespace game
