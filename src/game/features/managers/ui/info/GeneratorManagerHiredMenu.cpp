// The rest of the game knows this menu by its opener.

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

/// Welcomes a new manager. If the vault empties itself from now on, a second page says so.
class GeneratorManagerHiredMenu : public MarketMenu {
public:
    static void Describe(Type<GeneratorManagerHiredMenu>& type);

    bool HideCameraOnShow() const override { return false; }

    void SetData(const std::string& managerId) {
        const Ref<IGeneratorManagerHiredMenuModel> model =
            _managersService->GetGeneratorManagerHireMenuModel(managerId);
        _icon->SetSprite(model->Icon());
        _nameLabel->SetText(model->Name());
        _descriptionLabel->SetText(model->Description());
        _automationManagerImage->SetSprite(model->Icon());
        _rideNameLabel->SetText(model->RideName());
        _rideIcon->SetSprite(model->RideIcon());
        needsToShowAutomation = model->NeedsToShowAutomation();
    }

private:
    void InitializeInternal() override {
        MarketMenu::InitializeInternal();
        _hiredPage->Initialize();
        _automationPage->Initialize();
    }

    void SubscribeToEventsInternal() override {
        MarketMenu::SubscribeToEventsInternal();
        Listen(_continueButton->onClick, {this, &GeneratorManagerHiredMenu::OnContinueButtonClicked});
    }

    void PreShow() override {
        MarketMenu::PreShow();
        _pageTurn.Kill();
        _hiredPage->ShowInstantly();
        _automationPage->HideInstantly();
    }

    void OnContinueButtonClicked() {
        if (!std::exchange(needsToShowAutomation, false)) {
            OnCloseButtonClicked();
            return;
        }
        _pageTurn = NewSequence().SetLink(*this).Append(_hiredPage->Hide()).Append(_automationPage->Show());
        _managersService->SendHiredManagerAutomatizationTutorialEvent();
    }

    Inject<IGeneratorManagersUIService> _managersService;
    Ref<GalvoraButton> _continueButton;
    Ref<UIVisibilityAnimationBase> _hiredPage;
    Ref<Image> _icon;
    Ref<Label> _nameLabel;
    Ref<Label> _descriptionLabel;
    Ref<UIVisibilityAnimationBase> _automationPage;
    Ref<Image> _automationManagerImage;
    Ref<Label> _rideNameLabel;
    Ref<Image> _rideIcon;

    Sequence _pageTurn;
    bool needsToShowAutomation = false;
};

DESCRIBE(GeneratorManagerHiredMenu) {
    INJECT(_managersService);
    FIELDS(_hiredPage, _icon, _nameLabel, _descriptionLabel, _automationPage, _automationManagerImage, _rideNameLabel,
           _rideIcon);
    PARTS(_continueButton);
}

Sequence GalvoraUISystem::ShowGeneratorManagerHireMenu(const std::string& managerId) {
    GeneratorManagerHiredMenu& menu = GetMenu<GeneratorManagerHiredMenu>();
    menu.SetData(managerId);
    return ShowMenu(menu);
}

} // namespace game
