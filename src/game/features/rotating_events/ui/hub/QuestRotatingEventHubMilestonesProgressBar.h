#pragma once

#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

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

class QuestRotatingEventHubMilestoneWidgetPool
    : public WidgetPool<QuestRotatingEventHubMilestoneWidget, IMilestoneUIModel> {};

class QuestRotatingEventHubMilestonesProgressBar
    : public MilestonesProgressBarWidget<QuestRotatingEventHubMilestoneWidgetPool,
                                         QuestRotatingEventHubMilestoneWidget> {
protected:
    void RefreshInternal() override;
};

/// Has the veil cover a track of prizes from that row down. Without a row there is no veil.
void PlaceVeil(RectTransform& veil, const Ref<RectTransform>& firstRowAhead);

} // namespace game
