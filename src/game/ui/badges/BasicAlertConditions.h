#pragma once

#include "game/ui/badges/AlertIndicator.h"

namespace game {

/// A condition whose badge shows "!".
class MarkingAlertCondition : public Component, public IBadgeConditional {
public:
    int GetAlertAmount() override { return 0; }
};

/// A condition whose badge shows while it has something to count.
class CountingAlertCondition : public Component, public IBadgeConditional {
public:
    bool ShouldBadgeBeVisible() override { return GetAlertAmount() > 0; }
};

} // namespace game
