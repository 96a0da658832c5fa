#pragma once

#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
}

namespace game {

class BaseWidget;
class RewardsBackgroundWidget;
class RewardWidget;

/// What the rewards menu presents.
class IRewardsMenuModel : public virtual Object {
public:
    virtual eRewardsMenuType Type() const = 0;
    virtual const List<Ref<IRewardUIModel>>& Rewards() const = 0;
};

class IRewardsMenuEventListener : public virtual Object {
public:
    /// Once for each reward, when its widget has appeared.
    virtual void OnRewardShowed(RewardWidget& rewardWidget) = 0;
};

/// Shows rewards one at a time, each in the widget of its type. Only the `IRewardsUIService` opens it.
class RewardsMenu : public MarketMenu {
public:
    static void Describe(Type<RewardsMenu>& type);

    void SetListener(const Ref<IRewardsMenuEventListener>& listener) { _listener = listener; }
    void SetData(const Ref<IRewardsMenuModel>& model);

    /// From the start of its show until it has been hidden.
    bool IsRunning() const { return _isRunning; }
    bool HideCameraOnShow() const override { return false; }

    /// While a prize flies to it.
    void SetShowsHeader(bool isShown);
    bool ShowsHeader() const override { return _showsHeader; }
    bool HeaderInteractable() const override { return false; }

    /// A tap anywhere: it ends the running animation, or else shows the next reward, or else closes the menu.
    void OnCloseButtonClicked() override;
    /// Only the tap that follows the last reward closes it.
    bool CanClose() const override { return MarketMenu::CanClose() && _isSeen; }

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    Sequence HideInternal() override;
    void HideInstantlyInternal() override;
    void PostHide() override;
    void TickInternal(float deltaTime) override;

private:
    void ForEachWidget(void (BaseWidget::*step)());
    Ref<RewardWidget> FindWidget(const IRewardUIModel& reward) const;

    void ShowReward();
    /// What keeps it from showing a reward; empty when nothing does.
    std::string SanityCheck() const;
    void Close();
    void CloseSoon();
    void SkipRewardsWithoutWidget();
    void ChangeToReward(const Ref<IRewardUIModel>& reward);
    void FillCurrentWidget(const Ref<IRewardUIModel>& reward);
    void OnCurrentWidgetShown();
    void SetRewardsAmountLabel();
    void ShowHints(bool areShown);

    void SkipToEnd(const Sequence& sequence);
    Routine BlockInputTemporaly();

    Ref<RewardsBackgroundWidget> _backgroundWidget;
    Ref<Label> _amountLabel;
    Ref<Node> _touchToContinue;
    List<Ref<RewardWidget>> _specificRewardWidgets;

    Weak<IRewardsMenuEventListener> _listener;
    Ref<IRewardsMenuModel> _uiModel;
    Ref<RewardWidget> _currentRewardWidget;
    Sequence _sequence;       ///< The change from one reward to the next.
    Sequence _rewardSequence; ///< The current widget's own animation.
    int _rewardIndex = 0;     ///< Of the next reward.
    int _maxRewardIndex = 0;
    bool _isRunning = false;
    bool _isSeen = false;
    bool _showsHeader = false;
};

} // namespace game
