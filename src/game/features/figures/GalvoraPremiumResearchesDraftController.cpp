/*
 * Decides which premium researches the draft may offer and how many tokens of each. The base class
 * keeps the candidates and calls the overrides here for the pool, the lookup and the amount. A
 * research enters the pool if its group allows it, its shops are in reach and it still has
 * something to give; that last test also finds drawn candidates that have become useless.
 */
#include "game/features/figures/GalvoraPremiumResearchesDraftController.h"

#include "game/features/figures/ResearchProgress.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GalvoraPremiumResearchesDraftController) {
    INJECT(_staticModelProvider, _gameStaticModel, _gameDynamicModel, _marketSystem);
}

List<Ref<PremiumResearchStaticModel>>
GalvoraPremiumResearchesDraftController::GetCandidates(eResearchType candidateType) const {
    // This filters the present candidates and does not start a draw; GetOrDrawCandidates does
    // that.
    return GetCandidates().Where([&](const auto& research) { return research->Type() == candidateType; });
}

List<Ref<PremiumResearchStaticModel>> GalvoraPremiumResearchesDraftController::GetOrDrawCandidates() {
    if (_candidates.IsEmpty()) {
        GenerateCandidates();
    }
    return GetCandidates();
}

bool GalvoraPremiumResearchesDraftController::HasOthers() const {
    // With a pool of A, B and C and candidates A and B, C makes this true; with a pool of A and B
    // alone it is false.
    return PoolFor(0).Any([this](const std::string& id) { return !_candidates.Contains(id); });
}

bool GalvoraPremiumResearchesDraftController::RerollUseless() {
    // The useless ones are gathered before the loop, because each reroll changes the candidates.
    // Replacements come from PoolFor, which admits only researches that pass the same test.
    const auto useless = GetCandidates().Where([this](const auto& figure) { return !HasSomethingToGive(*figure); });
    for (const Ref<PremiumResearchStaticModel>& figure : useless) {
        RerollCandidate(*figure);
    }
    return !useless.IsEmpty();
}

List<std::string> GalvoraPremiumResearchesDraftController::PoolFor(int place) const {
    // Every place shares one pool, which is why callers here can pass 0. The ids are keys of the
    // very map that Find searches, so its result can be dereferenced.
    return _gameStaticModel->premiumResearches.Keys().Where([this](const auto& id) { return IsEligible(*Find(id)); });
}

bool GalvoraPremiumResearchesDraftController::IsEligible(const PremiumResearchStaticModel& research) const {
    const auto isInReach = [this](const std::string& shop) {
        // "none" and island ids pass at once. Anything else is taken as a ride, which must be
        // found and must have been built at some time, even if it is not standing now.
        if (shop == "none" || _staticModelProvider->GetIslandStaticModel(shop)) {
            return true;
        }
        const Ref<GeneratorModelBase> ride = _marketSystem->FindModel(shop);
        return ride && _marketSystem->HasGeneratorEverBeenBuilt(ride);
    };
    // An empty shop list means no restriction. Otherwise one shop in reach is enough: for rides A
    // and B with only B ever built, the research is eligible.
    return research.group >= 0 && (research.shop.IsEmpty() || research.shop.Any(isInReach)) &&
           HasSomethingToGive(research);
}

bool GalvoraPremiumResearchesDraftController::HasSomethingToGive(const PremiumResearchStaticModel& research) const {
    const bool isForExpansions = research.Type() == eResearchType::EVOLUTION_COST_MULT;
    const Ref<IslandModel> latestIsland =
        _marketSystem->GetIslandModel(_marketSystem->GetLastNonEventIslandUnlockedId());
    // A maxed research has nothing left. One that cheapens expansions is also pointless once the
    // latest non-event island has reached its last evolution; the island is dereferenced only for
    // that type.
    return !ResearchProgress(research, _gameDynamicModel->GetPremiumResearch(research.id)).isMaxed &&
           !(isForExpansions && latestIsland->LastEvolutionReached());
}

Ref<PremiumResearchStaticModel> GalvoraPremiumResearchesDraftController::Find(const std::string& id) const {
    return _gameStaticModel->premiumResearches.GetOr(id);
}

int GalvoraPremiumResearchesDraftController::DrawAmount(const std::string& id) const {
    const Ref<PremiumResearchPricingStaticModel> pricing = _gameStaticModel->premiumResearchesPricing.GetOr(id);
    // A research without a pricing entry is offered one token at a time.
    if (!pricing) {
        return 1;
    }
    // A float is drawn and then rounded, so both limits can occur. From 1 to 3, draws between 1.5
    // and 2.5 give 2, while 1 and 3 each get a stretch half as wide.
    return ToInt(
        Round(Random::Range(static_cast<float>(pricing->min_amount), static_cast<float>(pricing->max_amount))));
}

} // namespace game
