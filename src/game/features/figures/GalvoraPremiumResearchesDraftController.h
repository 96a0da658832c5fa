#pragma once

#include "game/features/boosters/drafts/DraftController.h"
#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

class GalvoraGameStaticModelProvider;
class MarketGameDynamicModel;
class MarketGameStaticModel;
class MarketSystem;

/// The figures whose tokens are on offer: those of the whole park, and those of rides that the player has built, while
/// they have something left to give.
class GalvoraPremiumResearchesDraftController : public DraftController<PremiumResearchStaticModel> {
public:
    static void Describe(Type<GalvoraPremiumResearchesDraftController>& type);

    using DraftController::GetCandidates;
    List<Ref<PremiumResearchStaticModel>> GetCandidates(eResearchType candidateType) const;

    /// Draws them first if there are none, as for a new player.
    List<Ref<PremiumResearchStaticModel>> GetOrDrawCandidates();

    void RerollCandidate(const PremiumResearchStaticModel& candidate) { Reroll(candidate.id, PoolFor(0)); }

    /// Whether a reroll of all would bring any other.
    bool HasOthers() const;

protected:
    List<std::string> PoolFor(int place) const override;
    Ref<PremiumResearchStaticModel> Find(const std::string& id) const override;
    int DrawAmount(const std::string& id) const override;
    void RerollAutomatically() override { RerollAllCandidates(); }
    bool RerollUseless() override;

private:
    bool IsEligible(const PremiumResearchStaticModel& research) const;
    bool HasSomethingToGive(const PremiumResearchStaticModel& research) const;

    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
