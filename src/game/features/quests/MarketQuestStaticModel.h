#pragma once

#include "game/base/data/quests/QuestStaticModel.h"
#include "game/features/quests/EQuestContext.h"

namespace game {

/// A reward as a quest's card shows it.
struct MarketQuestRewardStaticModel {
    static void Describe(Type<MarketQuestRewardStaticModel>& type);

    std::string type;
    std::string icon;
    std::string value;
};

/// The template of a quest of the park. A question about a goal or reward that it lacks gets a neutral answer.
class MarketQuestStaticModel : public QuestStaticModel {
public:
    static void Describe(Type<MarketQuestStaticModel>& type);

    std::string GetParameter(int index) const;
    double GetTargetValueDouble(int index) const;
    EQuestContext GetContext(int index) const;

    // The reward that the game pays, or else the one that the server does.
    std::string GetResourceRewardId(int index) const;
    int GetResourceRewardAmount(int index) const;
    int GetClientResourceRewardAmount(int index) const;
    std::string GetRewardMoneyType() const { return money_type.empty() ? "main" : money_type; }

    /// Empty when `rewards` is no list of them.
    List<MarketQuestRewardStaticModel> Rewards() const;

    /// The least value of each statistic at which the quest is offered.
    Map<std::string, double> requirements() const;

    Array<std::string> clientRewardResource;
    Array<int> clientRewardAmount;
    std::string icon;
    Array<std::string> statisticsRequired;
    Array<double> statisticsRequiredValues;
    std::string variant;
    std::string navigationType;
    std::string navigationId;
    bool showGoButton = false;
    std::string island;
    std::string rewards;
};

} // namespace game
