/*
 * Sells a bus through the in-game store adapter. SetData stores the model and shows its range and
 * price; Buy purchases the article tied to that model. Success reports the gems spent and moves on
 * to the confirmation popup, while failure shows an error popup.
 */
#include "engine/ui/graphics/Label.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/shop/ui/PurchasePopup.h"
#include "game/features/shop/ui/ShopAnalytics.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

/// Sells a bus of visitors.
class BuyGalvoraBoosterPopup : public PurchasePopup {
public:
    static void Describe(Type<BuyGalvoraBoosterPopup>& type);

    void SetData(const Ref<UIGalvoraBoosterModel>& boosterModel) {
        _boosterUIModel = boosterModel;
        _descriptionLabel->SetText(boosterModel->BonusRangeText());
        ShowOffer(boosterModel->Icon(), boosterModel->IngamePrice());
    }

protected:
    void Buy() override {
        // Holds its own reference to the booster, so the report and the confirmation concern the
        // one that was bought even if SetData has since replaced the member.
        const auto onBought = [this, booster = _boosterUIModel] {
            _shopAnalytics->SendGemsSpent(booster->IngamePrice(), booster->Id());
            UiSystem->Popups->ShowBuyGalvoraBoosterConfirmationPopup(booster);
        };
        const auto onFailed = [this] { UiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION"); };
        const auto& article = _boosterUIModel->AssociatedIngame();
        // The three strings run from the general to the particular, ending in the article's own
        // id.
        _inGameAdapter->Purchase(article, {"SHOP", "SHOP_BOOSTER", article->id}, {this, onBought}, {this, onFailed});
    }

private:
    Inject<GalvoraInGameAdapter> _inGameAdapter;
    Ref<Label> _descriptionLabel;
    Ref<UIGalvoraBoosterModel> _boosterUIModel;
};

DESCRIBE(BuyGalvoraBoosterPopup) {
    INJECT(_inGameAdapter);
    FIELDS(_descriptionLabel);
}

void PopupsSystem::ShowBuyGalvoraBoosterPopup(const Ref<UIGalvoraBoosterModel>& boosterModel) {
    auto& popup = _uiSystem->GetMenu<BuyGalvoraBoosterPopup>();
    popup.SetData(boosterModel);
    ShowPopup(popup);
}

} // namespace game
