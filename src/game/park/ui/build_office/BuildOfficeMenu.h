#pragma once

#include "game/ui/menus/MarketMenu.h"
#include "game/ui/submenus/SubMenusController.h"
#include "game/ui/widgets/tabs/TabButtonsGroup.h"

namespace game {

class AlertsBadgesControllerWidget;
class BackgroundParallax;
class IBuildOfficeMenuUIModel;
class IBuildOfficeMenuUIService;

/// Owns the standard page and then the legendary one.
class BuildOfficeSubmenusController : public SubMenusController {};

/// The menu in which rides are built and token rides are placed.
class BuildOfficeMenu : public MarketMenu, public ITabButtonEventsListener {
public:
    enum class eSubmenu { STANDARD, LEGENDARY };

    static void Describe(Type<BuildOfficeMenu>& type);

    void SetSubmenuOnShow(eSubmenu submenu) { _submenuOnShow = submenu; }
    const Ref<IBuildOfficeMenuUIModel>& Model() const { return _model; }
    void Refresh() override;

    /// Only while the legendary page is the current one.
    void PlayAssignedLegendaryRideFX(const std::string& slotId);

    void OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshBackground(eSubmenu submenu);
    void RefreshTabs();

    Inject<IBuildOfficeMenuUIService> _menuService;
    Ref<BuildOfficeSubmenusController> _submenusController;
    Ref<TabButtonsGroup> _tabButtonsGroup;
    Ref<AlertsBadgesControllerWidget> _alertsBadgesController;
    Ref<Node> _standardBackground;
    Ref<Node> _legendaryBackground;
    List<Ref<BackgroundParallax>> _backgroundPatterns;
    Ref<Node> _legendaryTabLockIcon;

    eSubmenu _submenuOnShow = eSubmenu::STANDARD;
    Ref<IBuildOfficeMenuUIModel> _model;
};

} // namespace game
