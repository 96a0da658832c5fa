/*
 * Answers lookups of season passes from two sources: the static tables for passes and rewards, and
 * the dynamic model for the player's records. Lookups of a single table row go through Reported,
 * so a miss leaves a log entry; the full lists are returned as they are.
 */
#include "game/features/season_pass/SeasonPassRepository.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

template <class Row>
Ref<Row> Reported(const Ref<Row>& row, const char* kind, const std::string& id) {
    if (!row) {
        Debug::LogError(fmt::format("No {} with id {} was found in the static mdoel", kind, id));
    }
    return row;
}

} // namespace

DESCRIBE(SeasonPassRepository) {
    INJECT(_staticModel, _dynamicModel);
}

Ref<GalvoraSeasonPassEventStaticModel> SeasonPassRepository::GetSeasonPass(const std::string& id) const {
    return Reported(_staticModel->seasonPasses.GetOr(id), "seasonPass", id);
}

List<Ref<GalvoraSeasonPassEventStaticModel>> SeasonPassRepository::GetSeasonPasses() const {
    return _staticModel->seasonPasses.Values();
}

Ref<SeasonPassRewardStaticModel> SeasonPassRepository::GetSeasonPassReward(const std::string& id) const {
    return Reported(_staticModel->seasonPassRewards.GetOr(id), "seasonPassReward", id);
}

List<Ref<SeasonPassRewardStaticModel>> SeasonPassRepository::GetSeasonPassRewards() const {
    return _staticModel->seasonPassRewards.Values();
}

Ref<SeasonPassEventDynamicModel> SeasonPassRepository::GetSeasonPassDynamicModel(const std::string& staticId) const {
    Ref<SeasonPassEventDynamicModel> record = _dynamicModel->GetSeasonPassEvent(staticId);
    if (!record) {
        // A missing record is normal here, and so is not logged. The new one is not added to
        // _dynamicModel.
        record = New<SeasonPassEventDynamicModel>();
        record->staticId = staticId;
    }
    return record;
}

} // namespace game
