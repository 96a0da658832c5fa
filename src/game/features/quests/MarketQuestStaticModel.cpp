#include "game/features/quests/MarketQuestStaticModel.h"

#include "engine/core/JsonMapper.h"

namespace game {

namespace {

template <class T>
T AtOrDefault(const List<T>& list, int index) {
    return list.HasIndex(index) ? list[index] : T();
}

} // namespace

DESCRIBE(MarketQuestRewardStaticModel) {
    FIELDS(type, icon, value);
}

DESCRIBE(MarketQuestStaticModel) {
    FIELDS(clientRewardResource, clientRewardAmount, icon, statisticsRequired, statisticsRequiredValues, variant,
           navigationType, navigationId, showGoButton, island, rewards);
}

std::string MarketQuestStaticModel::GetParameter(int index) const {
    return AtOrDefault(goal_parameter, index);
}

double MarketQuestStaticModel::GetTargetValueDouble(int index) const {
    return AtOrDefault(goal_value_float, index);
}

EQuestContext MarketQuestStaticModel::GetContext(int index) const {
    return ParseEnum<EQuestContext>(AtOrDefault(goal_context, index)).value_or(EQuestContext::NONE);
}

std::string MarketQuestStaticModel::GetResourceRewardId(int index) const {
    for (const std::string& id : {AtOrDefault(clientRewardResource, index), AtOrDefault(reward_resource, index)}) {
        if (!id.empty()) {
            return id;
        }
    }
    return "none";
}

int MarketQuestStaticModel::GetResourceRewardAmount(int index) const {
    const int clientAmount = GetClientResourceRewardAmount(index);
    return clientAmount > 0 ? clientAmount : std::max(AtOrDefault(reward_amount, index), 0);
}

int MarketQuestStaticModel::GetClientResourceRewardAmount(int index) const {
    return AtOrDefault(clientRewardAmount, index);
}

List<MarketQuestRewardStaticModel> MarketQuestStaticModel::Rewards() const {
    try {
        return FromJson<List<MarketQuestRewardStaticModel>>(Json::Parse(rewards));
    } catch (const JsonError&) {
        return {};
    }
}

Map<std::string, double> MarketQuestStaticModel::requirements() const {
    Map<std::string, double> least;
    for (int index = 0; statisticsRequired.HasIndex(index) && statisticsRequiredValues.HasIndex(index); ++index) {
        least.Set(statisticsRequired[index], statisticsRequiredValues[index]);
    }
    return least;
}

} // namespace game
