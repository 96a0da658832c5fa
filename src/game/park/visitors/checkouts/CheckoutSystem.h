#pragma once

#include "game/Game.h"

namespace game {

class CheckoutController;
class GeneratorControllerBase;
class GeneratorModelCommon;
class MarketGameDynamicModel;
class MarketSystem;
class PeopleSystem;
class RotatingEventsService;

/// Shares the arriving visitors out among the island's entrances, which are also called checkouts and cashiers.
class CheckoutSystem : public Component {
public:
    static constexpr const char* EVENT_SPECIAL_CHECKOUT_RESEARCH_NAME = "EVENT_ENTRANCE";
    static constexpr std::array SPECIAL_CHECKOUTS_ZONE_NAMES{"EVENT_SECURITY7", "EVENT_SECURITY8"};

    static void Describe(Type<CheckoutSystem>& type);

    /// Any other kind of controller is ignored.
    void AddCheckout(const Ref<GeneratorControllerBase>& controller);
    void DeleteAllCheckouts() { _checkouts.Clear(); }

    /// Sends each who waits to the shortest queue. With no room anywhere they leave angry, unless a boost is on.
    void PlacePeopleOnCheckouts();

    /// Brings the two entrances that a research gives to its event's island up to the research's level.
    void CheckSpecialCheckouts();

    const List<Ref<CheckoutController>>& CheckoutControllers() const { return _checkouts; }
    List<Ref<CheckoutController>> GetBuiltCheckouts() const;
    Ref<CheckoutController> GetNonPremiuNextCheckoutToBuild() const;

    /// Of all the entrances, built or not.
    double GetCheckoutsClientPerMin() const;
    List<Ref<GeneratorModelCommon>> GetCurrentNonPremiumBuiltCashiers() const { return GetBuiltCashiers(false); }
    List<Ref<GeneratorModelCommon>> GetCurrentPremiumCashiers() const { return GetBuiltCashiers(true); }

    /// The island's first entrance, built or not.
    Ref<GeneratorModelCommon> GetFirstBuiltCashier() const;

private:
    Ref<CheckoutController> FindShortestQueue() const;
    List<Ref<GeneratorModelCommon>> GetBuiltCashiers(bool arePremium) const;

    Inject<MarketSystem> _marketSystem;
    Inject<PeopleSystem> _peopleSystem;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<RotatingEventsService> _rotatingEventsService;

    List<Ref<CheckoutController>> _checkouts;
    List<int> _peopleKeepWaiting;
};

} // namespace game
