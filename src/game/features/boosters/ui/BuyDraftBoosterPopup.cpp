/*
 * Confirms the purchase of a draft booster for gems. PopupsSystem fetches the menu, fills it
 * through SetData and then shows it; Buy hands the stored model to DraftBoosterPurchase, with a
 * callback that reports the gems spent.
 */
#include "engine/ui/graphics/Label.h"
#include "game/features/boosters/ui/DraftBoosterPurchase.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/shop/ui/PurchasePopup.h"
#include "game/features/shop/ui/ShopAnalytics.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

class BuyDraftBoosterPopup : public PurchasePopup {
public:
    static void Describe(Type<BuyDraftBoosterPopup>& type);

    void SetData(const Ref<UIDraftBoosterModel>& boosterModel) {
        _boosterUIModel = boosterModel;
        _durationLabel->SetText(boosterModel->DurationText());
        ShowOffer(boosterModel->Icon(), boosterModel->IngamePrice());
    }

protected:
    void Buy() override {
        // Captures its own reference to the booster, so a later SetData on this popup cannot
        // change which price and id are reported.
        const auto report = [this, booster = _boosterUIModel] {
            _shopAnalytics->SendGemsSpent(booster->IngamePrice(), booster->Id());
        };
        _purchase->Buy(_boosterUIModel, {this, report});
    }

private:
    Inject<DraftBoosterPurchase> _purchase;
    Ref<Label> _durationLabel;
    Ref<UIDraftBoosterModel> _boosterUIModel;
};

DESCRIBE(BuyDraftBoosterPopup) {
    INJECT(_purchase);
    FIELDS(_durationLabel);
}

void PopupsSystem::ShowBuyDraftBoosterPopup(const Ref<UIDraftBoosterModel>& boosterModel) {
    auto& popup = _uiSystem->GetMenu<BuyDraftBoosterPopup>();
    // Filled before it is shown, so Buy has a model to work with.
    popup.SetData(boosterModel);
    ShowPopup(popup);
}

} // namespace game
