/*
 * Places the marks of a milestone bar and fills the slider so that the fill meets each mark at its
 * points. `Refresh` drives it all: the pool shows the marks, they move beside the given
 * rectangles, and the fill is interpolated between the marks on either side of the current points.
 * Distances are measured from the slider's pivot, so initialization first moves that to the edge
 * where the fill starts.
 */
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/layout/Layout.h"

namespace game {

namespace {

/// The middle of the edge from which a slider fills, in fractions of its rectangle.
Vec2 StartEdgeOf(SliderDirection direction) {
    switch (direction) {
    case SliderDirection::RightToLeft:
        return {1, 0.5f};
    case SliderDirection::BottomToTop:
        return {0.5f, 0};
    case SliderDirection::TopToBottom:
        return {0.5f, 1};
    default:
        return {0, 0.5f};
    }
}

} // namespace

REGISTER(MilestoneWidget);

Ref<RectTransform> MilestoneWidget::GetRectTransform() const {
    return GetComponent<RectTransform>();
}

DESCRIBE(MilestonesProgressBar) {
    FIELDS(_slider);
}

void MilestonesProgressBar::InitializeInternal() {
    MilestonesPool().Initialize();
    // Has to happen before the first `Refresh`, because `GetMilestoneAssociatedProgress` takes the
    // pivot for the start of the fill.
    EnsureSliderProperPivot();
}

void MilestonesProgressBar::DisposeInternal() {
    MilestonesPool().Dispose();
}

void MilestonesProgressBar::SubscribeToEventsInternal() {
    MilestonesPool().SubscribeToEvents();
}

void MilestonesProgressBar::UnSubscribeToEventsInternal() {
    MilestonesPool().UnSubscribeToEvents();
}

// Only stores the rectangles; the marks move at the next `Refresh` or `RefreshMilestonesPosition`.
void MilestonesProgressBar::SetMilestonesPositions(List<Ref<RectTransform>> positions, bool ignorePosX,
                                                   bool ignorePosY) {
    _milestonesPositions = std::move(positions);
    _ignorePosX = ignorePosX;
    _ignorePosY = ignorePosY;
}

// Each step needs the one before: marks must be shown before they can be moved, and stand in place
// before the fill is measured. `RefreshInternal` comes last and finds the bar finished.
void MilestonesProgressBar::Refresh() {
    RefreshMilestones();
    Layout::Flush(); // The fill is measured against where the marks end up.
    RefreshMilestonesPosition();
    RefreshProgress();
    RefreshInternal();
}

void MilestonesProgressBar::RefreshMilestonesPosition() {
    const List<Ref<MilestoneWidget>> marks = Marks();
    // Paired by index up to the shorter list: with 5 marks and 3 rectangles, the last 2 marks stay
    // where they are.
    for (int index = 0; index < std::min(marks.Count(), _milestonesPositions.Count()); ++index) {
        Node& mark = marks[index]->GetNode();
        const Vec3 own = mark.Position();
        const Vec3 target = _milestonesPositions[index]->GetNode().Position();
        mark.SetPosition({_ignorePosX ? own.x : target.x, _ignorePosY ? own.y : target.y, own.z});
    }
}

void MilestonesProgressBar::RefreshProgress() {
    const Ref<MilestoneWidget> ahead = GetNextMilestoneFromReference();
    // No mark lies beyond the current points, which also holds for a bar without marks: the slider
    // is full.
    if (!ahead) {
        _slider->SetValue(1);
        return;
    }
    const Ref<MilestoneWidget> behind = GetPrevMilestoneFromReference();
    const double pointsBehind = behind ? behind->Model()->Points() : 0;
    // With marks at 100 and 300 points and 150 reached, the way is 50 / 200 = 0.25. If they stand
    // at 0.5 and 1 of the slider, the fill is 0.625. A mark behind is at most at the current
    // points and the one ahead is beyond them, so the divisor is then above 0.
    const double way = (_model->CurrentPoints() - pointsBehind) / (ahead->Model()->Points() - pointsBehind);
    const float fillBehind = behind ? GetMilestoneAssociatedProgress(*behind) : 0;
    _slider->SetValue(Lerp(fillBehind, GetMilestoneAssociatedProgress(*ahead), static_cast<float>(way)));
}

bool MilestonesProgressBar::IsVerticalSlider() const {
    return _slider->Direction() == SliderDirection::BottomToTop || _slider->Direction() == SliderDirection::TopToBottom;
}

float MilestonesProgressBar::SliderSize() const {
    return _slider->GetRectTransform().Size()[IsVerticalSlider() ? AxisY : AxisX];
}

// Relies on the marks being in ascending order: searched from the end, the first match is the
// nearest one behind. A mark whose points are exactly reached counts as behind, and the strict
// comparison in `GetNextMilestoneFromReference` keeps it from also being ahead.
Ref<MilestoneWidget> MilestonesProgressBar::GetPrevMilestoneFromReference() const {
    List<Ref<MilestoneWidget>> marks = Marks();
    marks.Reverse();
    return marks.FindOrDefault([&](const auto& mark) { return mark->Model()->Points() <= _model->CurrentPoints(); });
}

Ref<MilestoneWidget> MilestonesProgressBar::GetNextMilestoneFromReference() const {
    return Marks().FindOrDefault([&](const auto& mark) { return mark->Model()->Points() > _model->CurrentPoints(); });
}

float MilestonesProgressBar::GetMilestoneAssociatedProgress(const MilestoneWidget& milestone) const {
    const Vec3 fromStart = _slider->GetNode().InverseTransformPoint(milestone.GetNode().Position());
    // Sliders that fill leftwards or downwards have their marks at negative coordinates: 100 to
    // the left of the pivot on a slider 400 wide gives -100, and so 0.25.
    return std::abs(fromStart[IsVerticalSlider() ? AxisY : AxisX]) / SliderSize();
}

void MilestonesProgressBar::EnsureSliderProperPivot() {
    RectTransform& rect = _slider->GetRectTransform();
    // Read before the pivot changes, since the offset depends on it. The anchored position is then
    // rebuilt from this corner, so the rectangle stays put: corner 10, size delta 200 and pivot 1
    // give 210, and 210 - 200 is 10 again.
    const Vec2 corner = rect.OffsetMin();
    rect.SetPivot(StartEdgeOf(_slider->Direction()));
    rect.SetAnchoredPosition(corner + rect.SizeDelta() * rect.Pivot());
}

} // namespace game
