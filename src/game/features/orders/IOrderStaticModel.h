#pragma once

#include "game/Game.h"

namespace game {

enum class eOrderRewardType { CURRENCY, SPIN };
ENUM_NAMES(eOrderRewardType, CURRENCY, SPIN);

struct OrderRewardUtils {
    /// Ignores case. What names no type is a currency.
    static eOrderRewardType ToOrderReward(const std::string& type) {
        return ParseEnum<eOrderRewardType>(type, Case::Blind).value_or(eOrderRewardType::CURRENCY);
    }
};

/// The types of the slots.
struct OrderConstants {
    static constexpr const char* TYPE_RESEARCH = "RESEARCH";
    static constexpr const char* TYPE_FINANCE = "FINANCE";
    static constexpr const char* TYPE_PRESTIGE = "PRESTIGE";
};

/// One thing that an order pays.
class IOrderRewardStaticModel : public virtual Object {
public:
    virtual eOrderRewardType Type() const = 0;
    /// Of the currency, or of the spin.
    virtual std::string Id() const = 0;
    virtual double Amount() const = 0;
};

using OrderRewards = List<Ref<IOrderRewardStaticModel>>;

/// What a customer can ask for.
class IOrderStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    /// In seconds.
    virtual float FinishTime() const = 0;
    virtual OrderRewards Rewards() const = 0;
    /// In stars.
    virtual int StartCost() const = 0;
    virtual float Weight() const = 0;
};

/// A place on the board, and the orders that can be dealt to it.
class IOrderSlotStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual List<std::string> AvailableOrders() const = 0;
    /// Followed by a number, it names the sprite of a customer.
    virtual std::string CharacterPrefix() const = 0;
    virtual std::string Type() const = 0;
};

/// When the orders begin, and how the stars that pay for them are earned and stored.
class IOrderSettingsStaticModel : public virtual Object {
public:
    virtual float ClientStarChance() const = 0;
    virtual int ClientStarAmount() const = 0;
    virtual int EvolutionStartIndex() const = 0;
    /// In seconds.
    virtual float OrderSystemCooldown() const = 0;
    virtual int OrderStartStars() const = 0;
    virtual int OrderBaseStarCapacity() const = 0;
    /// The spin that buys each level of the vault.
    virtual List<std::string> OrderStarCapacitySpins() const = 0;
};

} // namespace game
