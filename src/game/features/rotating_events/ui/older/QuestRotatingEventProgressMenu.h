#pragma once

#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/widgets/tabs/TabButtonsGroup.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IQuestRelatedRotatingEventUIService;
class RotatingEventsService;
class SpecialRideTokensBarWidget;
class SubMenu;
class TutorialSystem;

/// The older home of an event: its ride, its pass, and a page each of rewards and tasks.
class QuestRotatingEventProgressMenu : public MarketMenu, public ITabButtonEventsListener {
public:
    static void Describe(Type<QuestRotatingEventProgressMenu>& type);

    void SetSubMenu(eSubmenuType type) { _selectedSubmenuType = type; }
    void Refresh() override;
    void RefreshRideBanner();

    void OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PreHide() override;
    void TickInternal(float deltaTime) override;

private:
    SubMenu& SelectedSubmenu() const;
    void ShowSelectedSubmenu();

    Inject<Container> _diContainer;
    Inject<IQuestRelatedRotatingEventUIService> _uiService;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<Image> _headerImage;
    Ref<Label> _timeLeftLabel;
    Ref<TabButtonsGroup> _tabButtons;
    Ref<Image> _rideImage;
    Ref<Label> _rideNameLabel;
    Ref<SpecialRideTokensBarWidget> _progressBarWidget;
    Ref<GalvoraButton> _rideInfoButton;
    Ref<GalvoraButton> _vipButton;
    Ref<SubMenu> _rewardsSubmenu;
    Ref<SubMenu> _tasksSubmenu;
    eSubmenuType _selectedSubmenuType = eSubmenuType::REWARDS;
};

} // namespace game
