#pragma once

#include "game/Game.h"

namespace game {

/// The scoreboard of a shooting gallery: it keeps changing the number on the label beside it.
class ChangeShootingLabel : public Component {
public:
    static void Describe(Type<ChangeShootingLabel>& type);

protected:
    void OnEnable() override;
    void OnDisable() override { StopAllRoutines(); }

private:
    Routine ChangeLabelValue();

    float minTime = 2.5f;
    float maxTime = 3.5f;
};

} // namespace game
