/*
 * Works out which kinds of visitors the current island has unlocked, by comparing the levels of
 * its generators with what each tier needs. Every query goes through GeneratorsOnIsland, which
 * picks out the tier's generators that the island has; the unlock checks then count those at the
 * required level, while the requirement text needs only their presence. Nothing is cached here, so
 * an answer follows the island's state at the time of the call.
 */
#include "game/park/visitors/people/PeopleTierService.h"

#include "engine/core/locale/Localization.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/PeopleTierStaticModelService.h"

namespace game {

DESCRIBE(PeopleTierService) {
    INJECT(_tiers, _marketSystem);
}

// A tier number without a record counts as locked.
bool PeopleTierService::IsTierUnlocked(int tier) const {
    const Ref<PeopleTierStaticModel> record = _tiers->GetTier(tier);
    return record && CountUnlockingGenerators(*record) > 0;
}

List<std::string> PeopleTierService::GetUnlockedPeople() const {
    List<std::string> kinds;
    for (const Ref<PeopleTierStaticModel>& tier : _tiers->GetTiers()) {
        // With two generators at the level, a tier of kinds A and B adds A, B, A, B; with none it
        // adds nothing.
        for (int left = CountUnlockingGenerators(*tier); left > 0; --left) {
            kinds.AddRange(tier->peopleInTier);
        }
    }
    return kinds;
}

std::string PeopleTierService::GetReadableRequirementForUnlockingPeople(const std::string& kind) const {
    std::string requirement;
    for (const Ref<PeopleTierStaticModel>& tier : _tiers->GetTiers()) {
        const List<Ref<GeneratorModelBase>> generators = GeneratorsOnIsland(*tier);
        // The loop goes on after a match, so the last fitting tier gives the text, named after the
        // last of its generators found here.
        if (tier->peopleInTier.Contains(kind) && !generators.IsEmpty()) {
            const std::string name = Localization::Get(generators.Last()->NameKey(), "SHOPS");
            requirement = Format(Localization::Get("UI_UNLOCK_TIER_REQUIREMENT", "UI"), name, tier->minGeneratorLevel);
        }
    }
    return requirement;
}

List<Ref<GeneratorModelBase>> PeopleTierService::GeneratorsOnIsland(const PeopleTierStaticModel& tier) const {
    List<Ref<GeneratorModelBase>> generators;
    for (const std::string& id : tier.generatorNeeded) {
        // Ids without a controller on this island are left out, and the order of generatorNeeded
        // is kept.
        if (const Ref<GeneratorControllerBase> controller =
                _marketSystem->CurrentIslandModel()->generatorControllers.GetOr(id)) {
            generators.Add(controller->Model());
        }
    }
    return generators;
}

int PeopleTierService::CountUnlockingGenerators(const PeopleTierStaticModel& tier) const {
    return GeneratorsOnIsland(tier).CountIf(
        [&](const Ref<GeneratorModelBase>& generator) { return generator->Level() >= tier.minGeneratorLevel; });
}

} // namespace game
