/*
 * Sells the products of the current season pass and tells the interface their prices. The public
 * methods name a product by a pointer to a field of the pass's record, and IdOf turns that into a
 * product id at the moment of use. Purchases all go through Buy, which shares the error handling;
 * BuyTrack adds the presentation of the opened tracks, and BuyWithMultiplier switches the booster
 * on. The pass is looked up anew on each use, since a season can end between two calls.
 */
#include "game/features/season_pass/SeasonPassBonusUseCase.h"

#include "engine/tween/Tweens.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rewards/ui/models/PassRewardUIModels.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassConstants.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/PopupsSystem.h"

namespace game {

namespace {

constexpr float ErrorDelaySeconds = 0.1f;

} // namespace

DESCRIBE(SeasonPassBonusUseCase) {
    INJECT(_container, _seasonPassSystem, _purchaseAdapter, _inAppsUIService, _rewardsUIService, _popups);
}

void SeasonPassBonusUseCase::BuyPremiumBonus(const Action<>& onEnd, bool showRewards) {
    BuyTrack(&Pass::premiumInAppId, onEnd, showRewards);
}

void SeasonPassBonusUseCase::BuyEliteBonus(const Action<>& onEnd, bool showRewards) {
    BuyTrack(&Pass::eliteInAppId, onEnd, showRewards);
}

void SeasonPassBonusUseCase::BuyMultiplierBonus(const Action<>& onEnd) {
    BuyWithMultiplier(&Pass::multiplierInAppId, onEnd);
}

void SeasonPassBonusUseCase::BuyPack(const Action<>& onEnd) {
    BuyWithMultiplier(&Pass::packInAppId, onEnd);
}

void SeasonPassBonusUseCase::BuyUpgradeSeasonPassPurchasedPack(const Action<>& onEnd) {
    BuyWithMultiplier(&Pass::packPremiumPurchasedInAppId, onEnd);
}

void SeasonPassBonusUseCase::BuyUpgradeBoosterPurchasedPack(const Action<>& onEnd) {
    // This upgrade is for a player who already has the booster, so it goes straight to Buy and
    // there is nothing to switch on.
    Buy(&Pass::packMultiplierPurchasedInAppId, onEnd);
}

void SeasonPassBonusUseCase::ShowInAppRewards(const std::string& inAppId, const Action<>& onComplete) {
    const Ref<ISeasonPassEventController> pass = CurrentPass();
    // The season can end while the store is still working. The player then gets a message, and
    // onComplete is not called.
    if (!pass) {
        _popups->ShowLabelPopup("UI_RAZUVA_ZAVIVAV_PASS_NAME", "UI_SEASON_PASS_PAID_LATE");
        return;
    }
    // A product may open both tracks, one or none; the list is passed on even when it is empty.
    List<Ref<IRewardUIModel>> tracks;
    if (pass->DoesInAppGivePremium(inAppId)) {
        tracks.Add(_container->Create<SeasonPassPremiumRewardUIModel>());
    }
    if (pass->DoesInAppGiveElite(inAppId)) {
        tracks.Add(_container->Create<SeasonPassEliteRewardUIModel>());
    }
    _rewardsUIService->ShowRewards(tracks, onComplete);
}

bool SeasonPassBonusUseCase::IsPremiumPurchased() const {
    return CurrentPass() && CurrentPass()->Model()->HasPremium();
}

bool SeasonPassBonusUseCase::IsMultiplierPurchased() const {
    return CurrentPass() && CurrentPass()->Model()->HasSeasonPointsMultiplierActive;
}

bool SeasonPassBonusUseCase::IsSlotsPremiumTestAB() const {
    return TestABUtils::SlotsPremium();
}

std::string SeasonPassBonusUseCase::GetPremiumPriceLabel() const {
    return PriceLabel(&Pass::premiumInAppId);
}

std::string SeasonPassBonusUseCase::GetMultiplierPriceLabel() const {
    return PriceLabel(&Pass::multiplierInAppId);
}

std::string SeasonPassBonusUseCase::GetPackPriceLabel() const {
    return PriceLabel(&Pass::packInAppId);
}

std::string SeasonPassBonusUseCase::GetSeasonPassPurchasedPackPriceLabel() const {
    return PriceLabel(&Pass::packPremiumPurchasedInAppId);
}

std::string SeasonPassBonusUseCase::GetBoosterPurchasedPackPriceLabel() const {
    return PriceLabel(&Pass::packMultiplierPurchasedInAppId);
}

std::string SeasonPassBonusUseCase::GetPackUpgradeSeasonPassDiscountLabel() const {
    return DiscountLabel(&Pass::packPremiumPurchasedInAppId);
}

std::string SeasonPassBonusUseCase::GetPackUpgradeBoosterDiscountLabel() const {
    return DiscountLabel(&Pass::packMultiplierPurchasedInAppId);
}

Ref<ISeasonPassEventController> SeasonPassBonusUseCase::CurrentPass() const {
    return _seasonPassSystem->GetCurrentSeasonPass();
}

// Gives an empty id when no pass is current. The premium track is the one special case: the
// controller chooses its product, since a running offer may replace the regular one. Other
// products are read straight from the record.
std::string SeasonPassBonusUseCase::IdOf(Product product) const {
    if (!CurrentPass()) {
        return {};
    }
    return product == &Pass::premiumInAppId ? CurrentPass()->PremiumInAppId()
                                            : (*CurrentPass()->Model()->StaticModel()).*product;
}

// Without a current pass this does nothing, and neither callback runs.
void SeasonPassBonusUseCase::Buy(Product product, const Action<>& onBought) {
    if (CurrentPass()) {
        _purchaseAdapter->Purchase(IdOf(product), {SeasonPassConstants::CONTEXT},
                                   {this, &SeasonPassBonusUseCase::ShowErrorSoon}, {this, onBought}, {});
    }
}

void SeasonPassBonusUseCase::BuyTrack(Product product, const Action<>& onEnd, bool showRewards) {
    // The id is taken before the purchase and kept. Looked up afterwards, it could differ, because
    // the offer that supplied it may be over or the season may have ended.
    const auto present = [this, inAppId = IdOf(product), onEnd] { ShowInAppRewards(inAppId, onEnd); };
    // When the rewards are shown, onEnd is handed to the presentation and follows it; otherwise it
    // directly follows the purchase.
    Buy(product, showRewards ? Action<>(this, present) : onEnd);
}

void SeasonPassBonusUseCase::BuyWithMultiplier(Product product, const Action<>& onEnd) {
    // Holds on to the pass that was current when the purchase began. If its season ends before the
    // store answers, PurchaseMultiplier still reaches that pass and keeps the booster for the next
    // season. A null pass is never dereferenced, as Buy then drops the callback.
    const auto switchOn = [pass = CurrentPass(), onEnd] {
        pass->PurchaseMultiplier();
        onEnd();
    };
    Buy(product, {this, switchOn});
}

void SeasonPassBonusUseCase::ShowErrorSoon() {
    NewSequence()
        .SetId(UIConstants::SequenceId)
        .AppendInterval(ErrorDelaySeconds)
        .AppendCallback({this, [this] { _popups->ShowErrorPopup(); }});
}

std::string SeasonPassBonusUseCase::PriceLabel(Product product) const {
    return _inAppsUIService->GetInAppPrice(IdOf(product));
}

std::string SeasonPassBonusUseCase::DiscountLabel(Product upgrade) const {
    // The discount is the saving against the whole pack, rounded up to a full percent. With a pack
    // at 9 and an upgrade at 6, the saving is 3, 3 * 100 / 9 is 33.3, and the label reads "34%".
    const float whole = _inAppsUIService->GetInAppPriceValue(IdOf(&Pass::packInAppId));
    const float saved = whole - _inAppsUIService->GetInAppPriceValue(IdOf(upgrade));
    return fmt::format("{0}%", ToInt(std::ceil(saved * 100 / whole)));
}

} // namespace game
