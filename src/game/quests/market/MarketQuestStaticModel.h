/*
 * Holds the template data of a park quest as plain public fields. Texts and arrays start empty and
 * showGoButton starts false, so a template that sets none of them still has defined values.
 */
#pragma once

#include "game/data/quests/QuestStaticModel.h"

namespace game::quests {

/// The template of a quest of the park.
class MarketQuestStaticModel : public QuestStaticModel {
public:
    static void Describe(Type<MarketQuestStaticModel>& type);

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

} // namespace game::quests
