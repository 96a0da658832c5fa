/*
 * Shows an employee's progress as one frame of a sprite animation placed in the world. The
 * position is worked out on association, on Show and on RefreshPosition, not on every frame, so
 * whoever moves things or toggles the profits view has to ask for a refresh. Fades change just the
 * alpha of the sprite's colour.
 */
#include "engine/render/sprites/SpriteRenderer.h"
#include "engine/tween/Tweens.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/park/ui/employees/EmployeeIndicator.h"

namespace game {

namespace {

constexpr float SpriteFadeSeconds = 0.2f;

/// How far above an employee, and behind, a sprite floats where the building names no place for it.
constexpr float FloatDistance = 5;

} // namespace

/// A dial in the park, drawn in frames that run from the end of the work to its start.
class EmployeeProgressWidgetSprite : public EmployeeIndicator {
public:
    static void Describe(Type<EmployeeProgressWidgetSprite>& type);

    void AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) override;
    // Switches off the renderer and not the node, so position and alpha can still change while the
    // dial is invisible.
    void SetVisible(bool visible) override { _sprite->SetComponentEnabled(visible); }
    void SetProgress(float value) override;
    Sequence Show(float duration) override;
    Sequence Hide(float duration) override;
    void RefreshPosition() override;

private:
    Sequence FadeTo(float alpha);
    void SetAlpha(float alpha) { _sprite->SetColor(_sprite->GetColor().WithAlpha(alpha)); }

    Inject<IProfitsWorldViewSystem> _profitsWorldViewSystem;
    Ref<SpriteRenderer> _sprite;
    Array<Ref<Sprite>> _animation;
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
    const int lastFrame = _animation.Count() - 1;
    // Needs at least one frame. With 8 frames, 0.5 gives 4 frames done and shows index 7 - 4 = 3.
    // At 1 the product is 8, which the clamp lowers to 7, so index 0 is shown.
    const int framesDone = Clamp(FloorToInt(static_cast<float>(_animation.Count()) * value), 0, lastFrame);
    _sprite->SetSprite(_animation[lastFrame - framesDone]);
}

Sequence EmployeeProgressWidgetSprite::Show(float duration) {
    RefreshPosition();
    return FadeTo(1);
}

Sequence EmployeeProgressWidgetSprite::Hide(float duration) {
    // The duration only chooses between a fade and an instant change; a fade takes
    // SpriteFadeSeconds whatever number is passed.
    if (duration != 0) {
        return FadeTo(0);
    }
    SetAlpha(0);
    return NewSequence();
}

void EmployeeProgressWidgetSprite::RefreshPosition() {
    if (!_generator) {
        return;
    }
    std::optional<Vec3> position = _generator->GetProgressWidgetPosition();
    // Without a place from the building, an employee at (2, 0, 3) and a node facing (0, 0, 1) give
    // (2, 5, 8).
    if (!position) {
        position =
            _generator->GetEmployeePosition(_employeeIndex) + (Vec3(0, 1, 0) + GetNode().Forward()) * FloatDistance;
    }
    // Computed afresh from the generator each time, so the offset for visible profits never adds
    // up over repeated calls.
    GetNode().SetPosition(_profitsWorldViewSystem->IsShowing() ? *position + _profitsVisibleOffset : *position);
}

Sequence EmployeeProgressWidgetSprite::FadeTo(float alpha) {
    const auto read = [this] { return _sprite->GetColor().a; };
    const auto write = [this](float value) { SetAlpha(value); };
    return NewSequence().SetId(TweenId).Append(Tweens::To(*this, read, write, alpha, SpriteFadeSeconds));
}

} // namespace game
