/*
 * Runs the one timer that temporary no-ads items share, and remembers which of them are new to the
 * player. Initialize builds the table of items, and marking an item does nothing before that.
 * Using an item goes through the inventory, whose callback adds the time and saves.
 */
#include "game/features/offers/no_ads/NoAdsItemsService.h"

#include "game/boot/saves/SaveSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/offers/no_ads/NoAdsItemsPersistentGeneratorService.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(NoAdsItemsService) {
    INJECT(_inventoryService, _staticModel, _saveSystem);
}

void NoAdsItemsService::Initialize() {
    for (const std::string& id : _staticModel->Items()) {
        if (_staticModel->GetItem(id)->type == GalvoraItemType::NoAdsItemTemporal.Id) {
            // GetOrAdd keeps an entry that is already there, so running Initialize again does not
            // lose its mark.
            _itemModels.GetOrAdd(id).modelId = id;
        }
    }
}

void NoAdsItemsService::SimulateOffline() {
    // Must come after the saved time is loaded. With 600 seconds saved and 200 away, 400 remain;
    // run first, it would take 200 from zero and the load would then set the full 600.
    GroupModel.ApplyOfflineTimeElapsed(_saveSystem->SecondsSinceLoadedSave());
}

void NoAdsItemsService::Dispose() {
    // Clearing the timer matters for the next load, because SetTime cannot bring it down to zero.
    GroupModel = {};
    _itemModels.Clear();
}

int NoAdsItemsService::GetNoAdsItemAmount(const std::string& itemId) const {
    return _inventoryService->GetItemsAmountById(itemId);
}

void NoAdsItemsService::ConsumeNoAdsItem(const std::string& itemId, const Action<>& onConsumeSuccess) {
    const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(itemId);
    // An unknown id ends here without a word, and onConsumeSuccess is not called.
    if (!item) {
        return;
    }
    // The item and the callback are captured by value, as the inventory may answer after this
    // method has returned.
    const auto use = [this, item, onConsumeSuccess] {
        OnNoAdsItemUse(*item);
        onConsumeSuccess();
    };
    _inventoryService->UseItem(itemId, 1, {this, use});
}

void NoAdsItemsService::OnNoAdsItemUse(const GalvoraItemStaticModel& item) {
    // Time adds up: 300 seconds left and an item of 600 make 900. It is added before the save, so
    // that the save holds it.
    GroupModel.AddTime(item.timeAmount);
    _saveSystem->Save();
    MarkAsRecent(item.id, false);
}

bool NoAdsItemsService::IsNoAdsItemRecentlyAdquired(const std::string& itemId) const {
    const InventoryItemModel* item = GetNoAdsItemModelById(itemId);
    return item && item->IsRecentlyAdquired();
}

void NoAdsItemsService::ResetRecentlyAdquiredState() {
    for (const std::string& itemId : _itemModels.Keys()) {
        MarkAsRecent(itemId, false);
    }
}

void NoAdsItemsService::MarkAsRecent(const std::string& itemId, bool isRecent) {
    // Ids without an entry are skipped, so a purchase can be reported here without checking its
    // type.
    if (InventoryItemModel* item = _itemModels.Find(itemId)) {
        item->SetRecentlyAdquiredState(isRecent);
    }
}

void NoAdsItemsInstaller::InstallBindings(Container& container) {
    container.Bind<NoAdsItemsPersistentGeneratorService>();
    container.Bind<NoAdsItemsService>();
}

} // namespace game
