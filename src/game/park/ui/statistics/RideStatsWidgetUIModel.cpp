/*
 * Supplies the cards of the statistics with texts, pictures and figures, worked out at each call.
 * What the layouts share comes straight from the ride's generator. The standard model also ranks
 * its ride against others on the current island, the premium one reads bonuses from the premium
 * ride's controller, and the legendary one asks the service of the rotating events.
 */
#include "game/park/ui/statistics/RideStatsWidgetUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/generators/bonuses/GeneratorBonusModel.h"
#include "game/park/generators/bonuses/IGeneratorBonusesService.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/construction/UnderConstructionWidget.h"
#include "game/park/ui/ride/PremiumRideBonusWidget.h"

namespace game {
std::string RideStatsWidgetUIModel::Id() const {
    return _generator->id;
}

std::string RideStatsWidgetUIModel::TemplateId() const {
    return _generator->TemplateId();
}

std::string RideStatsWidgetUIModel::Name() const {
    return Localization::Get(_generator->NameKey(), "SHOPS");
}

std::string RideStatsWidgetUIModel::Level() const {
    return ToDotSeparated(_generator->Level());
}

// The standard card.

DESCRIBE(StandardRideStatsWidgetUIModel) {
    INJECT(_diContainer, _assetProvider, _marketSystem, _bonusesSystem);
}

Ref<Sprite> StandardRideStatsWidgetUIModel::Icon() const {
    return _assetProvider->ProvideResourceByName(_generator->IconName());
}

double StandardRideStatsWidgetUIModel::IncomeValue() const {
    // The bare number is returned, and formatting is left to the caller, whereas Tickets() returns
    // finished text.
    return _generator->TotalProductionPerMinute();
}

std::string StandardRideStatsWidgetUIModel::Tickets() const {
    return ToShortUnitWithUnits(_generator->GetCurrentProduction());
}

bool StandardRideStatsWidgetUIModel::IsBest() const {
    List<Ref<GeneratorModelBase>> rides = ComparableRides();
    rides.SortByDescending([this](const Ref<GeneratorModelBase>& ride) { return ProfitOf(ride); });
    // With profits of 30, 50 and 20, the ride with 50 comes first and is the best. On a tie only
    // the ride that the sort puts first gets the mark. An empty list, as when all rides are under
    // construction, gives no best.
    return !rides.IsEmpty() && rides.First()->id == Id();
}

bool StandardRideStatsWidgetUIModel::IsLessProfitable() const {
    List<Ref<GeneratorModelBase>> rides = ComparableRides();
    rides.SortBy([this](const Ref<GeneratorModelBase>& ride) { return ProfitOf(ride); });
    // At least two rides are needed, so a lone ride can be the best but never the least
    // profitable.
    return rides.Count() > 1 && rides.First()->id == Id();
}

List<Ref<GeneratorModelBase>> StandardRideStatsWidgetUIModel::ComparableRides() const {
    List<Ref<GeneratorModelBase>> rides;
    for (const auto& controller : _marketSystem->CurrentIslandModel()->generatorControllers.Values()) {
        const Ref<GeneratorModelBase>& ride = controller->Model();
        // The ranking takes in only built rides that attract customers. One whose construction is
        // running drops out until it ends, so it neither gets a mark nor takes one from another
        // ride.
        if (ride->IsAttractionRide() && ride->ShouldAttractsCustomers() && ride->IsBuilt() &&
            !ride->IsConstructionInProgress()) {
            rides.Add(ride);
        }
    }
    return rides;
}

double StandardRideStatsWidgetUIModel::ProfitOf(const Ref<GeneratorModelBase>& ride) const {
    // Both rankings go by the island's profit for the ride, not by the figure that IncomeValue()
    // returns.
    return _marketSystem->CurrentIslandModel()->GetShopProfit(ride);
}

bool StandardRideStatsWidgetUIModel::IsBonified() const {
    // The bonus is looked up under this ride's own id, and only a value above zero counts.
    return _bonusesSystem->GetLocalBonus(Id(), BonusesConstants::SPECIFIC_TICKET_PRICE_MULTIPLIER_ID) > 0;
}

bool StandardRideStatsWidgetUIModel::IsConstructionInProgress() const {
    return _generator->IsConstructionInProgress();
}

Ref<IProgressBarLabelModel> StandardRideStatsWidgetUIModel::ConstructionProgressBarModel() const {
    return _diContainer->Create<RideEvolutionBuildProgressBarUIModel>(Id());
}

// The premium card.

/// A bonus of the premium ride, by its name.
class StatsPremiumRideBonusWidgetUIModel : public IPremiumRideBonusWidgetUIModel {
public:
    static void Describe(Type<StatsPremiumRideBonusWidgetUIModel>& type);

