/*
 * Keeps a number within its limits and shows it as anchors, which are fractions of the parent's
 * rectangle. A press or drag becomes a fraction in `MoveTo`, then takes the same way as a value
 * set by code: limited, shown, and announced if it changed. Nothing is drawn while the slider is
 * inactive, so `OnEnable` limits and shows the value again.
 */
#include "engine/ui/controls/Slider.h"

#include "engine/ui/UISpace.h"

namespace engine {

namespace {

void SetAnchorsAlong(RectTransform& rect, RectAxis axis, float from, float to) {
    Vec2 min = rect.AnchorMin();
    Vec2 max = rect.AnchorMax();
    min[axis] = from;
    max[axis] = to;
    rect.SetAnchors(min, max);
}

} // namespace

DESCRIBE(Slider) {
    type.Field("fill", &Slider::_fill, false);
    type.Field("handle", &Slider::_handle, false);
    FIELD_AS(_direction, "direction");
    FIELD_AS(_minValue, "minValue");
    FIELD_AS(_maxValue, "maxValue");
    FIELD_AS(_isWhole, "wholeNumbers");
    FIELD_AS(_minFillLength, "minFillLength");
    type.Property("value", &Slider::Value, &Slider::AuthorValue);
    FIELDS(onValueChanged);
}

void Slider::SetValue(float value) {
    const float before = _value;
    SetValueWithoutNotify(value);
    // Compared after limiting, so dragging beyond an end, or from 3.2 to 3.4 with whole numbers,
    // tells nobody.
    if (_value != before) {
        onValueChanged.Invoke(_value);
    }
}

void Slider::SetValueWithoutNotify(float value) {
    _value = Limited(value);
    ShowValue();
}

void Slider::SetNormalizedValue(float fraction) {
    SetValue(Lerp(_minValue, _maxValue, fraction));
}

void Slider::SetMaxValue(float value) {
    _maxValue = std::isnan(value) ? _minValue : value;
    // Lowering the limit to 5 takes a value of 8 down to 5 and announces it. An unchanged value is
    // still redrawn, since its fraction of the range has moved.
    SetValue(_value);
}

void Slider::SetDirection(SliderDirection direction) {
    _direction = direction;
    ShowValue();
}

void Slider::OnPointerDown(PointerEvent& event) {
    Selectable::OnPointerDown(event);
    OnDrag(event);
}

void Slider::OnDrag(PointerEvent& event) {
    // The base class may have turned the press down, and then the finger must not move the value.
    if (IsHeld()) {
        MoveTo(event.position);
    }
}

void Slider::OnCreate() {
    // `_minFillLength` is a length, so the fraction it stands for changes with the size.
    GetRectTransform().sizeChanged.Add({this, &Slider::ShowValue});
}

void Slider::OnEnable() {
    Selectable::OnEnable();
    SetValueWithoutNotify(_value);
}

RectAxis Slider::Axis() const {
    return _direction == SliderDirection::LeftToRight || _direction == SliderDirection::RightToLeft ? AxisX : AxisY;
}

bool Slider::IsReversed() const {
    return _direction == SliderDirection::RightToLeft || _direction == SliderDirection::TopToBottom;
}

float Slider::Limited(float value) const {
    return std::isnan(value) ? _minValue : Clamp(_isWhole ? Round(value) : value, _minValue, _maxValue);
}

// Sets the value silently. While inactive it is stored as given, and `OnEnable` applies the
// limits.
void Slider::AuthorValue(float value) {
    // Content may give the limits after the value.
    _value = IsActiveAndEnabled() ? Limited(value) : value;
    ShowValue();
}

void Slider::MoveTo(Vec2 screenPoint) {
    const Ref<RectTransform> track = _handle->ParentRect();
    const std::optional<Vec2> point = UISpace::ScreenToLocal(track->GetNode(), screenPoint);
    if (!point) {
        return;
    }
    const RectAxis axis = Axis();
    const Rect area = track->GetRect();
    // On a track from -100 to 100, a point at 50 gives 0.75, or 0.25 when reversed.
    const float fraction = InverseLerp(area.Min()[axis], area.Max()[axis], (*point)[axis]);
    SetNormalizedValue(IsReversed() ? 1 - fraction : fraction);
}

void Slider::ShowValue() {
    if (!IsActiveAndEnabled()) {
        return;
    }
    const RectAxis axis = Axis();
    const float fraction = NormalizedValue();
    if (_handle) {
        const float place = IsReversed() ? 1 - fraction : fraction;
        SetAnchorsAlong(*_handle, axis, place, place);
    }
    if (_fill) {
        // On a parent 200 long, a least length of 20 is 0.1, so a fraction of 0.03 is drawn as
        // 0.1. Zero stays empty.
        const float least = fraction > 0 ? InverseLerp(0, _fill->ParentRect()->Size()[axis], _minFillLength) : 0;
        const float shown = std::max(fraction, least);
        SetAnchorsAlong(*_fill, axis, IsReversed() ? 1 - shown : 0, IsReversed() ? 1 : shown);
    }
}

float Slider::NormalizedValue() const {
    const float fraction = InverseLerp(_minValue, _maxValue, _value);
    // Equal limits can lead to 0 / 0; counting that as 0 keeps NaN out of the anchors.
    return std::isnan(fraction) ? 0 : fraction;
}

} // namespace engine
