/*
 * Draws one step on an island's road of evolutions, in a look that depends on whether the step is
 * past, current, next, locked or in the future. The widget picks the state from its model, and the
 * state objects fill in their own parts after the base state has set the name, description and
 * icon. The next step also carries the buy button and an alert about unfinished constructions,
 * which is checked again on every tick.
 */
#include "game/features/evolution/ui/IncrementalEvolutionLevelsWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/evolution/ui/IncrementalEvolutionConditionWidget.h"
#include "game/park/model/IslandModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

// An upper limit on the decimals shown by ShowMultiplier.
constexpr int MultiplierDecimals = 3;

} // namespace

DESCRIBE(IncrementalEvolutionLevelsWidget) {
    FIELDS(_roadIcon);
}

DESCRIBE(IncrementalEvolutionLevelsWidget_BaseState) {
    INJECT(_uiSystem, _evolutionUIService);
    FIELDS(_islandIcon, _islandName, _newRideDescription);
}

REGISTER(IncrementalEvolutionLevelsWidget_PastState);
REGISTER(IncrementalEvolutionLevelsWidget_FutureState);

DESCRIBE(IncrementalEvolutionLevelsWidget_CurrentState) {
    FIELDS(_moneyEarnsRow, _earnsMultiplierLabel);
}

DESCRIBE(IncrementalEvolutionLevelsWidget_NextLockedState) {
    FIELDS(_moneyEarnsRow, _earnsMultiplierLabel);
    PARTS(_conditionsWidget);
}

DESCRIBE(IncrementalEvolutionLevelsWidget_NextState) {
    INJECT(_marketSystem);
    FIELDS(_buyButton, _evolutionFx, _moneyEarnsRow, _earnsMultiplierLabel);
    // May be absent from the layout, so RefreshConstructionAlert tests it before use.
    OPTIONAL_FIELDS(AlertNeedToFinishConstructions);
}

// Updates the price without a full refresh. The cast guards against a current state of another
// type, in which case nothing happens.
void IncrementalEvolutionLevelsWidget::RefreshCurrencyButton() {
    if (const auto state = _currentState.As<IncrementalEvolutionLevelsWidget_BaseState>()) {
        state->RefreshCurrencyButton();
    }
}

void IncrementalEvolutionLevelsWidget::RefreshInternal() {
    SetState(_model.state);
    // The road leads on to the following step, so the last one has none.
    _roadIcon->SetActive(!_model.isLast);
}

// Derived states call this first and then add their own parts, so an override that leaves out the
// call would lose the name, description and icon.
void IncrementalEvolutionLevelsWidget_BaseState::Refresh() {
    _islandName->SetText(_evolutionUIService->GetEvolutionName(_model.index));
    _newRideDescription->GetNode().SetActive(!_model.newGenerators.IsEmpty());
    _newRideDescription->SetText(_evolutionUIService->GetEvolutionDescription(_model.index));
    _islandIcon->SetSprite(_model.icon);
}

// A multiplier of 1 changes nothing for the player, so the row appears only above it: 1 hides the
// row, 2 shows it.
void IncrementalEvolutionLevelsWidget_BaseState::ShowMultiplier(Node& row, Label& label) const {
    row.SetActive(_model.multiplier > 1);
    label.SetText("x" + NumberUtils::ToReadableValueMaximumDecimals(_model.multiplier, MultiplierDecimals));
}

void IncrementalEvolutionLevelsWidget_CurrentState::Refresh() {
    IncrementalEvolutionLevelsWidget_BaseState::Refresh();
    // The label takes the colour of the money currently in use, which is asked for again on each
    // refresh.
    _earnsMultiplierLabel->SetColor(_uiSystem->GetCurrentMoneyColor());
    ShowMultiplier(*_moneyEarnsRow, *_earnsMultiplierLabel);
}

void IncrementalEvolutionLevelsWidget_NextLockedState::Refresh() {
    IncrementalEvolutionLevelsWidget_BaseState::Refresh();
    _conditionsWidget->ShowConditions(_model.conditions);
    _moneyEarnsRow->SetActive(_model.multiplier > 1);
    _earnsMultiplierLabel->SetText("x" + ToText(_model.multiplier));
}

void IncrementalEvolutionLevelsWidget_NextState::Refresh() {
    IncrementalEvolutionLevelsWidget_BaseState::Refresh();
    RefreshConstructionAlert();
    RefreshCurrencyButton();
    ShowMultiplier(*_moneyEarnsRow, *_earnsMultiplierLabel);
}

// Separate from Refresh so that the widget can update affordability alone, with the cost already
// in the model.
void IncrementalEvolutionLevelsWidget_NextState::RefreshCurrencyButton() {
    ShowEvolutionPrice(*_buyButton, *_evolutionFx, _model.cost);
}

// The state owns the button's life cycle: what is initialized here must be released in
// DisposeInternal.
void IncrementalEvolutionLevelsWidget_NextState::InitializeInternal() {
    _buyButton->Initialize();
}

void IncrementalEvolutionLevelsWidget_NextState::DisposeInternal() {
    _buyButton->Dispose();
}

void IncrementalEvolutionLevelsWidget_NextState::SubscribeToEventsInternal() {
    // Only reports which step was tapped; the purchase itself lies with the callback in the model.
    Listen(_buyButton->onClick, {this, [this] { _model.buyEvolutionCallback(_model.index); }});
}

// Constructions can start or end while the widget is on screen, so the alert is polled and does
// not wait for a refresh.
void IncrementalEvolutionLevelsWidget_NextState::TickInternal(float deltaTime) {
    RefreshConstructionAlert();
}

void IncrementalEvolutionLevelsWidget_NextState::RefreshConstructionAlert() {
    if (!AlertNeedToFinishConstructions) {
        return;
    }
    const auto isBeingBuilt = [this](const std::string& zone) {
        return _marketSystem->IsAnyConstructionInProgress(zone);
    };
    // The test flag comes first, so with it off the zones are not searched. One zone under
    // construction is enough to show the alert.
    AlertNeedToFinishConstructions->SetActive(TestABUtils::ConstructionTime() &&
                                              _marketSystem->CurrentIslandModel()->zones.Keys().Any(isBeingBuilt));
}

// The cost must be set before HasResources is asked, since the answer concerns that cost. Button
// and sparkles follow the same answer, so a step that cannot be paid for neither sparkles nor
// reacts to taps.
void ShowEvolutionPrice(BuyButtonMultipleCost& button, Node& sparkles, const List<Ref<IResourceUIModel>>& cost) {
    button.SetResources(cost);
    button.SetInteractable(button.HasResources());
    sparkles.SetActive(button.HasResources());
}

} // namespace game
