/*
 * Declares the park, menu and shop events that tutorials react to, with a separate event type for
 * each handler. TutorialEventsService subscribes to such events on the message bus and calls
 * handlers of these names on TutorialSystem. Some are passed on only while a tutorial runs and
 * others at any time; that choice is made in the service and not here. The handlers return
 * nothing, so a listener cannot answer the sender through them.
 */
#pragma once

#include "game/park/common/ParkEvents.h"

namespace game {

/// What the tutorials hear of the park. Most of it goes to the graph that plays, as an event with a name.
class ITutorialEventsListener : public virtual Object {
public:
    // TutorialEventsService asks the system this before it passes on an event marked WhilePlaying.
    virtual bool IsAnyTutorialRunning() const = 0;

    virtual void OnPeopleSpawnedFromCar(const PeopleSpawnedFromCarEvent& event) = 0;
    virtual void OnPeoplePayInCheckout(const PeoplePayInCheckoutEvent& event) = 0;
    // Passed on even when no tutorial runs, as are OnMenuClosed, OnProductUpgraded, OnMoneyAdded,
    // OnShopBuild and OnPopupClosed, so their handlers cannot take a running tutorial for granted.
    virtual void OnMenuOpent(const MenuOpentEvent& event) = 0;
    virtual void OnMenuClosed(const MenuClosedEvent& event) = 0;
    virtual void OnProductUpgraded(const ProductUpgradedEvent& event) = 0;
    virtual void OnParkingUpgraded(const ParkingUpgradedEvent& event) = 0;
    virtual void OnEmployeeHire(const HireEmployeeEvent& event) = 0;
    virtual void OnMoneyVanClaimed(const MoneyVanClaimedEvent& event) = 0;
    virtual void OnMoneyAdded(const MoneyAddedEvent& event) = 0;
    virtual void OnShopBuild(const ShopBuildEvent& event) = 0;
    virtual void OnPeopleStartsBuyingProduct(const PeopleBuyProductStartedEvent& event) = 0;
    virtual void OnPeopleBuysTicket(const PeopleBuyTicketEvent& event) = 0;
    virtual void OnPeopleFinishesBuyingProduct(const PeopleBuyProductFinishedEvent& event) = 0;
    virtual void OnPeopleCheckoutStarted(const PeopleCheckoutStartedEvent& event) = 0;
    virtual void OnPeopleCheckoutFinished(const PeopleCheckoutFinishedEvent& event) = 0;
    virtual void OnRadioTabSelected(const RadioTabSelectedEvent& event) = 0;
    virtual void OnGrandRewardsTabSelected(const GrandRewardsTabSelectedEvent& event) = 0;
    virtual void OnDorodeDavuraRewardClaimed(const DorodeDavuraRewardClaimEvent& event) = 0;
    virtual void OnIslandTabSelected(const IslandTabSelectedEvent& event) = 0;
    virtual void OnShopTabSelected(const ShopTabSelectedEvent& event) = 0;
    virtual void OnChangeIsland(const ChangeIslandEvent& event) = 0;
    virtual void OnCampaignPurchased(const CampaignPurchasedEvent& event) = 0;
    virtual void OnEvolutionTutorialFinished(const EvolutionTutorialFinishedEvent& event) = 0;
    // Unlike OnPopupClosed, this is passed on only while a tutorial runs.
    virtual void OnPopupOpened(const PopUpOpenedEvent& event) = 0;
    virtual void OnPopupClosed(const PopUpClosedEvent& event) = 0;
    virtual void OnDraftBoosterClicked(const FreeDraftClickedEvent& event) = 0;
    virtual void OnButtonClicked(const ButtonClickedEvent& event) = 0;
    virtual void OnPermanentResearchUpgradeClicked(const PermanentResearchUpgradeClickedEvent& event) = 0;
    virtual void OnParkingMarketingUpgraded(const ParkingMarketingUpgradedEvent& event) = 0;
};

} // namespace game
