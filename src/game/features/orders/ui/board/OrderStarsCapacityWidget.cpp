/*
 * Shows how full the star vault is, its level and the price of the next one. The model passes each
 * question to the order system, and the widget chooses between the accepting and the full state
 * from the answer. Both states share one base, which draws the contents and sends clicks on the
 * buy button to the listener. Between full refreshes the tick renews just the progress bar.
 */
#include "game/features/orders/ui/board/OrderStarsCapacityWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/ui/OrderStarsCapacityProgressBarWidget.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GemOffer.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

REGISTER(OrderStarsCapacityAcceptingState);
REGISTER(OrderStarsCapacityFullState);
REGISTER(OrderStarsCapacityStateAnimationData);

DESCRIBE(OrderStarsCapacityWidgetUIModel) {
    INJECT(_container, _orderSystem, _resourcesUIService);
}

OrderStarsCapacityWidgetUIModel::eState OrderStarsCapacityWidgetUIModel::State() const {
    return _orderSystem->IsVaultFull() ? eState::FULL : eState::ACCEPTING;
}

// Makes a new model on each call, so the bar is given one when the data is set and then only
// refreshed.
Ref<IProgressBarLabelModel> OrderStarsCapacityWidgetUIModel::ProgressBarModel() const {
    return _container->Create<OrderStarsCapacityProgressBarUIModel>();
}

int OrderStarsCapacityWidgetUIModel::Level() const {
    return _orderSystem->GetStarCapacityLevel();
}

// The gain and not the new total: from 100 now to 150 at the next level it is 50.
int OrderStarsCapacityWidgetUIModel::ExtraCapacityOnLevelUp() const {
    return _orderSystem->GetNextExpandCapacity() - _orderSystem->GetStarCapacity();
}

bool OrderStarsCapacityWidgetUIModel::HasMaxCapacity() const {
    return _orderSystem->IsCapacityAtMaxLevel();
}

Ref<IResourceUIModel> OrderStarsCapacityWidgetUIModel::CostBuyCapacity() const {
    // The order system names the currency of the price, so it is not tied to gems here.
    const eResource resource = ResourceUtils::ToResource(_orderSystem->GetExpandStarCapacityResource());
    return _resourcesUIService->GetResourceUIModel(resource, _orderSystem->GetExpandStarCapacityCost());
}

DESCRIBE(OrderStarsCapacityBaseState) {
    INJECT(_uiSystem);
    PARTS(_progressBarWidget, _buyCapacityButton);
    FIELDS(_levelLabel, _capacityLabel, _capacityMaxedTab);
}

void OrderStarsCapacityBaseState::SubscribeToEventsInternal() {
    Listen(_buyCapacityButton->onClick, {this, [this] { _listener->OnBuyCapacityButtonClicked(); }});
    OfferGemsWhenShort(*_buyCapacityButton, *_uiSystem);
}

// Must come before the first Refresh or tick, since both redraw the bar from this model.
void OrderStarsCapacityBaseState::SetDataInternal(const Ref<IOrderStarsCapacityWidgetUIModel>& model) {
    _progressBarWidget->SetData(model->ProgressBarModel());
}

/// A visitor's star counts a second after it was added, and nothing announces that.
void OrderStarsCapacityBaseState::TickInternal(float deltaTime) {
    _progressBarWidget->Refresh();
}

void OrderStarsCapacityBaseState::Refresh() {
    _progressBarWidget->Refresh();
    // Set from the model's state and not from which face is showing, so the shared base needs no
    // knowledge of its subclass.
    _progressBarWidget->SetAsFull(_model->State() == IOrderStarsCapacityWidgetUIModel::eState::FULL);
    _levelLabel->SetText(NumberUtils::ToReadableLevelShort(_model->Level()));

    const std::string extra = NumberUtils::ToReadableValueDelta(_model->ExtraCapacityOnLevelUp());
    _capacityLabel->SetText(Localization::GetFormatted("UI_STARS_CAPACITY_FORMAT", extra));
    _buyCapacityButton->SetCost(_model->CostBuyCapacity());
    // The button and the maxed tab take opposite answers to the same question, so exactly one of
    // them is active. The price is still set at the maximum, although the button is then hidden.
    _buyCapacityButton->GetNode().SetActive(!_model->HasMaxCapacity());
    _capacityMaxedTab->SetActive(_model->HasMaxCapacity());
}

DESCRIBE(OrderStarsCapacityWidget) {
    FIELDS(_stateAnimationData);
}

void OrderStarsCapacityWidget::SetListenerInternal(const Ref<IOrderStarsCapacityWidgetEventsListener>& listener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        // The cast is used unchecked, so the states of this widget must derive from
        // OrderStarsCapacityBaseState.
        state.Cast<OrderStarsCapacityBaseState>()->SetListener(listener);
    }
}

// Plays the change from the previous state to the current one. The current state is dereferenced,
// so it must have been set before this runs.
void OrderStarsCapacityWidget::OnStateChanged() {
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

} // namespace game
