/*
 * Runs the greeting for a new island: it takes a fresh model at each opening, spawns a picture for
 * each ride and steps an animator through the pages. PreShow prepares the content, PostShow sets
 * off the first step, and the continue buttons fire the same trigger for the later ones. The
 * initial money is claimed as the menu hides.
 */
#include "game/features/evolution/ui/NewIslandMenu.h"

#include "engine/animation/Animator.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/evolution/ui/NewIslandMenuUIService.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(NewRideWidget) {
    FIELDS(_rideDiorama);
}

REGISTER(NewRideWidgetPool);

DESCRIBE(NewIslandMenu) {
    INJECT(_uiService);
    FIELDS(_claimMoneySource, _lines, _islandIcons, _islandIconBackground, _islandDiorama, _islandNameLabels,
           _evolutionNameLabels, _animator, _continueTrigger, _rayFxParent);
    PARTS(_continueAnimatorButtons);
    PARTS(_newRideWidgetPool);
}

void NewRideWidget::RefreshInternal() {
    _rideDiorama->SetSprite(_model->RideDiorama());
}

void NewIslandMenu::SetPostHideCallback(const Action<>& callback) {
    SetData(callback);
}

// Reads Model throughout, so PreShow must have set it first.
void NewIslandMenu::Refresh() {
    _newRideWidgetPool->RefreshWidgets();
    for (int line = 0; line < _lines.Count(); ++line) {
        _lines[line]->SetColor(Model->GetLineColor(line));
    }
    SetAll(_islandIcons, Model->IslandIcon());
    _islandIconBackground->SetColor(Model->IslandIconBackgroundColor());
    _islandDiorama->SetSprite(Model->IslandDiorama());
    SetAll(_islandNameLabels, Model->IslandName());
    SetAll(_evolutionNameLabels, Model->EvolutionName());
    // The previous effect is destroyed before a new one is made, so repeated refreshes do not pile
    // up copies. An island without an effect leaves the field null.
    if (_currentFX) {
        Destroy(*_currentFX);
    }
    _currentFX = Model->RayFx() ? Instantiate(*Model->RayFx(), _rayFxParent) : nullptr;
}

void NewIslandMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    for (const Ref<GalvoraButton>& button : _continueAnimatorButtons) {
        Listen(button->onClick, {this, &NewIslandMenu::Continue});
    }
}

void NewIslandMenu::PreShow() {
    // Clears a trigger left over from an earlier showing, which could otherwise turn a page too
    // soon.
    _animator->ResetTrigger(_continueTrigger);
    Model = _uiService->GetMenuUIModel();
    // Old ride widgets go before new ones are spawned, or rides from the last showing would stay
    // beside them.
    _newRideWidgetPool->DespawnWidgets();
    _newRideWidgetPool->SpawnWidgets(Model->NewRideWigetModels());
    Refresh();
}

void NewIslandMenu::PostShow() {
    Continue();
    MarketMenu::PostShow();
}

void NewIslandMenu::PreHide() {
    _uiService->ClaimInitialMoney(_claimMoneySource);
}

void NewIslandMenu::Continue() {
    _animator->SetTrigger(_continueTrigger);
}

} // namespace game
