#pragma once

#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class RectTransform;
class Slider;
} // namespace engine

namespace game {

class IMilestoneUIModel : public virtual Object {
public:
    virtual int Points() const = 0;
    virtual bool IsReached() const = 0;
};

class IMilestonesProgressBarUIModel : public virtual Object {
public:
    /// In ascending order of points.
    virtual List<Ref<IMilestoneUIModel>> Milestones() const = 0;
    virtual double CurrentPoints() const = 0;
};

/// A mark on a bar of milestones. Menus derive their own looks from it.
class MilestoneWidget : public BaseWidgetOf<IMilestoneUIModel> {
public:
    Ref<RectTransform> GetRectTransform() const;
};

/// The part of a bar of milestones that does not depend on its pool. The fill reaches each mark, wherever that stands,
/// just as the player reaches its points.
class MilestonesProgressBar : public BaseWidget {
public:
    static void Describe(Type<MilestonesProgressBar>& type);

    void SetData(const Ref<IMilestonesProgressBarUIModel>& model) { _model = model; }

    /// The rectangles, such as the slots of the rewards, that the marks are to stand beside.
    void SetMilestonesPositions(List<Ref<RectTransform>> positions, bool ignorePosX, bool ignorePosY);
    void Refresh();

    virtual void RefreshMilestones() = 0;
    virtual void RefreshMilestonesPosition();
    void RefreshProgress();

    bool IsVerticalSlider() const;
    float SliderSize() const;
    bool IsEndMilestoneReached() const { return !GetNextMilestoneFromReference(); }

protected:
    virtual void RefreshInternal() {}
    virtual BaseWidget& MilestonesPool() const = 0;
    virtual List<Ref<MilestoneWidget>> Marks() const = 0;

    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;

    Ref<Slider> _slider;
    Ref<IMilestonesProgressBarUIModel> _model;
    List<Ref<RectTransform>> _milestonesPositions;
    bool _ignorePosX = false;
    bool _ignorePosY = false;

private:
    Ref<MilestoneWidget> GetPrevMilestoneFromReference() const;
    Ref<MilestoneWidget> GetNextMilestoneFromReference() const;

    /// How far along the slider a mark stands, from 0 to 1.
    float GetMilestoneAssociatedProgress(const MilestoneWidget& milestone) const;
    void EnsureSliderProperPivot();
};

/// A bar whose marks come from a `WidgetPool` of `MilestoneWidget`s.
template <class Pool, class Mark>
class MilestonesProgressBarWidget : public MilestonesProgressBar {
public:
    static void Describe(Type<MilestonesProgressBarWidget>& type) { FIELDS(_milestonesPool); }

    void RefreshMilestones() final { _milestonesPool->ShowWidgets(_model->Milestones()); }

protected:
    Ref<Pool> _milestonesPool;

private:
    BaseWidget& MilestonesPool() const final { return *_milestonesPool; }
    List<Ref<MilestoneWidget>> Marks() const final {
        return _milestonesPool->Widgets().Select([](const Ref<Mark>& mark) { return Ref<MilestoneWidget>(mark); });
    }

    RegisteredTemplate<MilestonesProgressBarWidget> _registered;
};

} // namespace game
