/*
 * Sells a draft booster through a store article and hands it over once the store reports success.
 * Buy starts the purchase and returns; success runs Deliver and then the caller's callback, while
 * failure only opens an error popup and leaves the draft as it was.
 */
#include "game/features/boosters/ui/DraftBoosterPurchase.h"

#include "game/base/server/GachaPrizesModel.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/drafts/GalvoraDraftSystem.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(DraftBoosterPurchase, DraftBoosterPurchase);

DESCRIBE(DraftBoosterPurchase) {
    INJECT(_draftBoosterSystem, _draftSystem, _inGameAdapter, _uiSystem, _rewardsUIService);
}

void DraftBoosterPurchase::Buy(const Ref<UIDraftBoosterModel>& booster, const Action<>& onBought) {
    // Captures the booster and the callback by value, since the purchase can end after Buy has
    // returned and its reference parameters are gone.
    const auto onSuccess = [this, booster, onBought] {
        Deliver(booster->Id());
        onBought();
    };
    const auto& article = booster->AssociatedIngame();
    _inGameAdapter->Purchase(article, {"SHOP", "DRAFT_BOOSTER", article->id}, {this, onSuccess},
                             {this, &DraftBoosterPurchase::OnInGamePurchasedFailed});
}

void DraftBoosterPurchase::OnInGamePurchasedFailed() {
    _uiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION");
}

void DraftBoosterPurchase::Deliver(const std::string& boosterId) {
    DraftBoosterController& booster = *_draftBoosterSystem->GetBoosterControllerById(boosterId);
    booster.OnBoosterPurchase();
    // The place is drawn again before the shop refresh below, so that the refreshed drafts show
    // the replacement and not the booster just bought.
    _draftSystem->RerollDraftBooster(*booster.Model().StaticModel);
    _uiSystem->RefreshShopDrafts();
    _rewardsUIService->ShowRewards(List<Ref<GachaPrizesModel>>{New<GachaPrizesModel>("ITEMS", boosterId, 1)});
}

} // namespace game
