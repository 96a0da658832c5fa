/*
 * Builds the grid of usable items and routes their use to the services. A refresh returns the old
 * cards to the pool, adds new ones kind by kind for what the player holds, and shows the empty tab
 * if none came out. A tap on a card comes back here as a Consume call, which goes to the matching
 * service with an On...Use method as its callback. For most kinds that callback refreshes the
 * grid, which also drops a card whose last item was spent.
 */
#include "game/features/inventory/ui/InventorySubmenu.h"

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/inventory/ui/ItemInventoryWidget.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(InventorySubmenu) {
    INJECT(_uiSystem, _gameStaticModel, _galvoraGameStaticModelProvider, _timeWarpService, _draftBoosterSystem,
           _noAdsItemsService, _boosterSystem);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_inventoryWidgetsParent, _noItemsTab);
}

void InventorySubmenu::RefreshWidgetsVisuals() {
    // The old cards go first, or the new ones would be added beside them. The tab comes last
    // because HaveWidgets looks at the cards just made.
    DisposeWidgets();
    CreateWidgets();
    _noItemsTab->SetActive(!HaveWidgets());
}

void InventorySubmenu::CreateWidgets() {
    // The order of these calls is the order in which the kinds of cards are taken from the pool.
    AddNoAdsItems();
    AddTimeWarps();
    AddDraftBoosters();
    AddParkBoosters();
}

void InventorySubmenu::AddNoAdsItems() {
    for (const std::string& id : _gameStaticModel->Items()) {
        const Ref<GalvoraItemStaticModel> item = _gameStaticModel->GetItem(id);
        // Takes the temporary type alone, so a NoAdsItem row gets no card. A row with a timeAmount
        // of 7200 and 1 held is shown; with 0 held, or a timeAmount of 0, it is skipped.
        if (item->type == GalvoraItemType::NoAdsItemTemporal.Id && item->timeAmount > 0 &&
            _noAdsItemsService->GetNoAdsItemAmount(id) > 0) {
            AddTile<NoAdsItemInventoryWidget>("NoAdsItemInventoryWidget").SetData(item, *this);
        }
    }
}

void InventorySubmenu::AddTimeWarps() {
    // Goes through the shop's articles rather than the whole item table, since the card's SetData
    // takes an article.
    for (const Ref<GalvoraInGameStaticModel>& article :
         _gameStaticModel->FindIngamesByItemType(GalvoraItemType::TimeWarp.Id)) {
        if (_timeWarpService->GetTimeWarpAmount(article->item) > 0) {
            AddTile<TimeWarpInventoryWidget>("TimeWarpInventoryWidget").SetData(*article, *this);
        }
    }
}

void InventorySubmenu::AddDraftBoosters() {
    for (const auto& article : _gameStaticModel->FindIngamesByItemType(GalvoraItemType::DraftBooster.Id)) {
        const Ref<DraftBoosterController> booster = _draftBoosterSystem->GetBoosterControllerById(article->item);
        // The system may have no controller for an article's item, so the pointer is tested before
        // use.
        if (booster && booster->IsBoosterAvailable()) {
            AddTile<DraftBoosterInventoryWidget>("DraftBoosterInventory").SetData(*booster, *this);
        }
    }
}

void InventorySubmenu::AddParkBoosters() {
    for (const std::string& id : _gameStaticModel->Items()) { // One that is not for sale may have been won.
        // The id must also be in the boosters table, which picks the park's boosters out of all
        // the items.
        if (_gameStaticModel->boosters.Contains(id) && _boosterSystem->GetConsumableBoosterAmount(id) > 0) {
            const Ref<BoosterStaticModel> booster = _galvoraGameStaticModelProvider->GetBooster(id);
            AddTile<GalvoraBoosterInventoryWidget>("GalvoraBoosterInventoryWidget")
                .SetData(New<UIGalvoraBoosterModel>(_gameStaticModel->GetItem(id), booster), this);
        }
    }
}

void InventorySubmenu::ResetRecentlyAdquiredState() {
    // Time warps have no part in this, as their card is shown with the recent mark off.
    _draftBoosterSystem->ResetRecentlyAdquiredState();
    _noAdsItemsService->ResetRecentlyAdquiredState();
}

void InventorySubmenu::ConsumeNoAdsItem(const std::string& noAdsItemId) {
    _noAdsItemsService->ConsumeNoAdsItem(noAdsItemId, {this, &InventorySubmenu::OnNoAdsItemUse});
}

void InventorySubmenu::ConsumeTimeWarpItem(const std::string& timeWarpItemId, double moneyGenerated) {
    _timeWarpService->ConsumeTimeWarpItem(timeWarpItemId, moneyGenerated, {this, &InventorySubmenu::OnTimeWarpUse});
}

void InventorySubmenu::ConsumeBoosterItem(const std::string& draftBoosterItemId) {
    // OnBoosterUse tells the host instead of refreshing here, and the host has the grid rebuilt.
    _draftBoosterSystem->ConsumeBoosterItem(draftBoosterItemId, {this, &InventorySubmenu::OnBoosterUse});
}

void InventorySubmenu::ConsumeGalvoraBoosterItem(const std::string& boosterItemId) {
    _boosterSystem->ConsumeBooster(boosterItemId, {this, &InventorySubmenu::OnGalvoraBoosterUse});
}

} // namespace game
