/*
 * Builds the model behind the offer menu and carries out its purchase. A request takes the current
 * pass, finds the offer by id among its season offers and creates a model from the two. Buying
 * looks up the current pass again and lets it make the purchase; the rewards are then shown, and
 * the caller's callback travels with them.
 */
#include "game/features/season_pass/ui/offers/SeasonPassOfferMenuUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/SeasonPassOfferController.h"
#include "game/features/season_pass/ui/tiered/SeasonPassUIModel.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

class SeasonPassOfferMenuUIModel : public ISeasonPassOfferMenuUIModel, public SeasonPassUIModel {
public:
    static void Describe(Type<SeasonPassOfferMenuUIModel>& type) { INJECT(_assetProvider, _inAppsUIService); }

    SeasonPassOfferMenuUIModel(const Ref<ISeasonPassEventController>& pass,
                               const Ref<ISeasonPassOfferController>& offer)
        : SeasonPassUIModel(pass), _offer(offer) {}

    std::string GetInAppId() const override { return _offer->GetInAppId(); }
    Ref<Sprite> GetOfferIcon() const override { return _assetProvider->ProvideResourceByName(_offer->GetIconName()); }
    std::string GetOfferPrice() const override { return _inAppsUIService->GetInAppPrice(GetInAppId()); }
    std::string GetNoDiscountPrice() const override {
        // The usual price is derived from the offer's own in-app and its discount. The percentage
        // uses the same discount, so the two prices and the label stay in step.
        return _inAppsUIService->GetOriginalInAppPriceWithDiscount(GetInAppId(), _offer->GetDiscount());
    }
    std::string GetOfferDiscountPercentage() const override { return ToPercentage(_offer->GetDiscount()); }

    // The pass decides from the in-app id what is given. The three questions are independent, so
    // one in-app may answer yes to several.
    bool HasPremiumReward() const override { return _pass->DoesInAppGivePremium(GetInAppId()); }
    bool HasEliteReward() const override { return _pass->DoesInAppGiveElite(GetInAppId()); }
    bool HasPointsReward() const override { return _pass->DoesInAppGivePoints(GetInAppId()); }
    // Comes from the pass's last reward step, not from the offer, so different offers of one pass
    // show the same number. It is answered even when HasPointsReward is false.
    std::string GetPointsReward() const override { return NumberUtils::ToReadableValue(Pass().GetLastRewardStep()); }

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<IInAppsUIService> _inAppsUIService;
    Ref<ISeasonPassOfferController> _offer;
};

class SeasonPassOfferMenuUIService : public ISeasonPassOfferMenuUIService {
public:
    static void Describe(Type<SeasonPassOfferMenuUIService>& type) {
        INJECT(_container, _seasonPassSystem, _bonusUseCase, _popups);
    }

    Ref<ISeasonPassOfferMenuUIModel> GetMenuUIModel(const std::string& offerId) override {
        const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass();
        // A missing pass and an unknown id both end as null, which the menu takes as nothing to
        // show.
        const Ref<ISeasonPassOfferController> offer = pass ? pass->SeasonOffers().GetOr(offerId) : nullptr;
        return offer ? _container->Create<SeasonPassOfferMenuUIModel>(pass, offer) : nullptr;
    }

    // The menu passes the model's in-app id here, and the same string serves the purchase and the
    // display of rewards.
    void BuyOffer(const std::string& offerId, const Action<>& onBought) override {
        // Without a current pass nothing is bought, and neither the callback nor an error follows.
        if (const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass()) {
            // The id and the callback are captured by value, because the purchase may finish after
            // this call has returned and its reference parameters are gone.
            const auto present = [this, offerId, onBought] { _bonusUseCase->ShowInAppRewards(offerId, onBought); };
            pass->PurchaseOffer(offerId, {this, present}, ShowPurchaseError(*_popups));
        }
    }

private:
    Inject<Container> _container;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<SeasonPassBonusUseCase> _bonusUseCase;
    Inject<PopupsSystem> _popups;
};

} // namespace

REGISTER(SeasonPassOfferMenuUIModel);
REGISTER(SeasonPassOfferMenuUIService);
// The class is local to this file, so other code reaches it only through the interface bound here.
BIND_UI_SERVICE(ISeasonPassOfferMenuUIService, SeasonPassOfferMenuUIService);

} // namespace game
