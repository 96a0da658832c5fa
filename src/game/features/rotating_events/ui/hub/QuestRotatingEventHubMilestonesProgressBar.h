#pragma once

#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class ParallaxEffect;

/// A goal on the track, by its number.
class QuestRotatingEventHubMilestoneWidget : public MilestoneWidget {
public:
    static void Describe(Type<QuestRotatingEventHubMilestoneWidget>& type);

    void SetNumber(int number);

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _reachedPositionLabel;
    Ref<Label> _notReachedPositionLabel;
    Ref<Node> _reached;
    Ref<Node> _notReached;
};

/// Numbers its marks from 1.
class QuestRotatingEventHubMilestoneWidgetPool
    : public WidgetPool<QuestRotatingEventHubMilestoneWidget, IMilestoneUIModel> {
protected:
    void SpawnWidgetsInternal() override;
};

/// The bar that runs down between the hub's two tracks of prizes.
class QuestRotatingEventHubMilestonesProgressBar
    : public MilestonesProgressBarWidget<QuestRotatingEventHubMilestoneWidgetPool,
                                         QuestRotatingEventHubMilestoneWidget> {
public:
    static void Describe(Type<QuestRotatingEventHubMilestonesProgressBar>& type);

private:
    Ref<ParallaxEffect> _pattern;
};

} // namespace game
