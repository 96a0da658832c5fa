#pragma once

#include "game/features/managers_event/perks/PerkModel.h"

namespace game {

class IPerkContextData;
class IPerksApplicatorService;
class IPerksEventsEmitter;

/// One perk. A special client earns (base points + base perk points) x the sum of the joined multipliers x each
/// multiplier + extra points, and the perk says what it adds to each of these.
class IPerkController : public virtual Object {
public:
    virtual Ref<IPerkModel> Model() const = 0;

    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// Does nothing at the most copies that can be held.
    virtual void AddAmount() = 0;
    virtual void Reset() = 0;

    virtual float GetExtraPoints(const IPerkContextData& context) const = 0;
    virtual float GetMultiplier(const IPerkContextData& context) const = 0;
    virtual float GetJoinedMultiplier(const IPerkContextData& context) const = 0;
    virtual float GetBasePerkPoints(const IPerkContextData& context) const = 0;
};

/// Counts its copies, and adds nothing to the points.
class PerkBaseController : public IPerkController {
public:
    static void Describe(Type<PerkBaseController>& type);

    explicit PerkBaseController(Ref<IPerkModel> model) : _model(std::move(model)) {}

    Ref<IPerkModel> Model() const final { return _model; }

    void Initialize() override {}
    void Dispose() override {}
    void Tick(float deltaTime) override {}

    void AddAmount() final;
    void Reset() final;

    float GetExtraPoints(const IPerkContextData& context) const override { return 0; }
    float GetMultiplier(const IPerkContextData& context) const override { return 1; }
    float GetJoinedMultiplier(const IPerkContextData& context) const override { return 0; }
    float GetBasePerkPoints(const IPerkContextData& context) const override { return 0; }

private:
    Inject<IPerksEventsEmitter> _eventsEmitter;
    Inject<IPerksApplicatorService> _applicatorService;
    Ref<IPerkModel> _model;
};

} // namespace game
