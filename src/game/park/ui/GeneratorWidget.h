#pragma once

#include "game/Game.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

/// A generator's level, price and production as three plain texts, for developers.
class GeneratorWidget : public Component {
public:
    static void Describe(Type<GeneratorWidget>& type);

    void SetLevel(int level);
    void SetPrice(double price);
    void SetProduction(double production);

private:
    Ref<Label> _textLevel;
    Ref<Label> _textPrice;
    Ref<Label> _textProduction;
};

} // namespace game
