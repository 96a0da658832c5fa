#pragma once

#include "game/features/managers/ui/list/GeneratorManagersMenuUIService.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

class EventAlertPopup;
class GalvoraButton;

/// The manager who works for the whole park, and the way to the season pass that has his cards.
class LegendaryManagerSubMenu : public SubMenuView<ILegendaryManagerSubMenuUIModel> {
public:
    static void Describe(Type<LegendaryManagerSubMenu>& type);

private:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<ILegendaryManagerSubMenuUIModel>& model) override;
    void RefreshInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;

    Inject<IGeneratorManagersMenuUIService> _menuService;
    Ref<GeneratorManagerCardWidget> _cardWidget;
    Ref<Node> _seasonPassInactive;
    Ref<Node> _seasonPassActive;
    Ref<GalvoraButton> _goToSeasonPassButton;
    Ref<EventAlertPopup> _eventAlertPopup;
};

} // namespace game
