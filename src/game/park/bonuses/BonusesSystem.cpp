/*
 * Stores and sums bonuses by handing each call to a stat: the global ones live in a single
 * controller, the local ones in a controller for each owner. An update puts a modifier that
 * carries its source's id on the stat, and a read takes the stat's total, so no sums are kept
 * here.
 */
#include "game/park/bonuses/BonusesSystem.h"

namespace game {

float BonusesSystem::GetGlobalBonus(const std::string& bonusId) {
    return _globalController.GetStat(bonusId).TotalValue();
}

float BonusesSystem::GetLocalBonus(const std::string& ownerId, const std::string& bonusId) {
    return LocalStat(ownerId, bonusId).TotalValue();
}

float BonusesSystem::GetLocalAndGlobalBonus(const std::string& ownerId, const std::string& bonusId) {
    return GetGlobalBonus(bonusId) + GetLocalBonus(ownerId, bonusId);
}

void BonusesSystem::UpdateGlobalBonus(const std::string& bonusId, const std::string& sourceId, float value) {
    // With 0.2 from one source and 0.3 from another the bonus is 0.5; a new 0.1 from the first
    // replaces its 0.2 and gives 0.4.
    _globalController.GetStat(bonusId).Modifiers().AddOrReplaceModifier(New<stats::StatFlatModifier>(sourceId, value));
}

void BonusesSystem::UpdateLocalBonus(const std::string& ownerId, const std::string& bonusId,
                                     const std::string& sourceId, float value) {
    LocalStat(ownerId, bonusId).Modifiers().AddOrReplaceModifier(New<stats::StatFlatModifier>(sourceId, value));
}

void BonusesSystem::RemoveGlobalBonus(const std::string& bonusId, const std::string& sourceId) {
    _globalController.GetStat(bonusId).Modifiers().RemoveModifier(sourceId);
}

void BonusesSystem::RemoveLocalBonus(const std::string& ownerId, const std::string& bonusId,
                                     const std::string& sourceId) {
    LocalStat(ownerId, bonusId).Modifiers().RemoveModifier(sourceId);
}

void BonusesSystem::RemoveAllLocalBonuses(const std::string& ownerId) {
    // Drops the owner's controller with all its stats; the next call for that owner starts from an
    // empty one.
    _stats.Remove(ownerId);
}

stats::IStat& BonusesSystem::LocalStat(const std::string& ownerId, const std::string& bonusId) {
    // Creates the owner's controller when there is none, so even a read or a removal adds an entry
    // for an unknown owner. The reference leads into _stats: use it at once and do not keep it
    // past RemoveAllLocalBonuses.
    return _stats.GetOrAdd(ownerId).GetStat(bonusId);
}

void BonusesInstaller::InstallBindings(Container& container) {
    container.Bind<IBonusesSystem>().To<BonusesSystem>();
}

} // namespace game
