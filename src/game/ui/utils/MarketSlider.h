#pragma once

#include "game/Game.h"

namespace engine {
class ParticleSystem;
class Slider;
} // namespace engine

namespace game {

/// A bar that sparkles when it rises.
class MarketSlider : public Component {
public:
    static void Describe(Type<MarketSlider>& type);

    float Value() const;
    void SetValue(float value);
    bool Interactable() const;
    void SetInteractable(bool isInteractable);

protected:
    virtual void OnValueChanged(float value);

private:
    Ref<Slider> _slider;
    Ref<ParticleSystem> _onValueChangedFx;
};

/// The colour of a figure while it is in a range.
struct StatDynamicVisuals {
    static void Describe(Type<StatDynamicVisuals>& type);

    int MinValue() const { return FloorToInt(MinMaxValues.x); }
    int MaxValue() const { return FloorToInt(MinMaxValues.y); }

    Vec2 MinMaxValues{0};
    Color color;
};

} // namespace game
