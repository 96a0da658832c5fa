/*
 * Gives two ways to mark an employee at work: a sprite dial that stands in the world, and a bar on
 * a canvas. Both take their owner through AssociateWith and look it up through a weak link, so
 * they stay where they are once the building is gone. The dial moves when it is told to, while the
 * bar places itself on every late update. Show and Hide return sequences, which lets a caller wait
 * for the end of a fade before reusing the object.
 */
#include "engine/render/Camera.h"
#include "engine/render/sprites/SpriteRenderer.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Slider.h"
#include "game/park/generators/views/GeneratorView.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/park/ui/employees/IEmployeesProgressSystem.h"

namespace game {

namespace {

// The id that the fades of both indicators carry, so they can be addressed as one group.
constexpr const char* TweenId = "Gameplay";
constexpr float SpriteFadeSeconds = 0.2f;

/// How far above an employee, and behind, a sprite floats where the building names no place for it.
constexpr float FloatDistance = 5;

} // namespace

/// What both kinds of indicators know: whose they are.
class EmployeeIndicator : public Component, public IEmployeeProgressWidget {
public:
    Ref<GeneratorView> Generator() const final { return _generator; }
    int EmployeeIndex() const final { return _employeeIndex; }
    Node& GetSceneObject() const final { return GetNode(); }
    // Names the base version on purpose: the bar's override would look for a canvas again, though
    // the indicator is only being released.
    void Clean() final { EmployeeIndicator::AssociateWith(nullptr, -1); }

    void AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) override {
        // Subclasses call this before their own work, since RefreshPosition reads the new owner
        // from these fields.
        _generator = generator;
        _employeeIndex = employeeIndex;
    }

protected:
    Weak<GeneratorView> _generator;
    int _employeeIndex = -1;
};

/// A dial in the park, drawn in frames that run from the end of the work to its start.
class EmployeeProgressWidgetSprite : public EmployeeIndicator {
public:
    static void Describe(Type<EmployeeProgressWidgetSprite>& type);

    void AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) override;
    void SetVisible(bool visible) override { _sprite->SetComponentEnabled(visible); }
    void SetProgress(float value) override;
    Sequence Show(float duration) override;
    Sequence Hide(float duration) override;
    void RefreshPosition() override;

private:
    Sequence FadeTo(float alpha);
    // Keeps the red, green and blue of the sprite, so a tint set elsewhere survives the fade.
    void SetAlpha(float alpha) { _sprite->SetColor(_sprite->GetColor().WithAlpha(alpha)); }

    Inject<IProfitsWorldViewSystem> _profitsWorldViewSystem;
    Ref<SpriteRenderer> _sprite;
    Array<Ref<Sprite>> _animation;
    // Raises the dial by 1.5 units by default while the profits are showing; a described field, so
    // it can be set per object.
    Vec3 _profitsVisibleOffset{0, 1.5f, 0};
};

DESCRIBE(EmployeeProgressWidgetSprite) {
    INJECT(_profitsWorldViewSystem);
    FIELDS(_sprite, _animation, _profitsVisibleOffset);
}

void EmployeeProgressWidgetSprite::AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) {
    EmployeeIndicator::AssociateWith(generator, employeeIndex);
    RefreshPosition();
}

void EmployeeProgressWidgetSprite::SetProgress(float value) {
    // The frames are stored backwards, so the index counts down from the last one. Of 10 frames, a
    // value of 0 picks index 9 and 0.25 picks 9 - 2 = 7. An empty array has no valid index.
    const int lastFrame = _animation.Count() - 1;
    const int framesDone = Clamp(FloorToInt(static_cast<float>(_animation.Count()) * value), 0, lastFrame);
    _sprite->SetSprite(_animation[lastFrame - framesDone]);
}

Sequence EmployeeProgressWidgetSprite::Show(float duration) {
    // The profits view may have been switched since the dial got its owner, so its place is worked
    // out again before it appears.
    RefreshPosition();
    return FadeTo(1);
}

Sequence EmployeeProgressWidgetSprite::Hide(float duration) {
    if (duration != 0) {
        return FadeTo(0);
    }
    // Sets the alpha directly, since FadeTo has a fixed length and would still take 0.2 seconds.
    // The empty sequence gives the caller something to chain in either case.
    SetAlpha(0);
    return NewSequence();
}

