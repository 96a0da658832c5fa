/*
 * Declares the hub's menu and the controller of its pages. The menu listens to its own tab group
 * and ride widget, and passes what they report to the page controller or the service. Callers
 * choose the page to open with SetSubmenuOnShow before a showing, or with SelectSubmenu while the
 * hub is open.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/legendary_rides/ui/LegendaryRideEventWidget.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/submenus/SubMenusController.h"
#include "game/ui/widgets/tabs/TabButtonsGroup.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class AlertsBadgesControllerWidget;
class IQuestRotatingEventHubMenuUIModel;
class IQuestRotatingEventHubMenuUIService;
class QuestRotatingEventHubQuestsSubmenu;
class QuestWidget;
class UIVisibilityAnimationBase;

/// The hub's three pages.
class QuestRotatingEventHubSubmenusController : public SubMenusController {
public:
    /// Forgets the page without hiding it.
    void ResetCurrentSubMenu() { _currentSubMenu = nullptr; }
};

/// The home of a rotating event with quests: its prizes, its quests and its ranking.
class QuestRotatingEventHubMenu : public MarketMenu,
                                  public ITabButtonEventsListener,
                                  public ILegendaryRideEventWidgetEventsListener {
public:
    using eSubmenu = eRotatingEventHubSubMenu;

    static void Describe(Type<QuestRotatingEventHubMenu>& type);

    // Takes effect at the next PreShow; it does not change the page of a hub that is already open.
    void SetSubmenuOnShow(eSubmenu submenu) { _submenuOnShow = submenu; }
    void SelectSubmenu(eSubmenu submenu, bool instantly);
    // Goes by the page controller's index, not by the tab that is lit.
    bool IsShowing(eSubmenu submenu) const;

    void Refresh() override;
    // Updates the badges alone, without the cost of refreshing the page.
    void RefreshAlerts();

    /// Where points land.
    Node& TargetTokens() const { return QuestsSubmenu().ProgressBarWidget().TargetFX(); }

    /// Empty unless its row is in sight.
    Ref<QuestWidget> GetQuestWidget(const std::string& questId) const;

    // The previous tab is not used, as the page controller keeps track of its own current page.
    void OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) override;
    // The id is not used: the service finds the ride of the current event itself.
    void OnRideInfoButtonClicked(const std::string& rideId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    Sequence ShowInternal() override;
    void PreHide() override;
    void GainFocusInternal() override;
    void TickInternal(float deltaTime) override;

private:
    // Has to run before RefreshTimeLeft or RefreshRankTab, which read _model without a check.
    void SetData(const Ref<IQuestRotatingEventHubMenuUIModel>& model);
    void RefreshTimeLeft();
    void RefreshRankTab();
    QuestRotatingEventHubQuestsSubmenu& QuestsSubmenu() const;

    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Ref<LegendaryRideEventWidget> _legendaryRideEventWidget;
    Ref<QuestRotatingEventHubSubmenusController> _subMenusController;
    Ref<TabButtonsGroup> _tabButtonsGroup;
    Ref<AlertsBadgesControllerWidget> _alertsController;
    List<Ref<Image>> _rankTabImages; ///< On both faces of the tab.
    List<Ref<Label>> _rankTabLabels;
    Ref<Label> _timeLeftLabel;
    Ref<Label> _titleLabel;
    Ref<GalvoraButton> _infoButton;
    Ref<Image> _mainIllustrationImage;
    Ref<Image> _secondaryIllustrationImage;
    Ref<UIVisibilityAnimationBase> _firstTimeAnimation;
    eSubmenu _submenuOnShow = eSubmenu::PRIZES;
    // Still false all through the first showing, as it is set only when the menu starts to hide.
    // It lasts as long as this object does.
    bool _menuShownInThisSession = false;
    // Empty until the first PreShow, and replaced at each one after it.
    Ref<IQuestRotatingEventHubMenuUIModel> _model;
};

} // namespace game
