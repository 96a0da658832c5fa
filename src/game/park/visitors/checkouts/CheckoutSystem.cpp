/*
 * Empties the market's queue of waiting visitors into the entrances, each visitor going to the
 * shortest queue with room. The entrances come from AddCheckout and stay in the order they were
 * added, which settles ties and picks the next one to build. Apart from that, it raises the event
 * island's special entrances to their research's level, and answers questions about entrances,
 * some from its own list and some from the current island's zone list.
 */
#include "game/park/visitors/checkouts/CheckoutSystem.h"

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/visitors/checkouts/CheckoutController.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

DESCRIBE(CheckoutSystem) {
    INJECT(_marketSystem, _peopleSystem, _gameDynamicModel, _rotatingEventsService);
}

void CheckoutSystem::AddCheckout(const Ref<GeneratorControllerBase>& controller) {
    const Ref<CheckoutController> checkout = controller.As<CheckoutController>();
    // A second entry for the same entrance would count it twice in the totals.
    if (checkout && !_checkouts.Contains(checkout)) {
        _checkouts.Add(checkout);
    }
}

void CheckoutSystem::PlacePeopleOnCheckouts() {
    _peopleKeepWaiting.Clear();
    for (int id = _marketSystem->GetNextCheckoutInQueue(); id >= 0; id = _marketSystem->GetNextCheckoutInQueue()) {
        _marketSystem->RemoveFirstCheckoutQueue();
        // The id has already left the market's queue, so one without a controller is simply
        // dropped.
        const Ref<IPeopleController> visitor = _peopleSystem->GetControllerFor(id);
        if (!visitor) {
            continue;
        }

        // Placing a visitor lengthens that queue at once, so the next one in this loop is compared
        // against the new lengths.
        if (const Ref<CheckoutController> checkout = FindShortestQueue()) {
            checkout->Place(visitor);
        } else if (!_checkouts.IsEmpty() && _checkouts.First()->Model()->IsBoosted()) {
            // Held back until the loop is over: put back here, the id would come up again and the
            // loop might not end.
            _peopleKeepWaiting.Add(id);
        } else {
            _peopleSystem->GoToExit(id, ePersonExitState::ANGRY);
        }
    }

    for (int id : _peopleKeepWaiting) {
        _marketSystem->AddToCheckoutQueue(id);
    }
}

Ref<CheckoutController> CheckoutSystem::FindShortestQueue() const {
    Ref<CheckoutController> shortest;
    for (const Ref<CheckoutController>& checkout : _checkouts) {
        // Only a strictly shorter queue replaces the choice, so a tie goes to the entrance added
        // first: with lengths 3, 2 and 2 the second is chosen.
        if (checkout->CanPlaceNew() && (!shortest || checkout->GetQueueSize() < shortest->GetQueueSize())) {
            shortest = checkout;
        }
    }
    return shortest;
}

void CheckoutSystem::CheckSpecialCheckouts() {
    if (!_marketSystem->IsCurrentIslandEventIsland()) {
        return;
    }
    const Ref<PremiumResearchDynamicModel> research =
        _gameDynamicModel->GetPremiumResearch(EVENT_SPECIAL_CHECKOUT_RESEARCH_NAME);
    // The research has to belong to the event that is running now; one from another event raises
    // nothing.
    if (!research || research->level <= 0 ||
        research->eventID != _rotatingEventsService->eventController()->model->data->id) {
        return;
    }

    // This runs again at every refresh of the park, and must not raise them for nothing.
    for (const char* zone : SPECIAL_CHECKOUTS_ZONE_NAMES) {
        const Ref<GeneratorModelBase> entrance = _marketSystem->FindModel(zone);
        // Research at level 5 and an entrance at level 3 give 2 missing levels; an entrance with
        // no model gives 0.
        const int missingLevels = entrance ? research->level - entrance->Level() : 0;
        _marketSystem->TryToLevelUpGenerator(zone, /*shouldUpdateVisuals=*/true, /*setPrice=*/true, 0, missingLevels);
    }
}

List<Ref<CheckoutController>> CheckoutSystem::GetBuiltCheckouts() const {
    return _checkouts.Where([](const Ref<CheckoutController>& checkout) { return checkout->Model()->IsBuilt(); });
}

Ref<CheckoutController> CheckoutSystem::GetNonPremiuNextCheckoutToBuild() const {
    // Order of adding decides, not price. Null when every entrance is built or premium.
    return _checkouts.FindOrDefault([](const Ref<CheckoutController>& checkout) {
        return !checkout->Model()->IsBuilt() && !checkout->Model()->IsPremium();
    });
}

double CheckoutSystem::GetCheckoutsClientPerMin() const {
    double visitors = 0;
    for (const Ref<CheckoutController>& checkout : _checkouts) {
        visitors += checkout->Model()->GetCurrentPeopleProduction();
    }
    return visitors;
}

List<Ref<GeneratorModelCommon>> CheckoutSystem::GetBuiltCashiers(bool arePremium) const {
    List<Ref<GeneratorModelCommon>> cashiers;
    // Goes by the island's zone list and not by _checkouts, so the result does not depend on which
    // controllers have been added.
    for (const std::string& zone : _marketSystem->CurrentIslandModel()->staticModel->security) {
        const Ref<GeneratorModelCommon> cashier = _marketSystem->GetGeneratorModel(zone).As<GeneratorModelCommon>();
        if (cashier && cashier->IsBuilt() && cashier->IsPremium() == arePremium) {
            cashiers.Add(cashier);
        }
    }
    return cashiers;
}

Ref<GeneratorModelCommon> CheckoutSystem::GetFirstBuiltCashier() const {
    const List<std::string>& zones = _marketSystem->CurrentIslandModel()->staticModel->security;
    // Null when the island lists no entrances.
    return zones.IsEmpty() ? nullptr : _marketSystem->GetGeneratorModel(zones.First()).As<GeneratorModelCommon>();
}

} // namespace game
