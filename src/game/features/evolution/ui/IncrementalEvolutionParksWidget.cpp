/*
 * Shows the head of an island's card in one of four states picked from the setup. The base state
 * draws the picture and the name, and the others add conditions, a price or a travel button.
 * Presses go out through buyParkCallback with the island's index, so the decision between paying
 * and travelling is left to the receiver.
 */
#include "game/features/evolution/ui/IncrementalEvolutionParksWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/evolution/ui/IncrementalEvolutionConditionWidget.h"
#include "game/features/evolution/ui/IncrementalEvolutionLevelsWidget.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

// REGISTER is used for the types here that declare no Describe of their own.
REGISTER(IncrementalEvolutionParksWidget);

DESCRIBE(IncrementalEvolutionParksWidget_BaseState) {
    INJECT(_assetProvider);
    FIELDS(_illustrationImage, _titleLabel);
}

REGISTER(IncrementalEvolutionParksWidget_CurrentState);

DESCRIBE(IncrementalEvolutionParksWidget_LockedState) {
    PARTS(_conditionsWidget);
}

DESCRIBE(IncrementalEvolutionParksWidget_NextState) {
    FIELDS(_buyButton, _evolutionFx);
}

DESCRIBE(IncrementalEvolutionParksWidget_ReachedState) {
    PARTS(_travelButton);
}

// Does nothing when the current state is not of the base type or none is set, as the cast then
// gives null.
void IncrementalEvolutionParksWidget::RefreshCurrencyButton() {
    if (const auto state = _currentState.As<IncrementalEvolutionParksWidget_BaseState>()) {
        state->RefreshCurrencyButton();
    }
}

void IncrementalEvolutionParksWidget::RefreshInternal() {
    SetState(_model.state);
}

void IncrementalEvolutionParksWidget_BaseState::Refresh() {
    _illustrationImage->SetSprite(
        _assetProvider->ProvideResourceByName(EvolutionUIService::PARK_ILLUSTRATION_PREFIX + _model.image));
    _titleLabel->SetText(_model.parkName);
}

void IncrementalEvolutionParksWidget_LockedState::Refresh() {
    IncrementalEvolutionParksWidget_BaseState::Refresh();
    // With levelsCount 5 the last evolution is 4, so at 3 an empty list is passed and at 4 the
    // conditions are. Passing the empty list, rather than skipping the call, replaces what was
    // shown before.
    const bool isNextStep = _model.currentEvolutionIndex >= _model.levelsCount - 1;
    _conditionsWidget->ShowConditions(isNextStep ? _model.conditions : List<MarketSystem::ConditionModel>());
}

void IncrementalEvolutionParksWidget_NextState::Refresh() {
    IncrementalEvolutionParksWidget_BaseState::Refresh();
    RefreshCurrencyButton();
}

void IncrementalEvolutionParksWidget_NextState::RefreshCurrencyButton() {
    ShowEvolutionPrice(*_buyButton, *_evolutionFx, _model.cost);
}

// The buy button is listed under FIELDS, not PARTS, so this state starts it here and ends it in
// DisposeInternal.
void IncrementalEvolutionParksWidget_NextState::InitializeInternal() {
    _buyButton->Initialize();
}

void IncrementalEvolutionParksWidget_NextState::DisposeInternal() {
    _buyButton->Dispose();
}

void IncrementalEvolutionParksWidget_NextState::SubscribeToEventsInternal() {
    // The model is read at the press, so a later setup takes effect without listening again.
    Listen(_buyButton->onClick, {this, [this] { _model.buyParkCallback(_model.parkIndex); }});
}

// Uses the same callback as a purchase. IncrementalEvolutionMenu::OnBuyPark recognises the reached
// island and travels without charging.
void IncrementalEvolutionParksWidget_ReachedState::SubscribeToEventsInternal() {
    Listen(_travelButton->onClick, {this, [this] { _model.buyParkCallback(_model.parkIndex); }});
}

} // namespace game
