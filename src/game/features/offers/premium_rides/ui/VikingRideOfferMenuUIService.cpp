/*
 * Puts together the Viking offer's model from two sources: prices from the ride's service, and
 * bonus texts from the special rides' service. The benefits are picked out of one bonus list by
 * id, with a zero text where the ride lacks one. Purchases go to the ride's service after the menu
 * is hidden.
 */
#include "game/features/offers/premium_rides/ui/VikingRideOfferMenuUIService.h"

#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

// Returns the text of the first bonus with this id, or `none` if the list has no such bonus.
std::string ValueOf(const List<Ref<ISpecialRideBonusUIModel>>& bonuses, const std::string& bonusId,
                    const std::string& none) {
    const auto bonus = bonuses.FindOrDefault([&](const auto& each) { return each->BonusId() == bonusId; });
    return bonus ? bonus->BonusValue() : none;
}

} // namespace

/// Adds the bonuses of the ride's first level to its prices.
class VikingRideOfferMenuUIService : public IVikingRideOfferMenuUIService {
public:
    static void Describe(Type<VikingRideOfferMenuUIService>& type);

    Ref<IVikingRideOfferMenuUIModel> GetMenuUIModel(const std::string& saleStaticId) const override {
        // The bonuses are asked for by the fixed ride id, so they are the same whichever sale is
        // shown. Level index 0 is the first level.
        const List<Ref<ISpecialRideBonusUIModel>> bonuses = _specialRides->GetSpecialRideBonusUIModels(
            IPremiumGeneratorUIService::RideId, /*levelIndex=*/0, /*tokenEntityLevel=*/0);
        const auto model = New<VikingRideOfferMenuUIModel>();
        model->SetPrices(_rideService->GetPremiumGeneratorUIModel(saleStaticId));
        // The fallbacks keep the sign of their kind: "+0%" for more income, "-0%" for lower costs.
        model->allIncomeBenefit = ValueOf(bonuses, BonusesConstants::GENERAL_TICKET_PRICE_MULTIPLIER_BONUS_ID, "+0%");
        model->upgradeCostBenefit = ValueOf(bonuses, BonusesConstants::GENERAL_COST_REDUCTION_BONUS_ID, "-0%");
        return model;
    }

    void PurchasePremiumGenerator() override {
        // Acts on the topmost menu, so the offer must be on top when this is called.
        _uiSystem->HideTopMostMenu({this, [this] { _rideService->PurchasePremiumGenerator(); }});
    }

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IPremiumGeneratorUIService> _rideService;
    Inject<IQuestRelatedRotatingEventUIService> _specialRides;
};

DESCRIBE(VikingRideOfferMenuUIService) {
    INJECT(_uiSystem, _rideService, _specialRides);
}

BIND_UI_SERVICE(IVikingRideOfferMenuUIService, VikingRideOfferMenuUIService);

} // namespace game
