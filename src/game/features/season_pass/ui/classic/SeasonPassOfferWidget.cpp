/*
 * Decides for each offer card whether it shows, what price it carries and which purchase it
 * starts, all from its configured offer type. The menu passes itself in as listener through
 * SetData and calls Refresh when ownership may have changed. A finished purchase goes back to that
 * listener with the offer type. Two subclasses add the texts that only the pack cards have.
 */
#include "game/features/season_pass/ui/classic/SeasonPassOfferWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

using enum SeasonPassOfferType;

/// The whole pack, which may also open the premium quests.
class SeasonPassPackOfferWidget : public SeasonPassOfferWidget {
public:
    static void Describe(Type<SeasonPassPackOfferWidget>& type) { FIELDS(_extraQuestsSlotsDesc); }

    void Refresh() override {
        SeasonPassOfferWidget::Refresh();
        // The line about extra quest slots appears only in the A/B variant where the pack includes
        // them.
        _extraQuestsSlotsDesc->SetActive(_seasonPassBonusService->IsSlotsPremiumTestAB());
    }

private:
    Ref<Node> _extraQuestsSlotsDesc;
};

/// The rest of the pack, against the price of the whole.
class SeasonPassUpgradePackOfferWidget : public SeasonPassOfferWidget {
public:
    static void Describe(Type<SeasonPassUpgradePackOfferWidget>& type) { FIELDS(_oldPriceLabel, _discountLabel); }

    void Refresh() override {
        SeasonPassOfferWidget::Refresh();
        _oldPriceLabel->SetText(_seasonPassBonusService->GetPackPriceLabel());
        // The discount depends on which half is owned already. Any type but PACK_BOOSTER_PURCHASED
        // gets the discount for owners of the season pass.
        _discountLabel->SetText(_offerType == PACK_BOOSTER_PURCHASED
                                    ? _seasonPassBonusService->GetPackUpgradeBoosterDiscountLabel()
                                    : _seasonPassBonusService->GetPackUpgradeSeasonPassDiscountLabel());
    }

private:
    Ref<Label> _oldPriceLabel;
    Ref<Label> _discountLabel;
};

REGISTER(SeasonPassPackOfferWidget);
REGISTER(SeasonPassUpgradePackOfferWidget);

DESCRIBE(SeasonPassOfferWidget) {
    INJECT(_seasonPassBonusService);
    FIELDS(_offerType);
    // A card may come without a button or price label, so both are checked before use.
    OPTIONAL_FIELDS(_buyButton, _buyLabel);
}

void SeasonPassOfferWidget::SetData(const Ref<ISeasonPassOfferWidgetEventListener>& listener) {
    // Held weakly, because the listening menu itself holds references to its cards.
    _offerListener = listener;
    ShowPrice();
}

void SeasonPassOfferWidget::Refresh() {
    GetNode().SetActive(ShouldShow());
}

void SeasonPassOfferWidget::SubscribeToEventsInternal() {
    if (_buyButton) {
        Listen(_buyButton->onClick, {this, &SeasonPassOfferWidget::Buy});
    }
}

// Without upgrades for sale, each half stays on offer until it is bought. With them, owning one
// half hides the card of the other, as the upgrade pack takes its place. For example, a player
// with premium but no booster sees BOOSTER in the first case, and PACK_SEASON_PASS_PURCHASED with
// SEASON_PASS_PURCHASED in the second.
bool SeasonPassOfferWidget::ShouldShow() const {
    const bool hasPremium = _seasonPassBonusService->IsPremiumPurchased();
    const bool hasBooster = _seasonPassBonusService->IsMultiplierPurchased();
    const bool sellsUpgrades = _seasonPassBonusService->IsSlotsPremiumTestAB();
    switch (_offerType) {
    case SEASON_PASS:
        return !hasPremium && !(sellsUpgrades && hasBooster);
    case BOOSTER:
        return !hasBooster && !(sellsUpgrades && hasPremium);
    case PACK:
        // The full pack needs both halves to be missing, as owning either would mean paying for it
        // twice.
        return !hasPremium && !hasBooster;
    case PACK_SEASON_PASS_PURCHASED:
    case SEASON_PASS_PURCHASED:
        return sellsUpgrades && hasPremium;
    case PACK_BOOSTER_PURCHASED:
    case BOOSTER_PURCHASED:
        return sellsUpgrades && hasBooster;
    }
    return false;
}

std::string SeasonPassOfferWidget::Price() const {
    switch (_offerType) {
    case SEASON_PASS:
        return _seasonPassBonusService->GetPremiumPriceLabel();
    case BOOSTER:
        return _seasonPassBonusService->GetMultiplierPriceLabel();
    case PACK:
        return _seasonPassBonusService->GetPackPriceLabel();
    case PACK_SEASON_PASS_PURCHASED:
        return _seasonPassBonusService->GetSeasonPassPurchasedPackPriceLabel();
    case PACK_BOOSTER_PURCHASED:
        return _seasonPassBonusService->GetBoosterPurchasedPackPriceLabel();
    default:
        // The two cards that only confirm ownership have no price.
        return "-";
    }
}

void SeasonPassOfferWidget::ShowPrice() {
    if (_buyLabel) {
        _buyLabel->SetText(Price());
    }
}

void SeasonPassOfferWidget::Buy() {
    // Built once for all the products. The listener is told the card's own type, from which it
    // works out the rewards to show.
    const Action<> onEnd = {this, [this] { _offerListener->OnOfferPurchased(_offerType); }};
    switch (_offerType) {
    case SEASON_PASS:
        return _seasonPassBonusService->BuyPremiumBonus(onEnd, /*showRewards=*/false);
    case BOOSTER:
        return _seasonPassBonusService->BuyMultiplierBonus(onEnd);
    case PACK:
        return _seasonPassBonusService->BuyPack(onEnd);
    case PACK_SEASON_PASS_PURCHASED:
        return _seasonPassBonusService->BuyUpgradeSeasonPassPurchasedPack(onEnd);
    case PACK_BOOSTER_PURCHASED:
        return _seasonPassBonusService->BuyUpgradeBoosterPurchasedPack(onEnd);
    default:
        // A confirming card sells nothing, so a click on it ends here without a callback.
        return;
    }
}

} // namespace game
