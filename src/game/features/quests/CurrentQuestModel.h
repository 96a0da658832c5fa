#pragma once

#include "game/features/quests/EQuestContext.h"

namespace game {

/// The progress of the quest in one slot of a group. It is saved with the park, and the server never sees it.
class CurrentQuestModel : public virtual Object {
public:
    static constexpr const char* NO_QUEST = "-1";

    static void Describe(Type<CurrentQuestModel>& type);

    /// The statistic, with what it had reached before each of its drops.
    double OffsetedStatisticValue() const {
        return context == EQuestContext::GLOBAL ? statisticValue : statisticValue + progressOffsetAfterPrestige;
    }
    double VisualObjective() const { return std::max(objective - startCounter, 1.0); }

    std::string currentQuestId = NO_QUEST; ///< Of the player's record, not of the template.
    EQuestContext context = EQuestContext::NONE;
    double progress = 0; ///< From 0 to 1, where it stays until the claim.
    std::string visualProgress;
    std::string statistic;
    double startCounter = 0;
    double objective = 0;
    double statisticValue = 0;
    double progressOffsetAfterPrestige = 0;
    double moneyPrize = 0; ///< Fixed when the quest is completed.
};

} // namespace game
