/*
 * Builds tweens for interface elements and materials by wrapping a getter and a setter in lambdas
 * for Tweens::To. Change serves properties that have a matching getter and setter, AnchoredMoveOn
 * serves a single axis, and the remaining tweens write their own lambdas. The lambdas hold
 * references, so they must not run once the object is gone.
 */
#include "engine/render/Material.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/layout/Layout.h"

namespace engine {
namespace {

// Value is deduced from the getter, the setter and the end, so all three must agree exactly on the
// type.
template <class Target, class Value>
Tween Change(Target& target, Value (Target::*get)() const, void (Target::*set)(Value), Value end, float seconds) {
    return Tweens::To(
        target, [&target, get] { return (target.*get)(); }, [&target, set](Value value) { (target.*set)(value); }, end,
        seconds);
}

Tween AnchoredMoveOn(RectTransform& rect, RectAxis axis, float end, float seconds) {
    // Reads the whole position anew at each step and replaces one component, so an X and a Y tween
    // can run on the same rect without undoing each other.
    const auto set = [&rect, axis](float value) {
        Vec2 position = rect.AnchoredPosition();
        position[axis] = value;
        rect.SetAnchoredPosition(position);
    };
    return Tweens::To(
        rect, [&rect, axis] { return rect.AnchoredPosition()[axis]; }, set, end, seconds);
}

} // namespace

Tween Tweens::AnchoredMove(RectTransform& rect, Vec2 position, float seconds) {
    return Change(rect, &RectTransform::AnchoredPosition, &RectTransform::SetAnchoredPosition, position, seconds);
}

Tween Tweens::AnchoredMoveX(RectTransform& rect, float x, float seconds) {
    return AnchoredMoveOn(rect, AxisX, x, seconds);
}

Tween Tweens::AnchoredMoveY(RectTransform& rect, float y, float seconds) {
    return AnchoredMoveOn(rect, AxisY, y, seconds);
}

Tween Tweens::SizeDelta(RectTransform& rect, Vec2 size, float seconds) {
    return Change(rect, &RectTransform::SizeDelta, &RectTransform::SetSizeDelta, size, seconds);
}

Tween Tweens::PreferredSize(LayoutElement& element, Vec2 size, float seconds) {
    const auto get = [&element] { return Vec2(element.PreferredWidth(), element.PreferredHeight()); };
    const auto set = [&element](Vec2 value) {
        element.SetPreferredWidth(value.x);
        element.SetPreferredHeight(value.y);
    };
    return To(element, get, set, size, seconds);
}

Tween Tweens::Fade(CanvasGroup& group, float alpha, float seconds) {
    return Change(group, &CanvasGroup::Alpha, &CanvasGroup::SetAlpha, alpha, seconds);
}

Tween Tweens::Fade(Graphic& graphic, float alpha, float seconds) {
    return Change(graphic, &Graphic::Alpha, &Graphic::SetAlpha, alpha, seconds);
}

Tween Tweens::Tint(Graphic& graphic, Color color, float seconds) {
    return Change(graphic, &Graphic::GetColor, &Graphic::SetColor, color, seconds);
}

Tween Tweens::Property(Material& material, const std::string& name, float value, float seconds) {
    // Both lambdas copy the name, because they run when the caller's string may be gone.
    const auto get = [&material, name] { return material.GetFloat(name); };
    return To(
        material, get, [&material, name](float shown) { material.SetFloat(name, shown); }, value, seconds);
}

} // namespace engine
