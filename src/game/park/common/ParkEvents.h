/*
 * Plain message structs that the park's systems send and receive by type. Many carry nothing, so
 * their arrival is the whole message. Others hold Refs to the controller, model, menu or view
 * concerned, or a level, an amount or an id. The fields start out as zero, empty or unset, so a
 * sender has to fill them before publishing. The classes behind the Refs are only declared ahead
 * here, so a listener that uses one has to include its header.
 */
#pragma once

// What the park's systems tell each other over the message bus.

#include "game/Game.h"

namespace game {

class CarController;
class CheckoutController;
class GeneratorControllerBase;
class GeneratorModelBase;
class IPeopleController;
class MarketMenu;
class MoneyVanView;

// The market.

struct GameStartedEvent {};
struct MoneyAddedEvent {
    double DeltaAmount = 0;
    double TotalAmount = 0;
};
struct MarketEvolvedEvent {
    int evolution = 0;
};
struct EvolutionTutorialFinishedEvent {};
struct ChangeIslandEvent {
    std::string id;
};

// Purchases.

struct ShopBuildEvent {
    Ref<GeneratorControllerBase> Generator;
};
struct ProductUpgradedEvent {
    Ref<GeneratorControllerBase> Generator;
    int Level = 0;
};
struct ShopProductChangedEvent {
    Ref<GeneratorModelBase> generator;
    int productIndex = 0;
};
struct HireEmployeeEvent {
    Ref<GeneratorControllerBase> Generator;
};
struct QueueExpandedEvent {
    Ref<GeneratorControllerBase> Generator;
};
struct SpeedLevelUpEvent {
    Ref<GeneratorControllerBase> Generator;
};
// Carries the generator's model, while ShopBuildEvent and HireEmployeeEvent carry its controller,
// so a handler for one kind cannot simply be reused for the other.
struct CheckoutSecurityHiredEvent {
    Ref<GeneratorModelBase> Generator;
};
struct ParkingMarketingUpgradedEvent {
    int Level = 0;
    Ref<GeneratorModelBase> Generator;
};
struct ParkingUpgradedEvent {};
struct ParkingCamerasBought {};
struct ParkingSecurityBought {};
struct CampaignPurchasedEvent {};

// Visitors and vehicles.

struct PeopleSpawnedFromCarEvent {
    // The setters let the people and the car be filled in one after the other; between the two
    // calls one Ref is still unset.
    void SetPeople(const Ref<IPeopleController>& people) { People = people; }
    void SetCar(const Ref<CarController>& car) { Car = car; }

    Ref<IPeopleController> People;
    Ref<CarController> Car;
};
struct PeoplePayInCheckoutEvent {
    Ref<IPeopleController> People;
    Ref<CheckoutController> Checkout;
};
struct PeopleCheckoutStartedEvent {};
struct PeopleCheckoutFinishedEvent {};
struct PeopleBuyTicketEvent {};
struct PeopleBuyProductStartedEvent {};
struct PeopleBuyProductFinishedEvent {};
struct MoneyVanClaimedEvent {
    Ref<MoneyVanView> VanView;
};

// Orders.

struct OrderStartedEvent {
    std::string orderSlotId;
};
struct OrderFinishedEvent {
    std::string orderSlotId;
};
struct OrderClaimedEvent {
    std::string orderSlotId;
};
struct OrderStarsAddedEvent {};

// Menus. Those about opening and closing come when the animation has ended.

struct MenuOpentEvent {
    Ref<MarketMenu> Menu;
};
// Says nothing about whether another menu takes this one's place; MenusSettledEvent is the one
// that does.
struct MenuClosedEvent {
    Ref<MarketMenu> Menu;
};
struct PopUpOpenedEvent {
    Ref<MarketMenu> Popup;
};
struct PopUpClosedEvent {
    Ref<MarketMenu> Popup;
};
/// This menu has closed and no other took its place. What opens by itself waits for this.
struct MenusSettledEvent {
    Ref<MarketMenu> Menu;
};
struct SubMenuOpenedEvent {
    std::string SubMenuName;
};
struct ButtonClickedEvent {
    std::string ButtonName;
};
struct FreeDraftClickedEvent {};
struct PermanentResearchUpgradeClickedEvent {};
struct DorodeDavuraRewardClaimEvent {};
struct GrandRewardsTabSelectedEvent {};
struct IslandTabSelectedEvent {};
struct RadioTabSelectedEvent {};
struct ShopTabSelectedEvent {};

} // namespace game
