#pragma once

#include "engine/ui/controls/Selectable.h"

namespace engine {

enum class SliderDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom };
ENUM_NAMES(SliderDirection, LeftToRight, RightToLeft, BottomToTop, TopToBottom);

/// A value between two limits, shown by the anchors of a `fill` and a `handle` within their parents. Only one with a
/// handle can be dragged: without, it is a progress bar, and leaves touches to whatever it lies on.
class Slider : public Selectable, public IDragHandler {
public:
    static void Describe(Type<Slider>& type);

    /// A value is kept within the limits; one that is not a number counts as the lower limit.
    float Value() const { return _value; }
    void SetValue(float value);
    void SetValueWithoutNotify(float value);

    /// From 0 to 1.
    float NormalizedValue() const;
    void SetNormalizedValue(float fraction);

    float MinValue() const { return _minValue; }
    float MaxValue() const { return _maxValue; }
    void SetMaxValue(float value);
    SliderDirection Direction() const { return _direction; }
    void SetDirection(SliderDirection direction);

    bool TakesTouches() const override { return static_cast<bool>(_handle); }
    void OnPointerDown(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;

    Event<float> onValueChanged;

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    RectAxis Axis() const;
    bool IsReversed() const;
    float Limited(float value) const;
    void AuthorValue(float value);
    void MoveTo(Vec2 screenPoint);
    void ShowValue();

    Ref<RectTransform> _fill;
    Ref<RectTransform> _handle;
    SliderDirection _direction = SliderDirection::LeftToRight;
    float _minValue = 0;
    float _maxValue = 1;
    float _value = 0;
    float _minFillLength = 0; ///< A fill with round ends looks wrong when it is shorter than they are.
    bool _isWhole = false;
};

} // namespace engine
