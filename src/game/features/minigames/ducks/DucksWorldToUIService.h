#pragma once

#include "game/park/ui/world/IWorldToUIService.h"

namespace game {

class IMinigamesSystem;

/// Finds the booth's things on the screen.
class DucksWorldToUIService : public IWorldToUIService {
public:
    static void Describe(Type<DucksWorldToUIService>& type);

    Vec2 ConvertToScreenSpaceUiPosition(Vec3 worldPosition) const override;

private:
    Inject<IMinigamesSystem> _minigamesSystem;
};

} // namespace game
