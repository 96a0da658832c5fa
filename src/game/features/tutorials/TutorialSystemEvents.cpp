// How the tutorial system turns the park's events into those of a graph.

#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

// The name of the menu's node follows, so renaming a node changes the event that a graph has to
// wait for.
constexpr const char* Opened = "Ui/Open/";
constexpr const char* Closed = "Ui/Close/";

// A graph that holds a car in the one variable finds whoever gets out of it in the other.
constexpr const char* CarVariable = "Car";
// Filled by `OnPeopleSpawnedFromCar` and read by `OnPeoplePayInCheckout`, which is how one visitor
// is followed from the car to the checkout.
constexpr const char* VisitorVariable = "People";

} // namespace

// Needs a scene with a `TutorialsController`. The names are plain strings shared with the graphs,
// so a change here has to be made there too.
void TutorialSystem::Send(const std::string& eventName) {
    Controller()->SendEventToController(eventName);
}

// Level 5 sends both "X/UPGRADED" and "X/UPGRADED/5", so a graph can wait for any upgrade or for
// one certain level.
void TutorialSystem::SendWithLevel(const std::string& eventName, int level) {
    Send(eventName);
    Send(fmt::format("{}/{}", eventName, level));
}

void TutorialSystem::OnPeopleSpawnedFromCar(const PeopleSpawnedFromCarEvent& event) {
    const Ref<Node> car = Controller()->GetSceneObjectReference(CarVariable);
    // Cars come all the time; only the one that the graph holds counts. Without the first test, an
    // empty variable could match a car that has no visual object.
    if (car && car == event.Car->View()->VisualObject()) {
        // Stored before the event goes out, so that a graph reacting to it already finds the
        // visitor.
        Controller()->SetSceneObjectReference(VisitorVariable, event.People->VisualObject());
        Send("People/SPAWNED_FROM_CAR");
    }
}

void TutorialSystem::OnPeoplePayInCheckout(const PeoplePayInCheckoutEvent& event) {
    // Other visitors pay too; only the one remembered from the graph's car is reported.
    if (Controller()->GetSceneObjectReference(VisitorVariable) == event.People->VisualObject()) {
        Send("People/PAY_IN_CHECKOUT");
    }
}

void TutorialSystem::OnMenuOpent(const MenuOpentEvent& event) {
    Send(Opened + event.Menu->GetNode().Name());
    // This one plays over a menu, so starting it does not close the menu that has just opened.
    TryStartTutorial(ETutorial::ConstructionMilestone);
}

void TutorialSystem::OnMenuClosed(const MenuClosedEvent& event) {
    // Starts no tutorial itself, since a closing menu may lead to another; `OnMenusSettled` does
    // that.
    Send(Closed + event.Menu->GetNode().Name());
}

void TutorialSystem::OnSubMenuMenuOpened(const SubMenuOpenedEvent& event) {
    // Uses the same prefix as whole menus, so a submenu named like a menu's node would send the
    // same event.
    Send(Opened + event.SubMenuName);
}

void TutorialSystem::OnProductUpgraded(const ProductUpgradedEvent& event) {
    // The generator's id is part of the name, so a graph waits for the upgrade of one certain
    // product.
    SendWithLevel("Product/" + event.Generator->Model()->id + "/UPGRADED", event.Level);
    // An upgrade can make the milestone due while its menu is already open, when no opening event
    // would follow.
    TryStartTutorial(ETutorial::ConstructionMilestone);
}

void TutorialSystem::OnParkingUpgraded(const ParkingUpgradedEvent&) {
    // The level is not passed on, so unlike with products a graph can only wait for any upgrade.
    Send("Parking/UPGRADED");
}

void TutorialSystem::OnEmployeeHire(const HireEmployeeEvent&) {
    Send("Employee/HIRED");
}

void TutorialSystem::OnMoneyVanClaimed(const MoneyVanClaimedEvent&) {
    Send("Money Van/CLAIMED");
}

void TutorialSystem::OnMoneyAdded(const MoneyAddedEvent&) {
    // No graph hears of this. It comes with each payment, and an open menu or popup ends the call
    // early.
    TryToStartMoneyRelatedTutorial();
}

void TutorialSystem::OnShopBuild(const ShopBuildEvent&) {
    Send("Shop/BUILD");
}

void TutorialSystem::OnPeopleStartsBuyingProduct(const PeopleBuyProductStartedEvent&) {
    Send("People/BUY_START");
}

