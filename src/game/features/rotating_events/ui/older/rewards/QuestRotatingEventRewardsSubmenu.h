#pragma once

#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/submenus/SubMenu.h"

namespace engine {
class RectTransform;
class ScrollRect;
} // namespace engine

namespace game {

class IMilestonesProgressBarUIModel;
class IQuestRotatingEventProgressMenuService;
class IQuestRotatingRewardRowUIModel;
class ParallaxEffect;
class QuestRotatingRewardRowWidgetsPool;
class RotatingMilestonesProgressBarWidget;

/// The goals of an event, with their rewards.
class IQuestRotatingEventRewardsSubmenuModel : public virtual Object {
public:
    virtual List<Ref<IQuestRotatingRewardRowUIModel>> RewardRows() const = 0;
    virtual Ref<IMilestonesProgressBarUIModel> ProgressBarModel() const = 0;
};

/// Those of the running event; none without one.
class QuestRotatingEventRewardsSubmenuModel : public IQuestRotatingEventRewardsSubmenuModel,
                                              public RotatingEventUIModel {
public:
    List<Ref<IQuestRotatingRewardRowUIModel>> RewardRows() const override;
    Ref<IMilestonesProgressBarUIModel> ProgressBarModel() const override;
};

/// The progress menu's page of rewards. A veil covers the goals that lie ahead.
class QuestRotatingEventRewardsSubmenu : public SubMenu, public IQuestRotatingRewardWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventRewardsSubmenu>& type);

    static constexpr eSubmenuType Submenu = eSubmenuType::REWARDS;

    void SetData(const Ref<IQuestRotatingEventRewardsSubmenuModel>& model);
    void Refresh() override;
    void Tick(float deltaTime) override;
    void OnQuestRotatingRewardButtonClicked(const std::string& rewardId) override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    void PreShow() override;
    void PostHide() override;

private:
    int CountReachedRows() const;

    /// To the first row with something to claim, else to the last one reached, else to where the track begins.
    void ScrollToAvailableRewards();

    Inject<IQuestRotatingEventProgressMenuService> _menuService;
    List<Ref<ParallaxEffect>> _patterns;
    Ref<QuestRotatingRewardRowWidgetsPool> _rewardRowWidgetsPool;
    Ref<RotatingMilestonesProgressBarWidget> _milestonesProgressBar;
    Ref<ScrollRect> _scrollRect;
    Ref<RectTransform> _veil;
    Ref<IQuestRotatingEventRewardsSubmenuModel> _model;
};

} // namespace game
