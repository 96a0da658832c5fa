#pragma once

#include "game/Game.h"

namespace game {

enum class ePremiumBonus { INCOME_BONUS, SPEED_BONUS, CAPACITY_BONUS };
ENUM_NAMES(ePremiumBonus, INCOME_BONUS, SPEED_BONUS, CAPACITY_BONUS);

/// Which generator a premium bonus improves, how, and for how many gems.
class IPremiumBonusStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string GeneratorId() const = 0;
    /// The name of its `ePremiumBonus`, and of the stat that it raises.
    virtual std::string BonusId() const = 0;
    virtual float BonusValue() const = 0;
    virtual int Price() const = 0;
    /// One without a price only stays with those who have it.
    bool IsForSale() const { return Price() > 0; }
};

/// The state of a premium bonus.
class IPremiumBonusModel : public virtual Object {
public:
    virtual Ref<IPremiumBonusStaticModel> StaticModel() const = 0;
    virtual bool IsUnlocked() const = 0;
};

/// One premium bonus.
class IPremiumBonusController : public virtual Object {
public:
    virtual Ref<IPremiumBonusModel> Model() const = 0;
    /// Applies it, and has its ride show that.
    virtual void Unlock() = 0;
};

struct PremiumBonusPersistentData {
    static void Describe(Type<PremiumBonusPersistentData>& type);

    std::string id;
    bool isUnlocked = false;
};

/// The bonuses that were bought, as the save keeps them.
class PremiumBonusesSystemPersistetData : public virtual Object {
public:
    static void Describe(Type<PremiumBonusesSystemPersistetData>& type);

    List<PremiumBonusPersistentData> premiumBonuses;
};

/// Bonuses of single rides that are bought once, with gems.
class IPremiumBonusesSystem : public virtual Object {
public:
    using Filter = std::function<bool(const IPremiumBonusController&)>;

    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    virtual Ref<IPremiumBonusController> Find(const std::string& id) const = 0;
    virtual List<Ref<IPremiumBonusController>> Find(const Filter& filter) const = 0;
    virtual Ref<IPremiumBonusController> FindFirst(const Filter& filter) const = 0;

    virtual Ref<PremiumBonusesSystemPersistetData> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<PremiumBonusesSystemPersistetData>& record) = 0;
};

/// Binds the premium bonuses.
struct PremiumBonusesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
