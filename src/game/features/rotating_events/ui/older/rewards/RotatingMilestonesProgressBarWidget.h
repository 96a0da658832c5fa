#pragma once

#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
class RectTransform;
} // namespace engine

namespace game {

/// A goal on the track, by its points, with a line to the reward on either side.
class RotatingEventMilestoneWidget : public MilestoneWidget {
public:
    static void Describe(Type<RotatingEventMilestoneWidget>& type);

    void SetIsShown(bool isShown);
    Image& LeftIndicator() const;
    Image& RightIndicator() const;

protected:
    void RefreshInternal() override;

private:
    Ref<CanvasGroup> _canvasGroup;
    Ref<Label> _pointsLabel;
    Ref<Image> _leftIndicator;
    Ref<Image> _rightIndicator;
    Ref<Image> _pointsBackgroundImage;
    Color _pointsReachedBackgroundColor;
    Color _notReachedBackgroundColor;
};

/// The marks of all goals.
class RotatingEventMilestoneWidgetsPool : public WidgetPool<RotatingEventMilestoneWidget, IMilestoneUIModel> {
public:
    static void Describe(Type<RotatingEventMilestoneWidgetsPool>& type);

protected:
    void SpawnWidgetInternal(RotatingEventMilestoneWidget& mark) override;

private:
    bool _hideFreeMilestone = true; ///< That of a goal of no points.
};

/// The bar between the two tracks of rewards. Its tip tells the player's points while a goal lies ahead.
class RotatingMilestonesProgressBarWidget
    : public MilestonesProgressBarWidget<RotatingEventMilestoneWidgetsPool, RotatingEventMilestoneWidget> {
public:
    static void Describe(Type<RotatingMilestonesProgressBarWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<RectTransform> _currentPoints;
    Ref<Label> _currentPointsLabel;
};

} // namespace game
