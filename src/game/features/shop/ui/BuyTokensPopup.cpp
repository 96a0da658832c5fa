/*
 * Opens a popup for a player who can't pay a price in gems. PopupsSystem passes in the full price,
 * from which the popup works out the shortfall, chooses a pack to recommend and fills three
 * widgets. The choice relies on the gem packs being listed from small to large.
 */
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/features/shop/ui/ShopInAppWidget.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/PopupMenu.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

/// Says how many gems are missing, and offers three packs: the smallest, one that covers the price, and the largest.
class BuyTokensPopup : public PopupMenu {
public:
    static constexpr const char* RECOMMENDEND_IN_APP_ID = "tokens_3";
    static constexpr const char* MID_IN_APP_ID = "tokens_4";
    static constexpr const char* EXPENSIVE_IN_APP_ID = "tokens_6";

    static void Describe(Type<BuyTokensPopup>& type);

    void SetData(int tokenPrice) {
        // A price of 500 with 380 gems in hand leaves 120 needed.
        const int needed = tokenPrice - _userController->GetResourceAmount(CurrencyIds::Gems);
        const List<Ref<InAppStaticModel>> packs = GemPacks();
        const Ref<InAppStaticModel> recommended = Recommend(packs, needed);
        // The largest pack already has the third widget. When it is the one recommended, the
        // middle widget shows tokens_4 instead, so that the same pack isn't offered twice, and the
        // other tab is lit.
        const bool isExpensive = recommended->id == EXPENSIVE_IN_APP_ID;

        _titleLabel->SetText(Localization::GetFormatted("UI_GEMS_LEFT", NumberUtils::ToReadableValue(needed)));
        _recommendedTab->SetActive(!isExpensive);
        _recommendedExpensiveTab->SetActive(isExpensive);
        // The first pack stands for the cheapest, so the category must not be empty.
        Offer(*_cheapInAppWidget, packs.First());
        Offer(*_recomendedInAppWidget, isExpensive ? _gameStaticModel->GetInApp(MID_IN_APP_ID) : recommended);
        Offer(*_expensiveInAppWidget, _gameStaticModel->GetInApp(EXPENSIVE_IN_APP_ID));
    }

private:
    List<Ref<InAppStaticModel>> GemPacks() const {
        return ShopInAppWidget::PacksOfCategory(*_gameStaticModel, ShopInAppWidget::GemsCategory);
    }

    Ref<InAppStaticModel> Recommend(const List<Ref<InAppStaticModel>>& packs, int needed) const {
        // Takes the first pack that is big enough, which is the smallest only if the list ascends.
        // If none covers the need, the largest pack is the candidate.
        const auto covering = packs.FindOrDefault([needed](const auto& pack) { return pack->amount1 >= needed; });
        const auto candidate = covering ? covering : _gameStaticModel->GetInApp(EXPENSIVE_IN_APP_ID);
        const auto usual = _gameStaticModel->GetInApp(RECOMMENDEND_IN_APP_ID);
        // Never recommends less than the usual pack. If that holds 300, a need of 120 still gives
        // it, while a need of 400 gives the covering pack.
        return candidate->amount1 > usual->amount1 ? candidate : usual;
    }

    static void Offer(ShopInAppWidget& widget, const Ref<InAppStaticModel>& pack) {
        // The pack must be set before the refresh, which redraws the widget for it.
        widget.SetInApp(pack);
        widget.Refresh();
    }

    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<UserController> _userController;
    Ref<Label> _titleLabel;
    Ref<ShopInAppWidget> _cheapInAppWidget;
    Ref<ShopInAppWidget> _recomendedInAppWidget;
    Ref<ShopInAppWidget> _expensiveInAppWidget;
    Ref<Node> _recommendedTab;
    Ref<Node> _recommendedExpensiveTab;
};

DESCRIBE(BuyTokensPopup) {
    INJECT(_gameStaticModel, _userController);
    FIELDS(_titleLabel, _cheapInAppWidget, _recomendedInAppWidget, _expensiveInAppWidget, _recommendedTab,
           _recommendedExpensiveTab);
}

// Defined beside the popup because its class exists only in this source file; callers need just
// the price.
void PopupsSystem::ShowBuyTokensPopup(int tokenPrice) {
    auto& popup = _uiSystem->GetMenu<BuyTokensPopup>();
    // The data goes in before the popup is shown, since the menu may still hold the values of an
    // earlier price.
    popup.SetData(tokenPrice);
    ShowPopup(popup);
}

} // namespace game
