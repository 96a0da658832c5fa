/*
 * Passes collection events on to the statistics, the open menus and the log, and shows an error
 * popup when a claim fails. It keeps no state of its own, and menus that are not visible are left
 * alone.
 */
#include "game/features/collections/CollectionsEventsEmitter.h"

#include "game/features/collections/ICollectionsSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(CollectionsEventsEmitter) {
    INJECT(_marketSystem, _uiSystem);
}

void CollectionsEventsEmitter::OnCollectibleAdded(const std::string& collectibleId, const std::string& collectionId,
                                                  int amount) {
    Log::Info("#COLLECTION# Collectible " + collectibleId + " added in colection " + collectionId);
    // Each figure has its own statistic, built from its id: an id of "cat" adds to
    // "TOTAL_ACHIEVED_cat". Changing the prefix would start new counters.
    _marketSystem->AddToStatistic("TOTAL_ACHIEVED_" + collectibleId, amount, /*ignoreEvent=*/true);
    RefreshMenus();
}

void CollectionsEventsEmitter::OnCollectionRewardClaimed(const ICollectionController& collection) {
    RefreshMenus();
    Log::Info("#COLLECTION# Collection reward claimed " + collection.StaticId());
}

void CollectionsEventsEmitter::OnCollectionRewardFailed() {
    // A failure changes nothing in the collections, so no menu is refreshed.
    _uiSystem->Popups->ShowErrorPopup();
}

void CollectionsEventsEmitter::OnCollectionFinalRewardClaimed() {
    RefreshMenus();
    Log::Info("#COLLECTION# Collection final reward claimed");
}

void CollectionsEventsEmitter::OnCollectionsReset() {
    Log::Info("#COLLECTION# Collections reset");
}

void CollectionsEventsEmitter::RefreshMenus() {
    for (const char* name : {"CollectionsMenu", "CollectionInfoPopup"}) {
        // Menus are looked up by name, and one that is not on screen gives null and is skipped.
        if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu(name)) {
            menu->Refresh();
        }
    }
}

} // namespace game
