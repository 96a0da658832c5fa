/*
 * Wraps records of the roulette's static tables in small read-only objects. A lookup by id finds
 * the record in MarketGameStaticModel and hands it to a new wrapper, whose getters read the
 * record's fields when asked. The key lists give the ids to look up, and RouletteSystem takes the
 * order of the tier keys as the order of the day's wheels.
 */
#include "game/features/roulette/RouletteStaticModelsRepository.h"

#include "game/features/roulette/GameRouletteRewardStaticModel.h"
#include "game/features/roulette/GameRouletteTierStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

std::string RouletteTierStaticModel::Id() const {
    return _record->id;
}

List<std::string> RouletteTierStaticModel::RewardIds() const {
    return _record->rewards_ids;
}

List<std::string> RouletteTierStaticModel::ResourceNameActivationCost() const {
    return _record->resource_name_activation_cost;
}

// Runs parallel to ResourceNameActivationCost: the price at index 1 belongs to the name at index
// 1.
List<float> RouletteTierStaticModel::ResourceAmountActivationCost() const {
    return _record->resource_amount_activation_cost;
}

std::string RouletteRewardStaticModel::Id() const {
    return _record->id;
}

std::string RouletteRewardStaticModel::Type() const {
    return _record->type;
}

std::string RouletteRewardStaticModel::InternalId() const {
    return _record->internal_id;
}

float RouletteRewardStaticModel::Amount() const {
    return _record->amount;
}

float RouletteRewardStaticModel::Weight() const {
    return _record->weight;
}

std::string RouletteRewardStaticModel::BaseColor() const {
    return _record->base_color;
}

std::string RouletteRewardStaticModel::GradientColor() const {
    return _record->gradient_color;
}

std::string RouletteRewardStaticModel::FrameColor() const {
    return _record->frame_color;
}

DESCRIBE(RouletteStaticModelsRepository) {
    INJECT(_staticModel);
}

Ref<IRouletteTierStaticModel> RouletteStaticModelsRepository::GetRouletteTier(const std::string& id) const {
    const Ref<GameRouletteTierStaticModel> record = _staticModel->rouletteTiers.GetOr(id);
    // The test comes before the wrapping because the wrapper's getters read through their record
    // unchecked.
    return record ? New<RouletteTierStaticModel>(record) : nullptr;
}

Ref<IRouletteRewardStaticModel> RouletteStaticModelsRepository::GetRouletteReward(const std::string& id) const {
    const Ref<GameRouletteRewardStaticModel> record = _staticModel->rouletteRewards.GetOr(id);
    return record ? New<RouletteRewardStaticModel>(record) : nullptr;
}

// An id's position here is the tier index that RouletteSystem counts and saves, so reordering the
// table gives a saved index another wheel.
List<std::string> RouletteStaticModelsRepository::GetRouletteTiers() const {
    return _staticModel->rouletteTiers.Keys();
}

List<std::string> RouletteStaticModelsRepository::GetRouletteRewards() const {
    return _staticModel->rouletteRewards.Keys();
}

} // namespace game
