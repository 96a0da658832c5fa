/*
 * Answers, for the HUD's badges, whether an alert shows and which number it carries. Each
 * condition holds no state beyond its injected systems and asks them afresh on every call, so a
 * badge is as current as its last query. Some conditions decide on visibility, some supply an
 * amount, and some do both.
 */
#include "game/hud/AlertConditions.h"

#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/tutorials/ETutorial.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(CollectionAlertCondition) {
    INJECT(_collectionsSystem);
}

DESCRIBE(FreeSpinShopAlertCondition) {
    INJECT(_marketSystem, _tutorialSystem, _spinUseCases);
}

DESCRIBE(GachaponAlertCondition) {
    INJECT(_gachaponService);
}

DESCRIBE(NewRouletteSpinsAlertCondition) {
    INJECT(_rouletteSystem);
}

DESCRIBE(PremiumCarsAlertCondition) {
    INJECT(_epicResearchesUIService);
}

DESCRIBE(VipCampaignRewardAlertCondition) {
    INJECT(_mainMenuUIService, _vipCampaignService);
}

DESCRIBE(VipRewardsAlertCondition) {
    INJECT(_vipCampaignService);
}

DESCRIBE(RotatingEventPrizesAlertCondition) {
    INJECT(_rotatingEventsService);
}

DESCRIBE(RotatingEventQuestsAlertCondition) {
    INJECT(_questsSystem);
}

DESCRIBE(OrdersAlertCondition) {
    INJECT(_orderSystem);
}

bool CollectionAlertCondition::ShouldBadgeBeVisible() {
    return _collectionsSystem->CanClaimAnyReward();
}

// The id of the box depends on the island: event islands have their own. The tutorial is checked
// first, so until it is completed the video isn't asked about at all.
bool FreeSpinShopAlertCondition::ShouldBadgeBeVisible() {
    const char* spinId = _marketSystem->IsCurrentIslandEventIsland() ? "EVENT_BASIC_MANAGER_BOX" : "BASIC_MANAGER_BOX";
    return _tutorialSystem->IsCompleted(ETutorial::ManagerV4Reward) && _spinUseCases->IsSpinVideoEnabled(spinId);
}

int GachaponAlertCondition::GetAlertAmount() {
    return _gachaponService->GachaponTickets();
}

bool NewRouletteSpinsAlertCondition::ShouldBadgeBeVisible() {
    return _rouletteSystem->IsAvailable();
}

// The tiers still ahead: with a total index of 5 and a current one of 2, the badge shows 3.
// Visibility is decided separately, by IsAvailable.
int NewRouletteSpinsAlertCondition::GetAlertAmount() {
    return _rouletteSystem->TotalTierIndex() - _rouletteSystem->CurrentTierIndex();
}

bool PremiumCarsAlertCondition::ShouldBadgeBeVisible() {
    return _epicResearchesUIService->AnyNewLevelsToCheck(eResearchType::PREMIUM_CAR);
}

// Both must hold: the HUD shows the generator managers, and the video prize isn't locked. A change
// to ShouldShowGeneratorManagers therefore changes this badge too.
bool VipCampaignRewardAlertCondition::ShouldBadgeBeVisible() {
    return _mainMenuUIService->ShouldShowGeneratorManagers() && !_vipCampaignService->IsVideoPrizeLocked();
}

bool VipRewardsAlertCondition::ShouldBadgeBeVisible() {
    return _vipCampaignService->CanClaimReward();
}

// Comes from a different query than the visibility, so the two have to agree in the campaign
// service.
int VipRewardsAlertCondition::GetAlertAmount() {
    return _vipCampaignService->UnclaimedRewardsAmount();
}

// Adds up both tiers: 2 unclaimed free rewards and 1 premium give 3. With no event running the
// controller is null and the amount is 0.
int RotatingEventPrizesAlertCondition::GetAlertAmount() {
    const Ref<RotatingEventBaseController> event = _rotatingEventsService->eventController();
    return event ? event->Rewards->UnclaimedRewardsForTier("Free") + event->Rewards->UnclaimedRewardsForTier("Premium")
                 : 0;
}

// Counts the quests ready to be claimed, not those still in progress; an empty list gives 0.
int RotatingEventQuestsAlertCondition::GetAlertAmount() {
    return _questsSystem->Quests().CountIf([](const auto& quest) { return quest->CanBeClaimed(); });
}

// There may be no order in progress, so the null check has to come before IsFinished.
bool OrdersAlertCondition::ShouldBadgeBeVisible() {
    const Ref<IOrderSlotController> order = _orderSystem->GetOrderInProgressController();
    return order && order->IsFinished();
}

} // namespace game
