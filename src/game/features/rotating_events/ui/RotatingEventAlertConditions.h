#pragma once

#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class IRotatingEventQuestsSystem;
class RotatingEventsService;

/// Prizes of the rotating event that can be claimed.
class RotatingEventPrizesAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<RotatingEventPrizesAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<RotatingEventsService> _rotatingEventsService;
};

/// Quests of the rotating event that can be claimed.
class RotatingEventQuestsAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<RotatingEventQuestsAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<IRotatingEventQuestsSystem> _questsSystem;
};

} // namespace game
