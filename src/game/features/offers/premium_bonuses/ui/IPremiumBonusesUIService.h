#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IResourceUIModel;

/// One premium bonus, as a card or a popup shows it.
class IPremiumBonusWidgetUIModel : public virtual Object {
public:
    enum class eState { LOCKED, UNLOCKED };

    virtual std::string Id() const = 0;
    virtual eState State() const = 0;
    virtual Ref<Sprite> BonusIcon() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Description() const = 0;
    virtual Ref<Sprite> StatIcon() const = 0;
    /// "+25%".
    virtual std::string StatTextValue() const = 0;
    virtual Ref<IResourceUIModel> Cost() const = 0;
    virtual bool CanBuy() const = 0;
};
ENUM_NAMES(IPremiumBonusWidgetUIModel::eState, LOCKED, UNLOCKED);

/// What the menus ask about the premium bonuses of the rides.
class IPremiumBonusesUIService : public virtual Object {
public:
    /// None for a generator that is not on this island.
    virtual List<Ref<IPremiumBonusWidgetUIModel>> GetPremiumBonuses(const std::string& generatorId) const = 0;
    /// It is still locked, and the player has the gems.
    virtual bool CanBuyPremiumBonus(const std::string& premiumBonusId) const = 0;
};

/// Serves the popup that sells one.
class IPremiumBonusPurchasesPopupUIService : public virtual Object {
public:
    virtual Ref<IPremiumBonusWidgetUIModel> GetModel(const std::string& premiumBonusId) const = 0;
    /// Buys it, and closes the popup either way.
    virtual void OnPremiumPurchased(const std::string& premiumBonusId) = 0;
};

} // namespace game
