#pragma once

#include "game/Game.h"

namespace game {

/// The park's bonuses. Each is the sum of what its sources give, for the whole park or for one owner such as a ride.
class IBonusesSystem : public virtual Object {
public:
    virtual float GetGlobalBonus(const std::string& bonusId) = 0;
    virtual float GetLocalBonus(const std::string& ownerId, const std::string& bonusId) = 0;
    virtual float GetLocalAndGlobalBonus(const std::string& ownerId, const std::string& bonusId) = 0;

    // A source that has given a value before replaces it.
    virtual void UpdateGlobalBonus(const std::string& bonusId, const std::string& sourceId, float value) = 0;
    virtual void UpdateLocalBonus(const std::string& ownerId, const std::string& bonusId, const std::string& sourceId,
                                  float value) = 0;

    virtual void RemoveGlobalBonus(const std::string& bonusId, const std::string& sourceId) = 0;
    virtual void RemoveLocalBonus(const std::string& ownerId, const std::string& bonusId,
                                  const std::string& sourceId) = 0;
    virtual void RemoveAllLocalBonuses(const std::string& ownerId) = 0;
};

/// Something that gives a bonus.
class IBonusSource : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string Type() const = 0;
    virtual float Value() const = 0;
};

} // namespace game