    explicit StatsPremiumRideBonusWidgetUIModel(const Ref<GeneratorBonusModel>& bonus) : _bonus(bonus) {}

    Ref<Sprite> BonusIcon() const override { return _assetProvider->ProvideResourceByName(_bonus->Icon()); }

    std::string BonusValueText() const override {
        // The value is a fraction: 0.125 becomes "12.5%" and 0.1 becomes "10%", with the bonus's
        // operator in front. At most three decimals are kept, without trailing zeros.
        return BonusesConstants::GetOperator(_bonus->ID()) + Format("{0:0.###}%", _bonus->Value() * 100);
    }

    std::string BonusDesc() const override {
        // The localized name contains the place for the value, so the row's description carries
        // the same text as BonusValueText().
        return Format(Localization::Get(_bonus->LocalizationKey() + "_NAME", "RESEARCHES"), BonusValueText());
    }

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<GeneratorBonusModel> _bonus;
};

DESCRIBE(StatsPremiumRideBonusWidgetUIModel) {
    INJECT(_assetProvider);
}

DESCRIBE(PremiumRideStatsWidgetUIModel) {
    INJECT(_diContainer, _assetProvider, _marketSystem);
}

Ref<Sprite> PremiumRideStatsWidgetUIModel::Icon() const {
    // The picture is a fixed one, not taken from the generator as on the standard card.
    return _assetProvider->ProvideResourceByName(ICON_NAME);
}

List<Ref<IPremiumRideBonusWidgetUIModel>> PremiumRideStatsWidgetUIModel::Bonuses() const {
    List<Ref<IPremiumRideBonusWidgetUIModel>> rows;
    // The controller is found by the fixed premium id, not by the id of this model's ride. If
    // there is none of the premium type, the list stays empty.
    if (const auto controller =
            _marketSystem->FindController(GlobalConstants::GENERATOR_PREMIUM_ID).As<GeneratorControllerPremium>()) {
        for (const Ref<GeneratorBonusModel>& bonus : controller->Model()->BonusesService()->Bonuses()) {
            rows.Add(_diContainer->Create<StatsPremiumRideBonusWidgetUIModel>(bonus));
        }
    }
    return rows;
}

// The legendary card.

DESCRIBE(LegendaryRideStatsWidgetUIModel) {
    INJECT(_questRotatingEventUIService);
}

Ref<Sprite> LegendaryRideStatsWidgetUIModel::Icon() const {
    // The picture is chosen by the template's id, while the bonuses below are requested by the
    // ride's own id.
    return _questRotatingEventUIService->GetEventRideSmallSprite(TemplateId());
}

List<Ref<ISpecialRideBonusUIModel>> LegendaryRideStatsWidgetUIModel::GetBonuses(bool areGlobal) const {
    // The service is given one less than the ride's level, so level 3 asks for 2 and level 1 for
    // 0.
    return _questRotatingEventUIService->GetSpecialRideBonusUIModels(Id(), _generator->Level() - 1)
        .Where([&](const Ref<ISpecialRideBonusUIModel>& bonus) { return bonus->IsGlobal() == areGlobal; });
}

} // namespace game
