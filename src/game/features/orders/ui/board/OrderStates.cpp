/*
 * Draws an order's card in its states: available, working, completed or hidden. The base state
 * fills in the rewards and the character, and the available and working states call it before
 * adding their own parts. Each visible state has one button, whose click goes to the listener with
 * the order's id. The working state also keeps its progress bar and the price of finishing early
 * in step.
 */
#include "game/features/orders/ui/board/OrderStates.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/orders/ui/OrderWorkingProgressBarUIModel.h"
#include "game/features/orders/ui/board/OrderRewardWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GemOffer.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

namespace {

// More rewards than this need scrolling.
constexpr int RewardsThatFit = 2;

} // namespace

REGISTER(OrderHiddenState);

DESCRIBE(OrderBaseState) {
    PARTS(_orderRewardWidgetPool);
    FIELDS(_rewardsScrollRect, _characterBackground, _characterImage);
}

void OrderBaseState::Refresh() {
    _orderRewardWidgetPool->ShowWidgets(_model->Rewards());
    // Counted after ShowWidgets, which has to fill the pool first. Two rewards leave scrolling
    // off, and three turn it on.
    _rewardsScrollRect->SetComponentEnabled(_orderRewardWidgetPool->Widgets().Count() > RewardsThatFit);
    _characterBackground->SetSprite(_model->CharacterBackground());
    _characterImage->SetSprite(_model->CharacterIcon());
}

DESCRIBE(OrderAvailableState) {
    PARTS(_takeOrderButton);
    FIELDS(_orderTimeLabel, _dialogLabel);
}

void OrderAvailableState::SubscribeToEventsInternal() {
    // The order id is read at the click and not when subscribing, so it is that of the order then
    // shown.
    Listen(_takeOrderButton->onClick, {this, [this] { _listener->OnTakeOrderButtonClicked(_model->OrderId()); }});
}

void OrderAvailableState::Refresh() {
    OrderBaseState::Refresh();
    // Makes the node's name unique to the order: the id A1 gives A1_TakeOrderButton.
    _takeOrderButton->GetNode().SetName(_model->OrderId() + "_TakeOrderButton");
    _takeOrderButton->SetCost(_model->StarsCost());
    // The button is asked about its own cost, so SetCost has to come first. Without enough stars
    // it cannot be pressed, whereas the working state's button is tied to an offer of gems.
    _takeOrderButton->SetInteractable(_takeOrderButton->HasResources());
    _orderTimeLabel->SetText(ToOrderTime(_model->OrderTotalTime()));
    _dialogLabel->SetText(_model->DialogText());
    _dialogLabel->SetColor(_model->DialogColor());
}

DESCRIBE(OrderWorkingState) {
    INJECT(_uiSystem);
    PARTS(_progresBarWidget, _progressPattern, _completeBuyButton);
    FIELDS(_speedBooster, _speedBoosterLabel);
}

void OrderWorkingState::SubscribeToEventsInternal() {
    Listen(_completeBuyButton->onClick, {this, [this] { _listener->OnCompleteOrderButtonClicked(_model->OrderId()); }});
    OfferGemsWhenShort(*_completeBuyButton, *_uiSystem);
}

void OrderWorkingState::SetDataInternal(const Ref<IOrderWidgetUIModel>& model) {
    // The bar gets its model here, before any refresh draws from it.
    _progresBarWidget->SetData(model->WorkingProgressBarModel());
}

void OrderWorkingState::Refresh() {
    OrderBaseState::Refresh();
    _speedBooster->SetActive(_model->HasSpeedBoosterActive());
    // Written even with no booster active; the label's parent decides whether it is seen.
    _speedBoosterLabel->SetText("x" + NumberUtils::ToReadableValue(_model->SpeedBoosterMultiplier()));
    _completeBuyButton->GetNode().SetName(_model->OrderId() + "_CompleteBuyButton");
    RefreshTimeLeft();
}

// Renews the bar and the price together, without rebuilding the rewards or the character's
// pictures.
void OrderWorkingState::RefreshTimeLeft() {
    _progresBarWidget->Refresh();
    _completeBuyButton->SetCost(_model->CostCompleteOrder());
}

DESCRIBE(OrderCompletedState) {
    PARTS(_claimButton, _barPattern);
}

void OrderCompletedState::SubscribeToEventsInternal() {
    Listen(_claimButton->onClick, {this, [this] { _listener->OnClaimOrderButtonClicked(_model->OrderId()); }});
}

// The name depends on the order alone, so it is set once with the data, and from the argument
// instead of _model.
void OrderCompletedState::SetDataInternal(const Ref<IOrderWidgetUIModel>& model) {
    _claimButton->GetNode().SetName(model->OrderId() + "_ClaimButton");
}

} // namespace game
