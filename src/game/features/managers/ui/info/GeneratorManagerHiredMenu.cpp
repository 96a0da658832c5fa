/*
 * Runs a menu that welcomes a manager on one page and may turn to a second. SetData fills both
 * pages at once and stores whether the second is needed. PreShow then puts up the first page, and
 * the continue button either turns the page or closes the menu.
 */
#include "game/features/managers/ui/info/GeneratorManagerHiredMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(GeneratorManagerHiredMenu) {
    INJECT(_managersService);
    FIELDS(_hiredPage, _icon, _nameLabel, _descriptionLabel, _automationPage, _automationManagerImage, _rideNameLabel,
           _rideIcon);
    PARTS(_continueButton);
}

void GeneratorManagerHiredMenu::SetData(const std::string& managerId) {
    const Ref<IGeneratorManagerHiredMenuModel> model = _managersService->GetGeneratorManagerHireMenuModel(managerId);
    _icon->SetSprite(model->Icon());
    _nameLabel->SetText(model->Name());
    _descriptionLabel->SetText(model->Description());
    // Both pages show the same manager, so they share one icon.
    _automationManagerImage->SetSprite(model->Icon());
    _rideNameLabel->SetText(model->RideName());
    _rideIcon->SetSprite(model->RideIcon());
    needsToShowAutomation = model->NeedsToShowAutomation();
}

void GeneratorManagerHiredMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _hiredPage->Initialize();
    _automationPage->Initialize();
}

void GeneratorManagerHiredMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_continueButton->onClick, {this, &GeneratorManagerHiredMenu::OnContinueButtonClicked});
}

void GeneratorManagerHiredMenu::PreShow() {
    MarketMenu::PreShow();
    // A page turn left running from an earlier showing would go on hiding the first page after it
    // has been put up here.
    _pageTurn.Kill();
    _hiredPage->ShowInstantly();
    _automationPage->HideInstantly();
}

void GeneratorManagerHiredMenu::OnContinueButtonClicked() {
    // The flag is cleared as it is read. If it was true, the first click turns the page and the
    // second closes the menu; if it was false, the first click closes it.
    if (!std::exchange(needsToShowAutomation, false)) {
        OnCloseButtonClicked();
        return;
    }
    // The steps are appended, so the second page appears only after the first has gone.
    _pageTurn = NewSequence().SetLink(*this).Append(_hiredPage->Hide()).Append(_automationPage->Show());
    _managersService->SendHiredManagerAutomatizationTutorialEvent();
}

Sequence GalvoraUISystem::ShowGeneratorManagerHireMenu(const std::string& managerId) {
    GeneratorManagerHiredMenu& menu = GetMenu<GeneratorManagerHiredMenu>();
    menu.SetData(managerId);
    return ShowMenu(menu);
}

} // namespace game
