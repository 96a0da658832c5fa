#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;
class RotatingEventBaseController;

/// Decides who may take part.
class IRotatingEventsEnableService : public virtual Object {
public:
    virtual bool IsEnabled() const = 0;
    virtual void Initialize() = 0;

    /// Whether there is an event, and its island is unlocked.
    virtual bool CheckRotationEventRequirements(const Ref<RotatingEventBaseController>& controller) const = 0;

    /// Whether the player has been on its island since it began.
    virtual bool HasTakenPart(const RotatingEventBaseController& event) const = 0;
};

/// Asks the island's conditions.
class RotatingEventsEnableService : public IRotatingEventsEnableService {
public:
    static void Describe(Type<RotatingEventsEnableService>& type);

    bool IsEnabled() const override { return true; }
    void Initialize() override {}
    bool CheckRotationEventRequirements(const Ref<RotatingEventBaseController>& controller) const override;
    bool HasTakenPart(const RotatingEventBaseController& event) const override;

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
