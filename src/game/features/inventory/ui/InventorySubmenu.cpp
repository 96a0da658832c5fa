#include "game/features/inventory/ui/InventorySubmenu.h"

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/boosters/ui/GalvoraBoosterWidgets.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/inventory/ui/InventoryItemWidgets.h"
#include "game/features/inventory/ui/ItemInventoryWidget.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

DESCRIBE(IInventorySubmenu) {
    INJECT(_uiSystem, _gameStaticModel, _galvoraGameStaticModelProvider, _timeWarpService, _draftBoosterSystem,
           _noAdsItemsService, _boosterSystem);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_inventoryWidgetsParent, _noItemsTab);
}

void IInventorySubmenu::RefreshWidgetsVisuals() {
    DisposeWidgets();
    CreateWidgets();
    _noItemsTab->SetActive(!HaveWidgets());
}

void IInventorySubmenu::CreateWidgets() {
    AddNoAdsItems();
    AddTimeWarps();
    AddDraftBoosters();
    AddParkBoosters();
}

void IInventorySubmenu::AddNoAdsItems() {
    for (const std::string& id : _gameStaticModel->Items()) {
        const Ref<GalvoraItemStaticModel> item = _gameStaticModel->GetItem(id);
        if (item->type == GalvoraItemType::NoAdsItemTemporal.Id && item->timeAmount > 0 &&
            _noAdsItemsService->GetNoAdsItemAmount(id) > 0) {
            _widgets
                .Take<NoAdsItemInventoryWidget>(*_gameplayPool, "NoAdsItemInventoryWidget", *_inventoryWidgetsParent)
                .SetData(item, *this);
        }
    }
}

void IInventorySubmenu::AddTimeWarps() {
    for (const Ref<GalvoraInGameStaticModel>& article :
         _gameStaticModel->FindIngamesByItemType(GalvoraItemType::TimeWarp.Id)) {
        if (_timeWarpService->GetTimeWarpAmount(article->item) > 0) {
            _widgets.Take<TimeWarpInventoryWidget>(*_gameplayPool, "TimeWarpInventoryWidget", *_inventoryWidgetsParent)
                .SetData(*article, *this);
        }
    }
}

void IInventorySubmenu::AddDraftBoosters() {
    for (const auto& article : _gameStaticModel->FindIngamesByItemType(GalvoraItemType::DraftBooster.Id)) {
        const Ref<DraftBoosterController> booster = _draftBoosterSystem->GetBoosterControllerById(article->item);
        if (booster && booster->IsBoosterAvailable()) {
            _widgets
                .Take<DraftBoosterInventoryWidget>(*_gameplayPool, "DraftBoosterInventory", *_inventoryWidgetsParent)
                .SetData(*booster, *this);
        }
    }
}

void IInventorySubmenu::AddParkBoosters() {
    for (const auto& article : _gameStaticModel->FindIngamesByItemType(GalvoraItemType::Booster.Id)) {
        const Ref<BoosterStaticModel> booster = _galvoraGameStaticModelProvider->GetBooster(article->item);
        if (booster && _boosterSystem->GetConsumableBoosterAmount(article->item) > 0) {
            _widgets
                .Take<GalvoraBoosterInventoryWidget>(*_gameplayPool, "GalvoraBoosterInventoryWidget",
                                                     *_inventoryWidgetsParent)
                .SetData(New<UIGalvoraBoosterModel>(_gameStaticModel->GetItem(article->item), booster), this);
        }
    }
}

void IInventorySubmenu::ResetRecentlyAdquiredState() {
    _draftBoosterSystem->ResetRecentlyAdquiredState();
    _noAdsItemsService->ResetRecentlyAdquiredState();
}

void IInventorySubmenu::ConsumeNoAdsItem(const std::string& noAdsItemId) {
    _noAdsItemsService->ConsumeNoAdsItem(noAdsItemId, {this, &IInventorySubmenu::OnNoAdsItemUse});
}

void IInventorySubmenu::ConsumeTimeWarpItem(const std::string& timeWarpItemId, double moneyGenerated) {
    _timeWarpService->ConsumeTimeWarpItem(timeWarpItemId, moneyGenerated, {this, &IInventorySubmenu::OnTimeWarpUse});
}

void IInventorySubmenu::ConsumeBoosterItem(const std::string& draftBoosterItemId) {
    _draftBoosterSystem->ConsumeBoosterItem(draftBoosterItemId, {this, &IInventorySubmenu::OnBoosterUse});
}

void IInventorySubmenu::ConsumeGalvoraBoosterItem(const std::string& boosterItemId) {
    _boosterSystem->ConsumeBooster(boosterItemId, {this, &IInventorySubmenu::OnGalvoraBoosterUse});
}

DESCRIBE(InventorySubmenu_Control) {
    METHODS(OnShopButtonClicked, OnGoldenGatesButtonClicked);
}

void InventorySubmenu_Control::OnShopButtonClicked() {
    Refresh();
    _uiSystem->ShowShopDraftBoostersSection();
}

void InventorySubmenu_Control::OnGoldenGatesButtonClicked() {
    Refresh();
    _uiSystem->ShowShopPermanentUpgradesSection();
}

DESCRIBE(InventorySubmenu_Rework) {
    INJECT(_shopUIService);
    PARTS(_shopButton);
}

void InventorySubmenu_Rework::RefreshWidgetsVisuals() {
    IInventorySubmenu::RefreshWidgetsVisuals();
    _shopButton->GetNode().SetActive(_shopUIService->IsSectionAvailable(eShopSection::DRAFT_BOOSTERS));
}

void InventorySubmenu_Rework::SubscribeToEventsInternal() {
    Listen(_shopButton->onClick, {this, &InventorySubmenu_Rework::OnShopButtonClicked});
}

void InventorySubmenu_Rework::OnShopButtonClicked() {
    _uiSystem->HideTopMostMenu({_uiSystem, &GalvoraUISystem::ShowShopDraftBoostersSection});
}

} // namespace game
