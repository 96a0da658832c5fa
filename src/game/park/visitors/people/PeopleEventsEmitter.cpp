/*
 * Turns what visitors do into rewards. Tickets and toilet visits share one path: EarnsEventPoints
 * lets through special clients while an event is active, and AddEventPoints books the result on
 * the current event. Leaving a ride goes another way, to the stars of the orders, and depends on
 * chance rather than on who the visitor is.
 */
#include "game/park/visitors/people/PeopleEventsEmitter.h"

#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkEffects.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/ui/IOrdersUIService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"

namespace game {

DESCRIBE(PeopleEventsEmitter) {
    INJECT(_managersEventsService, _perksSystem, _orderSystem, _bonusesSystem, _ordersUIService);
}

void PeopleEventsEmitter::OnTicketsBuyed(IPeopleController& visitor, GeneratorControllerBase& generator) {
    if (EarnsEventPoints(visitor)) {
        AddEventPoints(_managersEventsService->GetPointsGenerated(visitor.GetId(), generator.GetId()));
    }
}

void PeopleEventsEmitter::OnPeopleComeToWC(IPeopleController& visitor, const Ref<WCController>& wc) {
    if (!EarnsEventPoints(visitor)) {
        return;
    }

    const float points = PerkEffects::TotalValue(*_perksSystem, ePerkControllerType::VISITORS_BATH_POINTS);
    AddEventPoints(ManagerEventPointsData::Plain(points, visitor.GetId()));
}

void PeopleEventsEmitter::OnPeopleExitRide(IPeopleController& visitor) {
    const Ref<IOrderSettingsStaticModel> settings = _orderSystem->GetDefaultSettings();
    if (!settings || !_orderSystem->IsActive()) {
        return;
    }

    // The bonus is a factor with a floor of 1, so it can't lower the amount: 4 stars with a bonus
    // of 1.5 give 6, and with a bonus of 0 still 4.
    const float increase = std::max(_bonusesSystem->GetGlobalBonus(BonusesConstants::STAR_ICREASE_BONUS), 1.0f);
    const int stars = RoundToInt(increase * static_cast<float>(settings->ClientStarAmount()));
    if (settings->ClientStarChance() > Random::Value()) {
        _ordersUIService->ShowStarOnPeople(visitor, stars);
        _orderSystem->AddStars(stars);
    }
}

bool PeopleEventsEmitter::EarnsEventPoints(const IPeopleController& visitor) const {
    // The event is checked first, so the model is read only while one is active.
    return _managersEventsService->HasActiveEvent() && visitor.GetModel()->IsManagerEventSpecialClient();
}

void PeopleEventsEmitter::AddEventPoints(const ManagerEventPointsData& points) {
    // Callers must have passed EarnsEventPoints, because the current event is used here without a
    // null check. Zero or negative points leave the progress alone, and 2.6 points count as 3.
    if (points.FinalPoints > 0) {
        _managersEventsService->CurrentEvent()->AddProgress(RoundToInt(points.FinalPoints), points);
    }
}

} // namespace game
