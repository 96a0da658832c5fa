#pragma once

#include "game/Game.h"

namespace game {

class PremiumResearchSystem;

/// What the machine's two offers multiply, or 1 for a player without them.
class IGachaponBonusService : public virtual Object {
public:
    virtual double GetRewardMultiplierBonus() const = 0;
    virtual double GetMaxGachaponTicketsBonus() const = 0;
    /// Of the wait for tickets, so less is better.
    virtual double GetGachaponTicketRegenerationBonus() const = 0;
};

class GachaponBonusService : public IGachaponBonusService {
public:
    static void Describe(Type<GachaponBonusService>& type);

    double GetRewardMultiplierBonus() const override;
    double GetMaxGachaponTicketsBonus() const override;
    double GetGachaponTicketRegenerationBonus() const override;

private:
    Inject<PremiumResearchSystem> _researches;
};

} // namespace game
