#pragma once

#include "game/Game.h"

namespace game {

/// An ornament that a building earns at a level, whatever its stage.
class LevelTrim : public Component {
public:
    static void Describe(Type<LevelTrim>& type);

    void Refresh(int buildingLevel) { GetNode().SetActive(buildingLevel >= _fromLevel); }

private:
    int _fromLevel = 1;
};

} // namespace game