void EmployeeProgressWidgetSprite::RefreshPosition() {
    if (!_generator) {
        return;
    }
    // Asks for one place for the whole building, without an employee index; the index counts only
    // in the fallback below.
    std::optional<Vec3> position = _generator->GetProgressWidgetPosition();
    if (!position) {
        // The distance applies to each of the two directions, so the dial ends up 5 units above
        // and 5 along the node's forward axis.
        position =
            _generator->GetEmployeePosition(_employeeIndex) + (Vec3(0, 1, 0) + GetNode().Forward()) * FloatDistance;
    }
    GetNode().SetPosition(_profitsWorldViewSystem->IsShowing() ? *position + _profitsVisibleOffset : *position);
}

Sequence EmployeeProgressWidgetSprite::FadeTo(float alpha) {
    // The fade starts from the alpha of the moment, so a dial that is half faded goes on from
    // there without a jump.
    const auto read = [this] { return _sprite->GetColor().a; };
    const auto write = [this](float value) { SetAlpha(value); };
    return NewSequence().SetId(TweenId).Append(Tweens::To(*this, read, write, alpha, SpriteFadeSeconds));
}

/// A full bar on a canvas that follows the employee. It shows no progress.
class EmployeeProgressWidget : public EmployeeIndicator {
public:
    static void Describe(Type<EmployeeProgressWidget>& type);

    void AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) override;
    void SetVisible(bool visible) override { GetNode().SetActive(visible); }
    void SetProgress(float value) override {}
    Sequence Show(float duration) override { return GrowTo(1, duration); }
    Sequence Hide(float duration) override;
    // Nothing to do on request, because OnLateUpdate follows the employee anyway.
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
    // Weak, because the canvas is a parent that the bar does not own.
    Weak<RectTransform> _canvasRect;
};

DESCRIBE(EmployeeProgressWidget) {
    FIELDS(_progressSlider, _offset, _fadeGroup);
    OPTIONAL_FIELDS(RaycastCamera);
}

void EmployeeProgressWidget::AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) {
    EmployeeIndicator::AssociateWith(generator, employeeIndex);
    // Done by hand on each association, as a reused bar might not be full.
    _progressSlider->SetValue(1);
    _canvasRect = GetNode().GetComponentInParent<Canvas>()->GetComponent<RectTransform>();
}

Sequence EmployeeProgressWidget::Hide(float duration) {
    // Zero and negative durations both hide the bar at once.
    if (duration > 0) {
        return GrowTo(0, duration);
    }
    GetNode().SetLocalScale(Vec3(0));
    return NewSequence();
}

void EmployeeProgressWidget::OnLateUpdate() {
    if (!_generator) {
        return;
    }
    // This lookup takes the employee's index, so two employees of one building can have bars in
    // different places.
    const Vec3 world = _generator->GetProgressWidgetPositionForEmployee(_employeeIndex)
                           .value_or(_generator->GetEmployeePosition(_employeeIndex));
    GetComponent<RectTransform>()->SetAnchoredPosition(ConvertWorldToCanvasPoint(world) + _offset);
}

Sequence EmployeeProgressWidget::GrowTo(float presence, float duration) {
    // The scale is joined to the fade, not appended, so the two run side by side and the sequence
    // lasts one duration.
    return NewSequence()
        .SetId(TweenId)
        .Append(Tweens::Fade(*_fadeGroup, presence, duration))
        .Join(Tweens::Scale(GetNode(), presence, duration));
}

Vec2 EmployeeProgressWidget::ConvertWorldToCanvasPoint(Vec3 world) const {
    // The camera is chosen on each call, so a change of RaycastCamera or of the main camera takes
    // effect at the next update.
    const Vec2 onScreen = (RaycastCamera ? RaycastCamera : Camera::Main())->WorldToViewportPoint(world);
    // On a canvas of 1000 by 500, the lower left corner (0, 0) becomes (-500, -250). The anchored
    // position must therefore be measured from the centre.
    return (onScreen - 0.5f) * _canvasRect->Size();
}

} // namespace game
