#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Slider;
} // namespace engine

namespace game {

/// A bar with one section for each of the day's spins.
class RouletteSpinsBarWidget : public BaseWidget {
public:
    static void Describe(Type<RouletteSpinsBarWidget>& type);

    void SetMaxSpins(int max);
    void SetSpins(int amount);

private:
    Ref<Slider> _slider;
    Ref<Node> _lineTemplate;
    Ref<Node> _linesLayout;
    List<Ref<Node>> _lines;
    int _maxSpins = 0;
};

} // namespace game
