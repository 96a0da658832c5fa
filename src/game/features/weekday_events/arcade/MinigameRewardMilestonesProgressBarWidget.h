#pragma once

#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Label;
}

namespace game {

/// A numbered mark on the bar of an event's goals.
class MinigameRewardMilestoneWidget : public MilestoneWidget {
public:
    static void Describe(Type<MinigameRewardMilestoneWidget>& type);

    void SetNumber(int number);

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _positionLabel;
    Ref<Node> _reached;
    Ref<Node> _notReached;
    int _number = 1;
};

class MinigameRewardMilestoneWidgetPool : public WidgetPool<MinigameRewardMilestoneWidget, IMilestoneUIModel> {
protected:
    void SpawnWidgetInternal(MinigameRewardMilestoneWidget& spawnedWidget) override;
};

/// The bar that runs along an event's rewards.
class MinigameRewardMilestonesProgressBarWidget
    : public MilestonesProgressBarWidget<MinigameRewardMilestoneWidgetPool, MinigameRewardMilestoneWidget> {};

} // namespace game
