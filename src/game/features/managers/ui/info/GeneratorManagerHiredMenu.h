#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IGeneratorManagersUIService;
class UIVisibilityAnimationBase;

/// Welcomes a new manager. If the vault empties itself from now on, a second page says so.
class GeneratorManagerHiredMenu : public MarketMenu {
public:
    static void Describe(Type<GeneratorManagerHiredMenu>& type);

    bool HideCameraOnShow() const override { return false; }

    void SetData(const std::string& managerId);

private:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnContinueButtonClicked();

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

} // namespace game
