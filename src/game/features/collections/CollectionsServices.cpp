/*
 * Implements the services around the collections: paying a reward spin, announcing what has
 * happened, and telling the time of the next reset. A claim launches the spin, reports the outcome
 * to its caller, saves and then shows the prizes. Announcements update a statistic, refresh the
 * visible collection menus and write to the log. The reset time is derived from the server's clock
 * and not from the device's.
 */
#include "game/features/collections/CollectionsServices.h"

#include "engine/core/calendar/DateTime.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(CollectionsClaimService) {
    INJECT(_spinsAdapter, _rewardsUIService, _saveSystem);
}

// The result arrives through the callback, with true once the spin is paid and false if it fails.
// Nothing is saved or shown on failure.
void CollectionsClaimService::ClaimReward(const std::string& spinReward, const Action<bool>& onFinalRewardClaimed) {
    const auto onPaid = [this, onFinalRewardClaimed](const GalvoraSpinsAdapter::Prizes& prizes) {
        // Has to come before the save, so that whatever the caller marks as claimed is saved
        // together with the prizes.
        onFinalRewardClaimed(true);
        _saveSystem->Save();
        _rewardsUIService->ShowRewards(prizes);
    };
    _spinsAdapter->LaunchSpin(spinReward, {this, onPaid},
                              {this, [onFinalRewardClaimed] { onFinalRewardClaimed(false); }});
}

DESCRIBE(CollectionsEventsEmitter) {
    INJECT(_marketSystem, _uiSystem);
}

void CollectionsEventsEmitter::OnCollectibleAdded(const std::string& collectibleId, const std::string& collectionId,
                                                  int amount) {
    Log::Info("#COLLECTION# Collectible " + collectibleId + " added in colection " + collectionId);
    // Adds the copies just received to a counter that is separate for each collectible id.
    _marketSystem->AddToStatistic("TOTAL_ACHIEVED_" + collectibleId, amount, /*ignoreEvent=*/true);
    RefreshMenus();
}

void CollectionsEventsEmitter::OnCollectionRewardClaimed(const ICollectionController& collection) {
    // Menus are refreshed when the event is announced, so the claim must already be recorded by
    // then for them to show it.
    RefreshMenus();
    Log::Info("#COLLECTION# Collection reward claimed " + collection.StaticId());
}

void CollectionsEventsEmitter::OnCollectionFinalRewardClaimed() {
    RefreshMenus();
    Log::Info("#COLLECTION# Collection final reward claimed");
}

void CollectionsEventsEmitter::OnCollectionsReset() {
    Log::Info("#COLLECTION# Collections reset");
}

// Only the two collection menus are tried, and only if they are visible; a hidden one gives null
// and is passed over.
void CollectionsEventsEmitter::RefreshMenus() {
    for (const char* name : {"CollectionsMenu", "CollectionInfoPopup"}) {
        if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu(name)) {
            menu->Refresh();
        }
    }
}

DESCRIBE(CollectionsResetConditionsService) {
    INJECT(_serverTime);
}

int CollectionsResetConditionsService::GetCurrentTime() const {
    return _serverTime->Time();
}

int CollectionsResetConditionsService::GetNextResetTime() const {
    // Read once, so that the year and the month come from the same moment even when the month is
    // just turning.
    const DateTime now = _serverTime->GetServerTime();
    // The year's end needs no special case: 15 December 2023 gives 1 December, then 1 January
    // 2024, then 31 December 2023 at 23:59:59.
    const DateTime lastSecond = DateTime(now.Year(), now.Month(), 1).AddMonths(1).AddSeconds(-1);
    // Seconds since the Unix epoch: the end of February 2024 comes out as 1709251199, one less
    // than the start of March.
    return ToInt((lastSecond - DateTime::UnixEpoch()).TotalSeconds());
}

} // namespace game
