/*
 * Maps a reward's table row to its fields, and turns its textual type into a prize kind on
 * request.
 */
#include "game/features/season_pass/SeasonPassRewardStaticModel.h"

#include "game/features/prizes/PrizeData.h"
#include "game/features/season_pass/SeasonPassConstants.h"

namespace game {

DESCRIBE(SeasonPassRewardStaticModel) {
    FIELDS(id, goal, type, amount);
    // These three have underscores in the data, so their names are given explicitly.
    FIELD_AS(internalId, "internal_id");
    FIELD_AS(isPremium, "is_premium");
    FIELD_AS(isElite, "is_elite");
}

ePrizeType SeasonPassRewardStaticModel::Kind() const {
    // Built on the first call and then shared by all rewards. A type that is not listed gives
    // UNKOWN.
    static const Map<std::string, ePrizeType> Kinds{
        {SeasonPassConstants::PRIZE_TYPE_BOOSTER, ePrizeType::BOOSTER},
        {SeasonPassConstants::PRIZE_TYPE_GACHA, ePrizeType::GACHA},
        {SeasonPassConstants::PRIZE_TYPE_ITEM, ePrizeType::ITEM},
        {SeasonPassConstants::PRIZE_TYPE_RESEARCH, ePrizeType::PREMIUM_RESEARCH},
        {SeasonPassConstants::PRIZE_TYPE_RESOURCE, ePrizeType::RESOURCE},
        {SeasonPassConstants::PRIZE_TYPE_GENERATOR_MANAGER, ePrizeType::MANAGER},
    };
    return Kinds.GetOr(type, ePrizeType::UNKOWN);
}

} // namespace game
