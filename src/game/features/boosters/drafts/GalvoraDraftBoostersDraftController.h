/*
 * Gives the general draft its booster pools. Places of the offer go round the groups, and
 * rerolling a single booster stays within its own group.
 */
#pragma once

#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/boosters/drafts/DraftController.h"

namespace game {

class GalvoraInGameStaticModel;
class MarketGameStaticModel;

/// The boosters that the shop offers: one of each group in turn.
class GalvoraDraftBoostersDraftController : public DraftController<DraftBoosterStaticModel> {
public:
    static constexpr int GROUP_AMOUNT = 3;

    static void Describe(Type<GalvoraDraftBoostersDraftController>& type);

    using DraftController::GetCandidates;
    // This overload would hide the inherited one without parameters, which it calls itself, were
    // it not for the using-declaration above.
    List<Ref<DraftBoosterStaticModel>> GetCandidates(int group) const;

    /// The articles that sell the candidates.
    List<Ref<GalvoraInGameStaticModel>> GetCandidateIngames() const;
    // Goes by the booster's own group, not its position, which shifts when a deal skips a place.
    void RerollCandidate(const DraftBoosterStaticModel& candidate) { Reroll(candidate.id, Group(candidate.group)); }

protected:
    // Groups count from 1: places 0, 1 and 2 draw from groups 1, 2 and 3, and place 3 from group 1
    // again.
    List<std::string> PoolFor(int place) const override { return Group(place % GROUP_AMOUNT + 1); }
    Ref<DraftBoosterStaticModel> Find(const std::string& id) const override;

private:
    List<std::string> Group(int group) const;

    Inject<MarketGameStaticModel> _gameStaticModel;
};

} // namespace game
