#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

/// Which generator a premium bonus improves, and how.
class IPremiumBonusStaticModel : public virtual Object {
public:
    virtual std::string GeneratorId() const = 0;
    virtual std::string BonusId() const = 0;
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
};

class PremiumBonusesSystemPersistetData : public PendingRecord {};

/// Bonuses of single rides that are bought with gems.
class IPremiumBonusesSystem : public virtual Object {
public:
    virtual Ref<IPremiumBonusController>
    FindFirst(const std::function<bool(const IPremiumBonusController&)>& predicate) const = 0;
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<PremiumBonusesSystemPersistetData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<PremiumBonusesSystemPersistetData>& record) = 0;
};

/// Binds the premium bonuses.
struct PremiumBonusesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
