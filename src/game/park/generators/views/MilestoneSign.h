#pragma once

#include "game/Game.h"

namespace engine {
class ClipPlayer;
class WorldLabel;
} // namespace engine

namespace game {

/// The "x2" that leaps from a ride when a level multiplies its income.
class MilestoneSign : public Component {
public:
    static void Describe(Type<MilestoneSign>& type);

    void Show(double factor);

private:
    Ref<WorldLabel> _factorLabel;
    Ref<ClipPlayer> _leap;
};

} // namespace game
