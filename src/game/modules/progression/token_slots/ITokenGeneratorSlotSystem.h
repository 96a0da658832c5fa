#pragma once

#include "game/Game.h"

namespace game::park {
class GeneratorControllerToken;
}

namespace game::modules {

/// The slots that token rides are placed in.
class ITokenGeneratorSlotSystem : public virtual Object {
public:
    virtual Ref<GeneratorControllerToken> FindGeneratorControllerToken(const std::string& generatorTokenId) const = 0;
};

} // namespace game::modules
