#pragma once

#include "game/features/rewards/ui/widgets/RewardWidget.h"

namespace game {

class FigureWidget;
class ParallaxEffect;
class ProgressBarLabelWidget;

/// A figure on its stand, over the bar of its collection, which then fills.
class CollectibleRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<CollectibleRewardWidget>& type);

    Sequence PlayRewardAnimation() override;

protected:
    void RefreshInternal() override;

private:
    void FillBarTo(const Ref<IProgressBarLabelModel>& progress);

    Ref<Node> _newTab;
    Ref<FigureWidget> _figureWidget;
    Ref<Label> _collectionNameLabel;
    Ref<ProgressBarLabelWidget> _progressBarWidget;
    Ref<ParallaxEffect> _progressBarPattern;
    float _progressBarFillDuration = 0.2f; ///< In seconds.
};

} // namespace game
