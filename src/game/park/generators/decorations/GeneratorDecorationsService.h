#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;

/// Shows the decorations that a token ride brings to the park.
class GeneratorDecorationsService : public virtual Object {
public:
    static void Describe(Type<GeneratorDecorationsService>& type);

    /// Those that the level has earned.
    void ActiveDecorations(const std::string& generatorId, int level);
    void DeactiveDecorations(const std::string& generatorId);

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
