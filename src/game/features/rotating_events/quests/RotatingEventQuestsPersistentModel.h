#pragma once

#include "game/Game.h"

namespace game {

/// A quest in the save.
class RotatingEventQuestPersistentModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventQuestPersistentModel>& type);

    std::string id;
    double startGoalValue = 0;
    double currentGoalValue = 0;
    bool isClaimed = false;
    bool isActive = false;
    bool isPremium = false;
    bool isDaily = false;
    std::string templateId;
    std::string goalContext;
    std::string goalParameter;
    double goalValue = 0;
    int pointsReward = 0;
    int startDay = 0;
    int endDay = 0;
    std::string navigationType;
    std::string navigationId;
    std::string icon;
};

/// The quests in the save, and the event that they were dealt for.
class RotatingEventQuestsPersistentModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventQuestsPersistentModel>& type);

    std::string currentEventDynamicId;
    List<Ref<RotatingEventQuestPersistentModel>> quests;
};

} // namespace game
