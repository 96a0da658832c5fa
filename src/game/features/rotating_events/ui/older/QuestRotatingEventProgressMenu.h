/*
 * Declares the menu that brings together a ride banner, a pass widget, a group of tabs and two
 * submenus, and hears the clicks of all of them through the listener interfaces it implements. Its
 * contents come from the model handed to SetData, and the injected service can make one. The
 * chosen page is held twice, as an eSubmenuType and as the SubMenu itself, so the two fields have
 * to change together.
 */
#pragma once

#include "game/features/rotating_events/ui/older/QuestRotatingEventVipWidget.h"
#include "game/features/rotating_events/ui/older/RideBannerInfoWidget.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/widgets/tabs/TabButtonsGroup.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IQuestRotatingEventProgressMenuModel;
class IQuestRotatingEventProgressMenuService;
class SubMenu;
class TutorialSystem;

/// The older home of an event: its ride, its pass, and a page each of rewards and tasks.
class QuestRotatingEventProgressMenu : public MarketMenu,
                                       public ITabButtonEventsListener,
                                       public IRideBannerInfoWidgetEventsListener,
                                       public IQuestRotatingEventVipWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventProgressMenu>& type);

    /// The page for the next show. Without this it opens on the last one.
    void SetSubMenu(eSubmenuType type);
    void SetData(const Ref<IQuestRotatingEventProgressMenuModel>& model);

    void Refresh() override;
    void RefreshRideBanner();
    void RefreshCurrentSubMenu();

    // prevTabIndex may be empty, so it has to be tested before it is read.
    void OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) override;
    // rideId is the RewardRideId of the banner's model, read at the moment of the click.
    void OnRideInfoButtonClicked(const std::string& rideId) override;
    void OnVipButtonClicked() override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void PreShow() override;
    void PreHide() override;
    void TickInternal(float deltaTime) override;

private:
    void ShowSelectedSubmenu();

    Inject<IQuestRotatingEventProgressMenuService> _menuService;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<Label> _titleLabel;
    Ref<Image> _headerImage;
    Ref<Label> _timeLeftLabel;
    Ref<TabButtonsGroup> _tabButtons;
    Ref<RideBannerInfoWidget> _rideBannerInfoWidget;
    Ref<QuestRotatingEventVipWidget> _vipWidget;
    Ref<Node> _vipShadow;
    Ref<SubMenu> _rewardsSubmenu;
    Ref<SubMenu> _tasksSubmenu;
    // Starts at REWARDS, so there is a valid page even when none has been chosen.
    eSubmenuType _selectedSubmenuType = eSubmenuType::REWARDS;
    Ref<SubMenu> _selectedSubmenu;
    Ref<IQuestRotatingEventProgressMenuModel> _model;
};

} // namespace game
