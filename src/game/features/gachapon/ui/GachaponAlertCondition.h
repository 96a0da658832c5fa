#pragma once

#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class IGachaponService;

/// Tickets for the gachapon.
class GachaponAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<GachaponAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<IGachaponService> _gachaponService;
};

} // namespace game
