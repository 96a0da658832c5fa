#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;

/// Knows where prestige is allowed.
class IPrestigeIslandConditionalService : public virtual Object {
public:
    virtual bool CanCurrentIslandApplyPrestige() const = 0;
};

/// Asks the island's record.
class PrestigeIslandConditionalService : public IPrestigeIslandConditionalService {
public:
    static void Describe(Type<PrestigeIslandConditionalService>& type);

    bool CanCurrentIslandApplyPrestige() const override;

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
