/*
 * Keeps a bar over an employee by turning a world position into a canvas position on each late
 * update. AssociateWith must come first, because it finds the canvas whose size the conversion
 * needs. Show and Hide change opacity and scale together, and both return a sequence that the
 * caller can chain.
 */
#include "engine/render/Camera.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Slider.h"
#include "game/park/ui/employees/EmployeeIndicator.h"

namespace game {

/// A full bar on a canvas that follows the employee. It shows no progress.
class EmployeeProgressWidget : public EmployeeIndicator {
public:
    static void Describe(Type<EmployeeProgressWidget>& type);

    void AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) override;
    void SetVisible(bool visible) override { GetNode().SetActive(visible); }
    void SetProgress(float value) override {}
    Sequence Show(float duration) override { return GrowTo(1, duration); }
    Sequence Hide(float duration) override;
    void RefreshPosition() override {}

    Ref<Camera> RaycastCamera; ///< By default the main one.

private:
    void OnLateUpdate() override;

    Sequence GrowTo(float presence, float duration);

    /// From the middle of the canvas.
    Vec2 ConvertWorldToCanvasPoint(Vec3 world) const;

    Ref<Slider> _progressSlider;
    Vec2 _offset{0};
    Ref<CanvasGroup> _fadeGroup;
    Weak<RectTransform> _canvasRect;
};

DESCRIBE(EmployeeProgressWidget) {
    FIELDS(_progressSlider, _offset, _fadeGroup);
    OPTIONAL_FIELDS(RaycastCamera);
}

void EmployeeProgressWidget::AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) {
    EmployeeIndicator::AssociateWith(generator, employeeIndex);
    // The bar is filled once here and stays full, because SetProgress ignores its value.
    _progressSlider->SetValue(1);
    // Looked up anew with each owner. The node must already sit under a Canvas, as the result is
    // used without a check.
    _canvasRect = GetNode().GetComponentInParent<Canvas>()->GetComponent<RectTransform>();
}

Sequence EmployeeProgressWidget::Hide(float duration) {
    if (duration > 0) {
        return GrowTo(0, duration);
    }
    // Scale alone is enough to hide the bar at once; the opacity keeps its value until the next
    // GrowTo.
    GetNode().SetLocalScale(Vec3(0));
    return NewSequence();
}

void EmployeeProgressWidget::OnLateUpdate() {
    if (!_generator) {
        return;
    }
    // The argument of value_or is evaluated even when the building names a place, so
    // GetEmployeePosition has to work in both cases.
    const Vec3 world = _generator->GetProgressWidgetPositionForEmployee(_employeeIndex)
                           .value_or(_generator->GetEmployeePosition(_employeeIndex));
    GetComponent<RectTransform>()->SetAnchoredPosition(ConvertWorldToCanvasPoint(world) + _offset);
}

Sequence EmployeeProgressWidget::GrowTo(float presence, float duration) {
    return NewSequence()
        .SetId(TweenId)
        .Append(Tweens::Fade(*_fadeGroup, presence, duration))
        .Join(Tweens::Scale(GetNode(), presence, duration));
}

Vec2 EmployeeProgressWidget::ConvertWorldToCanvasPoint(Vec3 world) const {
    const Vec2 onScreen = (RaycastCamera ? RaycastCamera : Camera::Main())->WorldToViewportPoint(world);
    // The viewport runs from 0 to 1, so its middle becomes zero. On a canvas of 800 by 600, the
    // point (0.75, 0.5) gives (0.25 * 800, 0 * 600), which is (200, 0).
    return (onScreen - 0.5f) * _canvasRect->Size();
}

} // namespace game
