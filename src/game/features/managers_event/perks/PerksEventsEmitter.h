#pragma once

#include "game/Game.h"

namespace game {

class IPerkController;

/// Hears what happens to the perks.
class IPerksEventsEmitter : public virtual Object {
public:
    virtual void OnPerkAmountAdded(IPerkController& perk) = 0;
};

class PerksEventsEmitter : public IPerksEventsEmitter {
public:
    void OnPerkAmountAdded(IPerkController& perk) override;
};

} // namespace game
