/*
 * Supplies the campaign menu with the models of its banners and widgets, and handles the tap on a
 * buy button. Each getter creates a new model through the container. The two banner models take
 * the in-app of the offer that is current at that moment, and decide in ShouldShow, at each call,
 * whether they are visible. A purchase checks the in-app again, because the menu may have been
 * drawn earlier.
 */
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/permanent_boosters/ui/IPermanentBoostersUIService.h"
#include "game/features/offers/permanent_boosters/ui/PermanentBoostersUIModels.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/features/offers/vip_campaign/ui/IVipCampaignMenuUIService.h"
#include "game/features/offers/vip_campaign/ui/InAppBannerWidget.h"
#include "game/features/shop/InAppUIModel.h"
#include "game/features/world_map/ui/BrandBonusWidget.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

class QualitySealBannerWidgetModel : public InAppUIModel, public IInAppBannerWidgetModel {
public:
    static void Describe(Type<QualitySealBannerWidgetModel>& type);

    QualitySealBannerWidgetModel(Ref<InAppStaticModel> inApp, Ref<PremiumResearchStaticModel> seal)
        : InAppUIModel(std::move(inApp)), _seal(std::move(seal)) {}

    // Needs an island without gates, where the no-ads banner needs one with them, so the two do
    // not show together for the same island.
    bool ShouldShow() const override { return TestABUtils::X2MenuRework() && !_marketSystem->HasCurrentIslandGates(); }
    Ref<Sprite> ResearchIcon() const override { return Sprite::FindOrReport(_seal->icon); }

    std::string Description() const override {
        // The seal's own table row chooses the text: a research that belongs to an event gets the
        // event's wording.
        return Localization::Get(_seal->eventResearch ? "UI_MULTIPLY_INCOME_EVENT" : "UI_MULTIPLY_INCOME_2");
    }

private:
    Inject<MarketSystem> _marketSystem;
    Ref<PremiumResearchStaticModel> _seal;
};

DESCRIBE(QualitySealBannerWidgetModel) {
    INJECT(_marketSystem);
}

class NoAdsBannerWidgetModel : public InAppUIModel, public IInAppBannerWidgetModel {
public:
    static void Describe(Type<NoAdsBannerWidgetModel>& type);

    using InAppUIModel::InAppUIModel;

    bool ShouldShow() const override {
        // All four must hold: ads are not skipped already, the player has seen enough of them, the
        // menu test is on, and the island has gates.
        return !_noAdsSaleController->SkipAds() && _noAdsSaleController->HasSeenEnoughAdsForNoAds() &&
               TestABUtils::X2MenuRework() && _marketSystem->HasCurrentIslandGates();
    }

    // This banner has no research behind it, so whoever draws it must accept a null icon and an
    // empty description.
    Ref<Sprite> ResearchIcon() const override { return nullptr; }
    std::string Description() const override { return {}; }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
};

DESCRIBE(NoAdsBannerWidgetModel) {
    INJECT(_marketSystem, _noAdsSaleController);
}

class VipCampaignMenuUIService : public IVipCampaignMenuUIService {
public:
    static void Describe(Type<VipCampaignMenuUIService>& type);

    Ref<IInAppBannerWidgetModel> GetQualitySealBannerWidgetModel() const override {
        // The seal is that of the island at the time of the call. The model keeps it, so after a
        // change of island a new model is needed, although ShouldShow follows the current island.
        const std::string& sealId = _marketSystem->CurrentIslandModel()->staticModel->quality_research_id;
        return _container->Create<QualitySealBannerWidgetModel>(InAppOf(eProduct::QUALITY_SEAL),
                                                                _premiumResearchSystem->GetResearchStaticModel(sealId));
    }

    Ref<IInAppBannerWidgetModel> GetNoAdsBannerWidgetModel() const override {
        return _container->Create<NoAdsBannerWidgetModel>(InAppOf(eProduct::NO_ADS));
    }

    Ref<IPermanentBoostersMultiPurposeWidgetUIModel> GetPermanentBoostersMultiPurposeWidget() const override {
        return _container->Create<QualitySealPermanentBoostersMultiPurposeWidgetUIModel>();
    }

    Ref<IBrandBonusWidgetUIModel> GetBrandBonusModel() const override {
        return _container->Create<BrandBonusWidgetUIModel>();
    }

    void OnBuyButtonClicked(const std::string& inAppId) override {
        // The offer may have changed since the button was drawn. An in-app that is no longer sold
        // is not bought; the menu is refreshed instead, so that it can show what is on sale now.
        if (!_productPrices->IsSoldNow(inAppId)) {
            _uiSystem->RefreshMarketingCampaignMenu();
            return;
        }
        // The refresh is passed as a callback, not called here, since the purchase need not be
        // over when this call returns.
        _purchaseService->Purchase(inAppId, "MARKETING", {_uiSystem, &GalvoraUISystem::RefreshMarketingCampaignMenu});
    }

private:
    // Goes from product to current offer to in-app, so the same product can yield different
    // in-apps as its offers change.
    Ref<InAppStaticModel> InAppOf(eProduct product) const {
        return _gameStaticModel->GetInApp(_productPrices->CurrentOffer(product).inAppId);
    }

    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<PermanentPurchaseService> _purchaseService;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<ProductPrices> _productPrices;
};

DESCRIBE(VipCampaignMenuUIService) {
    INJECT(_container, _uiSystem, _purchaseService, _gameStaticModel, _marketSystem, _premiumResearchSystem,
           _productPrices);
}

BIND_UI_SERVICE(IVipCampaignMenuUIService, VipCampaignMenuUIService);

} // namespace

} // namespace game
