/*
 * Gives the piggy bank read-only access to its settings, whatever supplies them.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// What the piggy bank reads of the game's data.
class IPiggyBankStaticModel : public virtual Object {
public:
    // The lists here are returned by reference, so the implementer must own them and keep them
    // alive while a caller reads.
    virtual const List<int>& Multipliers() const = 0;
    virtual int PrizePerVideo() const = 0;
    virtual int CooldownHours() const = 0;
    virtual const List<int>& ExtraByLevel() const = 0;
    virtual const List<std::string>& GoalParameter() const = 0;
    virtual const List<double>& GoalValue() const = 0;
    virtual const List<std::string>& InApps() const = 0;
    virtual int MaximumAmount() const = 0;
    virtual int MinimumAmount() const = 0;
    virtual int ValidityHours() const = 0;
};

} // namespace game
