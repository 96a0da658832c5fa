/*
 * Connects the season sale menus to the sale data and to the store. The UI model wraps a sale for
 * display, and the service creates such models and runs purchases. A successful purchase shows its
 * rewards and is then recorded for the sale; a failed one goes to the error handler and records
 * nothing.
 */
#include "game/features/offers/season_sales/ui/SeasonalSaleOfferMenuUIService.h"

#include "game/features/offers/season_sales/SeasonSaleCoreAdapter.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/SeasonSaleSystem.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/OfferTakingResult.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// Follows the sale's own countdown.
class SeasonalSaleOfferMenuUIModel : public ISeasonalSaleOfferMenuUIModel {
public:
    static void Describe(Type<SeasonalSaleOfferMenuUIModel>& type);

    explicit SeasonalSaleOfferMenuUIModel(const Ref<SeasonSaleModel>& sale) : _sale(sale) {}

    std::string SeasonSaleId() const override { return _sale->id; }
    // Computed anew on each call from the shared sale, so a menu that asks again gets the current
    // time without a new model.
    std::string TimeLeftText() const override { return FormatTimeLeft("UI_ENDS_IN_FORMAT", _sale->remainingTime); }
    std::string SeasonSaleVisualId() const override { return _sale->visual_id; }

    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override {
        return InAppOfferPreviewWidgetUIModel::CreateAll(*_container, _sale->id, _sale->inApps);
    }

private:
    Inject<Container> _container;
    Ref<SeasonSaleModel> _sale;
};

DESCRIBE(SeasonalSaleOfferMenuUIModel) {
    INJECT(_container);
}

/// Sells for both menus of the season sales. The sale's end then closes the one that is open.
class SeasonalSaleOfferMenuUIService : public ISeasonalSaleOfferMenuUIService {
public:
    static void Describe(Type<SeasonalSaleOfferMenuUIService>& type);

    Ref<ISeasonalSaleOfferMenuUIModel> GetMenuUIModel(const Ref<SeasonSaleModel>& saleModel) const override {
        // Created through the container because the model has an injected field, which CreateAll
        // needs for the pack previews.
        return _container->Create<SeasonalSaleOfferMenuUIModel>(saleModel);
    }

    void PurchaseOffer(const std::string& saleId, const std::string& inAppId) override {
        // The ids are captured by copy, as the callback may run after PurchaseOffer has returned
        // and its reference parameters are gone.
        const auto onSuccess = [this, saleId, inAppId](const OfferTakingResult& result) {
            _rewardsUIService->ShowRewards(result.prizes);
            // Records the payment time from the store's result rather than the time at which the
            // callback runs.
            _seasonSales->RecordPurchase(saleId, inAppId, result.paidAt);
        };
        _inAppPurchaseAdapter->Purchase(inAppId, {"SEASON_SEAL"}, ShowPurchaseError(*_popups), {this, onSuccess});
    }

private:
    Inject<Container> _container;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<SeasonSaleCoreAdapter> _seasonSales;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<PopupsSystem> _popups;
};

BIND_UI_SERVICE(ISeasonalSaleOfferMenuUIService, SeasonalSaleOfferMenuUIService);

DESCRIBE(SeasonalSaleOfferMenuUIService) {
    INJECT(_container, _inAppPurchaseAdapter, _seasonSales, _rewardsUIService, _popups);
}

} // namespace game
