/*
 * Declares the store behind IBonusesSystem and the installer that binds it, so that users such as
 * BonusesShortcuts depend on the interface alone. Global and local bonuses are kept apart and meet
 * only in GetLocalAndGlobalBonus, which adds the two totals: 0.2 for the park and 0.1 for the
 * owner give 0.3.
 */
#pragma once

#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/statistics/StatsController.h"

namespace game {

/// Keeps each bonus as a stat, and each source as a modifier of it. Nothing is saved.
class BonusesSystem : public IBonusesSystem {
public:
    float GetGlobalBonus(const std::string& bonusId) override;
    float GetLocalBonus(const std::string& ownerId, const std::string& bonusId) override;
    float GetLocalAndGlobalBonus(const std::string& ownerId, const std::string& bonusId) override;
    void UpdateGlobalBonus(const std::string& bonusId, const std::string& sourceId, float value) override;
    void UpdateLocalBonus(const std::string& ownerId, const std::string& bonusId, const std::string& sourceId,
                          float value) override;
    void RemoveGlobalBonus(const std::string& bonusId, const std::string& sourceId) override;
    void RemoveLocalBonus(const std::string& ownerId, const std::string& bonusId, const std::string& sourceId) override;
    void RemoveAllLocalBonuses(const std::string& ownerId) override;

private:
    // The shared way to a local bonus for reads, updates and removals. It may add the owner to
    // _stats, so the getters that use it cannot be const.
    stats::IStat& LocalStat(const std::string& ownerId, const std::string& bonusId);

    // An owner stays here until RemoveAllLocalBonuses, even after its last single bonus is
    // removed.
    Map<std::string, stats::StatsController> _stats; ///< By owner.
    stats::StatsController _globalController;
};

/// Binds the bonuses.
struct BonusesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
