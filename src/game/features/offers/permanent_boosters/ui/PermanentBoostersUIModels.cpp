/*
 * Decides which booster the widget offers, from whether the player has seen enough ads, already
 * skips them, and has the island's seal. The service creates a new model through the container on
 * each request, and a model reads its controllers whenever State is called. The two models share
 * their tests but differ in order: one tries no ads first, the other the seal.
 */
#include "game/features/offers/permanent_boosters/ui/PermanentBoostersUIModels.h"

#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

using eState = IPermanentBoostersMultiPurposeWidgetUIModel::eState;

class PermanentBoostersUIService : public IPermanentBoostersUIService {
public:
    static void Describe(Type<PermanentBoostersUIService>& type);

    Ref<IPermanentBoostersMultiPurposeWidgetUIModel> GetUIModel() const override {
        return _container->Create<PermanentBoostersMultiPurposeWidgetUIModel>();
    }

private:
    Inject<Container> _container;
};

DESCRIBE(PermanentBoostersUIService) {
    INJECT(_container);
}

BIND_UI_SERVICE(IPermanentBoostersUIService, PermanentBoostersUIService);

} // namespace

DESCRIBE(PermanentBoostersMultiPurposeWidgetUIModel) {
    INJECT(_marketSystem, _noAdsSaleController, _qualitySealController);
}

bool PermanentBoostersMultiPurposeWidgetUIModel::CanOfferNoAds() const {
    return _noAdsSaleController->HasSeenEnoughAdsForNoAds() && !_noAdsSaleController->SkipAds();
}

bool PermanentBoostersMultiPurposeWidgetUIModel::CanOfferSeal() const {
    // An event island is never offered a seal here, even when it has none.
    return !_qualitySealController->HasCurrentIslandQualitySeal() && !_marketSystem->IsCurrentIslandEventIsland();
}

eState PermanentBoostersMultiPurposeWidgetUIModel::State() const {
    if (CanOfferNoAds()) {
        return eState::NO_ADS;
    }
    // With enough ads seen and ads already skipped, a normal island without a seal gives
    // QUALITY_SEAL. With too few seen it gives SHOP, whatever the seal.
    return _noAdsSaleController->HasSeenEnoughAdsForNoAds() && CanOfferSeal() ? eState::QUALITY_SEAL : eState::SHOP;
}

REGISTER(QualitySealPermanentBoostersMultiPurposeWidgetUIModel);

// The seal is tested without the ads condition, so a player who has seen too few can still get
// QUALITY_SEAL here, where the base gives SHOP.
eState QualitySealPermanentBoostersMultiPurposeWidgetUIModel::State() const {
    if (CanOfferSeal()) {
        return eState::QUALITY_SEAL;
    }
    return CanOfferNoAds() ? eState::NO_ADS : eState::SHOP;
}

} // namespace game
