/*
 * Connects the message bus to the tutorial system. OnInject makes one subscription for each
 * handler, along with a flag that says whether the event is wanted only while a tutorial runs.
 * When an event arrives, OnEventReceived checks that flag and calls the handler on the system.
 */
#include "game/features/tutorials/TutorialEventsService.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/tutorials/TutorialSystem.h"

namespace game {

namespace {

// Names for the bool that Route takes, so the list in OnInject can be read without looking up the
// parameter.
constexpr bool WhilePlaying = true;
constexpr bool Always = false;

} // namespace

DESCRIBE(TutorialEventsService) {
    INJECT(_messageBus, _tutorialSystem);
}

// T is deduced from the handler's parameter, so naming a handler also picks the event type to
// subscribe to.
template <class T>
void TutorialEventsService::Route(Handler<T> handler, bool sendOnlyToActiveTutorials) {
    // The handler and the flag are captured by copy, because the lambda is called after Route has
    // returned.
    const auto onEventReceived = [this, handler, sendOnlyToActiveTutorials](const T& event) {
        OnEventReceived(event, handler, sendOnlyToActiveTutorials);
    };
    _messageBus->Subscribe<T>({this, onEventReceived});
}

template <class T>
void TutorialEventsService::OnEventReceived(const T& event, Handler<T> handler, bool sendOnlyToActiveTutorials) {
    // Asked anew for each event and not at subscription, so a tutorial that starts later gets its
    // events too. With Always the system is not asked.
    if (!sendOnlyToActiveTutorials || _tutorialSystem->IsAnyTutorialRunning()) {
        std::invoke(handler, *_tutorialSystem, event);
    }
}

void TutorialEventsService::OnInject() {
    Route(&TutorialSystem::OnPeopleSpawnedFromCar, WhilePlaying);
    Route(&TutorialSystem::OnPeoplePayInCheckout, WhilePlaying);
    // Menu events go through at any time, so the system also hears of them between tutorials.
    Route(&TutorialSystem::OnMenuOpent, Always);
    Route(&TutorialSystem::OnMenuClosed, Always);
    Route(&TutorialSystem::OnSubMenuMenuOpened, Always);
    Route(&TutorialSystem::OnProductUpgraded, Always);
    Route(&TutorialSystem::OnParkingUpgraded, WhilePlaying);
    Route(&TutorialSystem::OnEmployeeHire, WhilePlaying);
    Route(&TutorialSystem::OnMoneyVanClaimed, WhilePlaying);
    Route(&TutorialSystem::OnMoneyAdded, Always);
    Route(&TutorialSystem::OnShopBuild, Always);
    Route(&TutorialSystem::OnPeopleStartsBuyingProduct, WhilePlaying);
    Route(&TutorialSystem::OnPeopleBuysTicket, WhilePlaying);
    Route(&TutorialSystem::OnPeopleFinishesBuyingProduct, WhilePlaying);
    Route(&TutorialSystem::OnPeopleCheckoutStarted, WhilePlaying);
    Route(&TutorialSystem::OnPeopleCheckoutFinished, WhilePlaying);
    Route(&TutorialSystem::OnRadioTabSelected, WhilePlaying);
    Route(&TutorialSystem::OnGrandRewardsTabSelected, WhilePlaying);
    Route(&TutorialSystem::OnDorodeDavuraRewardClaimed, WhilePlaying);
    Route(&TutorialSystem::OnIslandTabSelected, WhilePlaying);
    Route(&TutorialSystem::OnShopTabSelected, WhilePlaying);
    Route(&TutorialSystem::OnChangeIsland, WhilePlaying);
    Route(&TutorialSystem::OnCampaignPurchased, WhilePlaying);
    Route(&TutorialSystem::OnEvolutionTutorialFinished, WhilePlaying);
    Route(&TutorialSystem::OnPopupOpened, WhilePlaying);
    // The closing of a popup is passed on at any time, but its opening only during a tutorial.
    Route(&TutorialSystem::OnPopupClosed, Always);
    Route(&TutorialSystem::OnMenusSettled, Always);
    Route(&TutorialSystem::OnDraftBoosterClicked, WhilePlaying);
    Route(&TutorialSystem::OnButtonClicked, WhilePlaying);
    Route(&TutorialSystem::OnPermanentResearchUpgradeClicked, WhilePlaying);
    // The minigame launch and the order events below do not depend on a running tutorial either.
    Route(&TutorialSystem::OnMinigameMenuFinishLaunch, Always);
    Route(&TutorialSystem::OnOrderStarsAdded, Always);
    Route(&TutorialSystem::OnOrderStarted, Always);
    Route(&TutorialSystem::OnOrderFinished, Always);
    Route(&TutorialSystem::OnOrderClaimed, Always);
}

} // namespace game
