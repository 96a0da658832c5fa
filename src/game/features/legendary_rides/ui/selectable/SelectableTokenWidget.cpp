/*
 * Draws a choice between the tokens of several rides as a row of cards. A model joins a ride's
 * data with one reward record, and its state decides whether the card is drawn as NEW or UNLOCKED.
 * A click goes out to the listener with the token's id and does not highlight anything by itself.
 * The highlight changes when Select is called on the pool, which tells each card whether it is the
 * chosen one.
 */
#include "game/features/legendary_rides/ui/selectable/SelectableTokenWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/LegendaryRideProgressBarWidget.h"
#include "game/features/legendary_rides/ui/SelectableTokenColorUISettings.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/ui/animations/CinematicUIAnimation.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

using eTokenState = ISelectableTokenWidgetUIModel::eState;

RideSelectableTokenWidgetUIModel::RideSelectableTokenWidgetUIModel(std::string rideId,
                                                                   const Ref<RotatingEventRewardStaticModel>& reward)
    : SpecialRideUIModel(std::move(rideId)), _reward(reward) {}

// A reward carries two ids. internalId names the token, and serves to match cards and to look up
// colours, while id names the reward itself.
std::string RideSelectableTokenWidgetUIModel::TokenId() const {
    return _reward->internalId;
}

std::string RideSelectableTokenWidgetUIModel::RewardId() const {
    return _reward->id;
}

int RideSelectableTokenWidgetUIModel::SelectableTokensAmount() const {
    return _reward->amount;
}

Color RideSelectableTokenWidgetUIModel::LabelColor() const {
    // A token may have no colour settings, so the result is tested before it is read. The label is
    // white without settings, and also in the NEW state even if there are some.
    const auto colors = Assets::Settings<SelectableTokenColorUISettings>()->GetSelectableTokenColorSettings(TokenId());
    return colors && State() != eState::NEW ? colors->labelColor : Color::Rgb(0xFFFFFF);
}

Ref<IProgressBarLabelModel> RideSelectableTokenWidgetUIModel::ProgressBarModel() const {
    // Makes a new model on each call, so every Refresh of a card gives its bar a new one.
    return _diContainer->Create<LegendaryRideProgressBarWidgetModel>(TokenEntity());
}

class SelectableTokenBaseState
    : public ListenedStateWidget<ISelectableTokenWidgetUIModel, ISelectableTokenWidgetEventsListener> {
public:
    static void Describe(Type<SelectableTokenBaseState>& type) {
        FIELDS(_tokenNameLabel, _selectableTokensAmountLabel, _selectableTokenImage, _tokenIllustration);
        PARTS(_button, _progressBarWidget);
    }

    void Refresh() override {
        _tokenNameLabel->SetText(_model->RideName());
        _selectableTokensAmountLabel->SetText(NumberUtils::ToReadableValueDelta(_model->SelectableTokensAmount()));
        _selectableTokensAmountLabel->SetColor(_model->LabelColor());
        _selectableTokenImage->SetSprite(_model->TokenIcon());
        _tokenIllustration->SetSprite(_model->RideIcon());
        // The bar needs its new model before it is refreshed.
        _progressBarWidget->SetData(_model->ProgressBarModel());
        _progressBarWidget->Refresh();
    }

protected:
    void SubscribeToEventsInternal() override {
        // The model and the listener are read when the click comes, not when the handler is added,
        // so the id sent is that of the token the card then holds.
        Listen(_button->onClick, {this, [this] { _listener->OnSelectableTokenButtonClicked(_model->TokenId()); }});
    }

private:
    Ref<GalvoraButton> _button;
    Ref<Label> _tokenNameLabel;
    Ref<Label> _selectableTokensAmountLabel;
    Ref<Image> _selectableTokenImage;
    Ref<Image> _tokenIllustration;
    Ref<LegendaryRideProgressBarWidget> _progressBarWidget;
};

// Adds nothing to the base, so a NEW card shows no level.
class SelectableTokenNewState : public StateFor<SelectableTokenBaseState, eTokenState::NEW> {};

class SelectableTokenUnlockedState : public StateFor<SelectableTokenBaseState, eTokenState::UNLOCKED> {
public:
    static void Describe(Type<SelectableTokenUnlockedState>& type) { FIELDS(_levelLabel); }

    void Refresh() override {
        // The base fills what both states share. A ride still at level 0 is UNLOCKED once it has
        // tokens, so the label below can also show level 0.
        SelectableTokenBaseState::Refresh();
        _levelLabel->SetText(NumberUtils::ToReadableLevelShort(_model->Level()));
    }

private:
    Ref<Label> _levelLabel;
};

REGISTER(SelectableTokenBaseState);
REGISTER(SelectableTokenNewState);
REGISTER(SelectableTokenUnlockedState);

DESCRIBE(SelectableTokenWidget) {
    FIELDS(_visibilityAnimation, _selectAnimation, _unselectVeil);
}

void SelectableTokenWidget::InitializeInternal() {
    WidgetWithListenedStates::InitializeInternal();
    // Puts the card in its neutral look, with neither highlight nor veil. The flag has to be reset
    // along with the animation: if it stayed true, the first Select would return early and show no
    // highlight.
    _isSelected = false;
    _selectAnimation->HideInstantly();
    _unselectVeil->SetActive(false);
}

void SelectableTokenWidget::SetIsSelected(bool isSelected) {
    // Set before the early return on purpose. On a new card the flag is already false, so the
    // first Unselect plays no animation but must still bring up the veil.
    _unselectVeil->SetActive(!isSelected);
    // exchange stores the new value and gives back the old one. Of two Select calls in a row, the
    // first gets false and plays the animation, and the second gets true and stops here.
    if (std::exchange(_isSelected, isSelected) == isSelected) {
        return;
    }
    if (isSelected) {
        _selectAnimation->Show();
    } else {
        _selectAnimation->Hide();
    }
}

DESCRIBE(SelectableTokenWidgetPool) {
    FIELDS(_showFrecuencyVisibility);
}

void SelectableTokenWidgetPool::PlayShowAnimation() {
    const Sequence sequence = NewSequence();
    float start = 0;
    for (const Ref<SelectableTokenWidget>& card : Widgets()) {
        // Hides the card first, so that its animation starts from nothing. With a step of 0.08 the
        // first three cards start at 0, 0.08 and 0.16 seconds.
        card->VisibilityAnimation().HideInstantly();
        sequence.Insert(start, card->VisibilityAnimation().Show());
        start += _showFrecuencyVisibility;
    }
}

void SelectableTokenWidgetPool::Select(const std::string& tokenId) {
    // Goes on past the match, because the other cards need their veil and the card chosen before
    // must lose its highlight.
    for (const Ref<SelectableTokenWidget>& card : Widgets()) {
        if (card->Model()->TokenId() == tokenId) {
            _selectedWidget = card;
            card->Select();
        } else {
            card->Unselect();
        }
    }
}

} // namespace game
