#pragma once

#include "game/Game.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"

namespace game {

class IBonusesSystem;
class IPremiumBonusesEventsEmitter;

/// Makes a bonus count in its ride's stats.
class IPremiumBonusesApplicator : public virtual Object {
public:
    virtual void ApplyBonus(const IPremiumBonusStaticModel& record) = 0;
};

/// As a local bonus of the ride, under the bonus's own id.
class PremiumBonusesApplicator : public IPremiumBonusesApplicator {
public:
    static void Describe(Type<PremiumBonusesApplicator>& type);

    void ApplyBonus(const IPremiumBonusStaticModel& record) override;

private:
    Inject<IBonusesSystem> _bonusesSystem;
};

/// Only its controller writes to it.
class PremiumBonusModel : public IPremiumBonusModel {
public:
    Ref<IPremiumBonusStaticModel> StaticModel() const override { return staticModel; }
    bool IsUnlocked() const override { return isUnlocked; }

    Ref<IPremiumBonusStaticModel> staticModel;
    bool isUnlocked = false;
};

/// One bonus, which goes from locked to unlocked once.
class PremiumBonusController : public IPremiumBonusController {
public:
    static void Describe(Type<PremiumBonusController>& type);

    explicit PremiumBonusController(const Ref<IPremiumBonusStaticModel>& record) { _model->staticModel = record; }

    Ref<IPremiumBonusModel> Model() const override { return _model; }
    void Unlock() override;
    /// Unlocks it without a show, as a load does.
    void ApplyBonus();

private:
    Inject<IPremiumBonusesApplicator> _applicator;
    Inject<IPremiumBonusesEventsEmitter> _eventsEmitter;
    Ref<PremiumBonusModel> _model = New<PremiumBonusModel>();
};

} // namespace game