void TutorialSystem::OnPeopleBuysTicket(const PeopleBuyTicketEvent&) {
    Send("People/BUY_TICKET");
}

void TutorialSystem::OnPeopleFinishesBuyingProduct(const PeopleBuyProductFinishedEvent&) {
    Send("People/BUY_FINISH");
}

void TutorialSystem::OnPeopleCheckoutStarted(const PeopleCheckoutStartedEvent&) {
    Send("People/CHECKOUT_START");
}

void TutorialSystem::OnPeopleCheckoutFinished(const PeopleCheckoutFinishedEvent&) {
    Send("People/CHECKOUT_FINISH");
}

void TutorialSystem::OnRadioTabSelected(const RadioTabSelectedEvent&) {
    Send("Marketing/RADIO_SELECTED");
}

void TutorialSystem::OnGrandRewardsTabSelected(const GrandRewardsTabSelectedEvent&) {
    Send("DorodeDavurar/REWARDS_SELECTED");
}

void TutorialSystem::OnDorodeDavuraRewardClaimed(const DorodeDavuraRewardClaimEvent&) {
    Send("DorodeDavurar/REWARD_CLAIMED");
}

void TutorialSystem::OnIslandTabSelected(const IslandTabSelectedEvent&) {
    Send("Island/WATER_SELECTED");
}

void TutorialSystem::OnShopTabSelected(const ShopTabSelectedEvent&) {
    Send("Ui/Shop/SHOP_TAB_SELECTED");
}

void TutorialSystem::OnChangeIsland(const ChangeIslandEvent&) {
    Send("Island/ENTER_ISLAND");
}

void TutorialSystem::OnCampaignPurchased(const CampaignPurchasedEvent&) {
    Send("Marketing/CAMPAIGN_PURCHASED");
}

void TutorialSystem::OnEvolutionTutorialFinished(const EvolutionTutorialFinishedEvent&) {
    // Both are asked, and each one's own conditions decide whether it is due.
    TryStartTutorial(ETutorial::FinishEvolution);
    TryStartTutorial(ETutorial::FinishEvolution_New);
}

void TutorialSystem::OnPopupOpened(const PopUpOpenedEvent& event) {
    Send(Opened + event.Popup->GetNode().Name());
    TryToStartMoneyRelatedTutorial();
}

void TutorialSystem::OnPopupClosed(const PopUpClosedEvent& event) {
    Send(Closed + event.Popup->GetNode().Name());
}

void TutorialSystem::OnMenusSettled(const MenusSettledEvent&) {
    // Somebody who heard of it first may have opened something.
    if (!_uiSystem->IsMenuTransitioning()) {
        // Goes through the general search and so respects the pause. It also picks up what
        // `StartNextAfterPlay` left when it met a menu in transition.
        StartTutorial();
    }
}

void TutorialSystem::OnDraftBoosterClicked(const FreeDraftClickedEvent&) {
    Send("Ui/Shop/DRAFT_CLICKED");
}

void TutorialSystem::OnButtonClicked(const ButtonClickedEvent& event) {
    // A button named "Close" sends "Ui/Button/Close".
    Send("Ui/Button/" + event.ButtonName);
}

void TutorialSystem::OnPermanentResearchUpgradeClicked(const PermanentResearchUpgradeClickedEvent&) {
    // Shares the prefix of `OnButtonClicked`, so a button with this very name would send the same
    // event.
    Send("Ui/Button/RESEARCH_UPGRADE_CLICKED");
}

void TutorialSystem::OnMinigameMenuFinishLaunch(const MinigameMenuFinishLaunchEvent&) {
    // Sends nothing to a graph; it only looks for a minigame tutorial that is now due.
    TryStartMinigameTutorials();
}

void TutorialSystem::OnOrderStarsAdded(const OrderStarsAddedEvent&) {
    Send("Orders/StarAdded");
}

void TutorialSystem::OnOrderStarted(const OrderStartedEvent&) {
    Send("Orders/OrderStarted");
}

void TutorialSystem::OnOrderFinished(const OrderFinishedEvent&) {
    Send("Orders/OrderFinished");
}

void TutorialSystem::OnOrderClaimed(const OrderClaimedEvent&) {
    Send("Orders/OrderClaimed");
}

void TutorialSystem::OnParkingMarketingUpgraded(const ParkingMarketingUpgradedEvent& event) {
    // As with products, level 3 also sends "Parking/MARKETING_UPGRADED/3".
    SendWithLevel("Parking/MARKETING_UPGRADED", event.Level);
}

} // namespace game
