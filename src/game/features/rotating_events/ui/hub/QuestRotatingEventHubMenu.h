#pragma once

#include "game/features/legendary_rides/ui/LegendaryRideEventWidget.h"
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
class IQuestRotatingEventHubMenuUIService;
class QuestRotatingEventHubQuestsSubmenu;
class QuestWidget;

class IQuestRotatingEventHubMenuUIModel : public virtual Object {
public:
    virtual Ref<ILegendaryRideEventWidgetUIModel> LegendaryRideModel() const = 0;

    /// Those of the prizes, the quests and the ranking.
    virtual List<Ref<ISubMenuUIModel>> SubmenuModels() const = 0;
    virtual int TimeLeft() const = 0;
    virtual std::string Title() const = 0;
    virtual std::string RankTabTitle() const = 0;
    virtual Ref<Sprite> RankTabIcon() const = 0;
    virtual Ref<Sprite> MainIllustration() const = 0;
    virtual Ref<Sprite> SecondaryIllustration() const = 0;
};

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

    void SetSubmenuOnShow(eSubmenu submenu) { _submenuOnShow = submenu; }
    void SelectSubmenu(eSubmenu submenu, bool instantly);
    void Refresh() override;
    void RefreshAlerts();

    /// Where points land.
    Node& TargetTokens() const;

    /// Empty unless its row is in sight.
    Ref<QuestWidget> GetQuestWidget(const std::string& questId) const;

    void OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) override;
    void OnRideInfoButtonClicked(const std::string& rideId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PreHide() override;
    void GainFocusInternal() override;
    void TickInternal(float deltaTime) override;

private:
    QuestRotatingEventHubQuestsSubmenu& QuestsSubmenu() const;
    void RefreshTabs();

    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Ref<LegendaryRideEventWidget> _legendaryRideEventWidget;
    Ref<QuestRotatingEventHubSubmenusController> _subMenusController;
    Ref<TabButtonsGroup> _tabButtonsGroup;
    Ref<AlertsBadgesControllerWidget> _alertsController;
    Ref<Image> _rankTabImage;
    Ref<Label> _rankTabLabel;
    Ref<Label> _timeLeftLabel;
    Ref<Label> _titleLabel;
    Ref<GalvoraButton> _infoButton;
    Ref<Image> _mainIllustrationImage;
    Ref<Image> _secondaryIllustrationImage;
    eSubmenu _submenuOnShow = eSubmenu::PRIZES;
    Ref<IQuestRotatingEventHubMenuUIModel> _model;
};

} // namespace game
