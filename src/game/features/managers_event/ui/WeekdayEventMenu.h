#pragma once

#include "game/features/managers_event/ui/WeekdayEventMilestoneWidget.h"
#include "game/features/managers_event/ui/WeekdayEventVipWidget.h"
#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"
#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
class RectTransform;
class ScrollRect;
} // namespace engine

namespace game {

class GalvoraButton;
class IWeekdayEventMenuModel;
class IWeekdayEventMenuService;
class ParallaxEffect;
class TutorialSystem;
class WeekdayEventMilestoneProgressBarWidget;

/// The managers event's screen: a row of a free and a premium reward for each goal, with the perks on the bar between
/// them. It explains itself the first time that it opens.
class WeekdayEventMenu : public MarketMenu,
                         public IQuestRotatingRewardWidgetEventsListener,
                         public IWeekdayEventVipWidgetEventsListener,
                         public IWeekdayEventMilestoneWidgetEventsListener {
public:
    static void Describe(Type<WeekdayEventMenu>& type);

    void ShowMenu();
    /// Redraws at once. Without a model, the menu stays empty.
    void SetData(const Ref<IWeekdayEventMenuModel>& model);
    void Refresh() override;

    void OnQuestRotatingRewardButtonClicked(const std::string& rewardId) override;
    void OnVipButtonClicked() override;
    void OnPerkRewardClicked(const std::string& perkRewardId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PostHide() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshProgressBar();
    void RefreshTimeLeft();
    void ScrollToAvailableRewards();
    /// The rows are in the order of their goals.
    int CountReachedRows() const;

    Inject<IWeekdayEventMenuService> _menuService;
    Inject<TutorialSystem> _tutorialSystem;

    Ref<GalvoraButton> _perksDeckButton;
    Ref<GalvoraButton> _infoButton;
    Ref<Label> _titleLabel;
    Ref<Image> _headerImage;
    Ref<Label> _timeLeftLabel;
    List<Ref<ParallaxEffect>> _patterns;
    Ref<WeekdayEventVipWidget> _vipWidget;
    Ref<Node> _vipShadow;
    Ref<QuestRotatingRewardRowWidgetsPool> _rewardRowsPool;
    Ref<WeekdayEventMilestoneProgressBarWidget> _progressBar;
    Ref<ScrollRect> _scrollRect;
    Ref<RectTransform> _veil;

    Ref<IWeekdayEventMenuModel> _model;
};

} // namespace game
