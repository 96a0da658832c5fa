/*
 * Declares an alert condition whose amount is the ticket count, and leaves the use of that amount
 * to CountingAlertCondition.
 */
#pragma once

#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class IGachaponCurrencyService;

/// Tickets for the gachapon.
class GachaponAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<GachaponAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<IGachaponCurrencyService> _currencyService;
};

} // namespace game
