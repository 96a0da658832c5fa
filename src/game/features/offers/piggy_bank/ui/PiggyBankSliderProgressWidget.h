#pragma once

#include "game/Game.h"

namespace engine {
class Label;
class Slider;
} // namespace engine

namespace game {

/// A bar that shows how full the piggy bank is, with its amount.
class PiggyBankSliderProgressWidget : public Component {
public:
    static void Describe(Type<PiggyBankSliderProgressWidget>& type);

    void Initialize(int currentValue, int maxValue);
    void Dispose();

private:
    Ref<Slider> _slider;
    Ref<Label> _progressAmount;
};

} // namespace game
