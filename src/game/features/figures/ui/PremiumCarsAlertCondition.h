#pragma once

#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class IEpicResearchesUIService;

/// A premium car has levels that the player has not seen.
class PremiumCarsAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<PremiumCarsAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
};

} // namespace game
