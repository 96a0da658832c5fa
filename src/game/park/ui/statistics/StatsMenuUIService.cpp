/*
 * Builds the contents of the statistics menu from the current island. The service creates a model
 * on request; the model formats the total, makes the rows of general figures and makes one card
 * model per listed ride. Each getter reads the market afresh, but a row keeps the text and icon it
 * was created with. The kind of generator controller decides which card model a ride receives.
 */
#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/statistics/IStatsMenuUIService.h"
#include "game/park/ui/statistics/ParkFigures.h"
#include "game/park/ui/statistics/RideStatsWidgetUIModel.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

constexpr const char* PER_MIN_VALUE_COLOR = "#94ED8B";
constexpr const char* WHITE_COLOR = "#FFFFFF";
constexpr const char* TotalIncomeColor = "#FFF";

std::string InColor(const std::string& text, const char* color) {
    return fmt::format("<color={}>{}</color>", color, text);
}

// The number is shortened and coloured before PerMinute receives it, so the colour tag closes
// directly after the number. Callers that pass no colour get the one used for the income rows.
std::string IncomeText(double perMinute, const char* color = PER_MIN_VALUE_COLOR) {
    return ParkFigures::PerMinute(InColor(ToShortUnitWithUnits(perMinute), color));
}

} // namespace

/// A figure as it was when its row was made.
class StatWidgetWidgetUIModel : public IStatWidgetUIModel {
public:
    // The strings are taken by value and moved into the members, so a caller that hands over a
    // temporary pays for no extra copy.
    StatWidgetWidgetUIModel(const Ref<Sprite>& icon, std::string label, std::string value)
        : _icon(icon), _label(std::move(label)), _value(std::move(value)) {}

    Ref<Sprite> Icon() const override { return _icon; }
    std::string Label() const override { return _label; }
    std::string Value() const override { return _value; }

private:
    Ref<Sprite> _icon;
    std::string _label;
    std::string _value;
};

/// Reads the report from the market and the token slots.
class StatsMenuUIModel : public IStatsMenuUIModel {
public:
    static void Describe(Type<StatsMenuUIModel>& type);

    std::string TotalIncome() const override;
    List<Ref<IStatWidgetUIModel>> Stats() const override;
    List<Ref<IRideStatsWidgetUIModel>> Rides() const override;

private:
    Ref<IStatWidgetUIModel> CreateStat(const char* icon, const char* labelKey, std::string value) const;
    Ref<IRideStatsWidgetUIModel> CreateCard(const Ref<GeneratorControllerBase>& controller) const;

    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<ITokenGeneratorSlotSystem> _tokenGeneratorSlotSystem;
    Inject<IAssetProvider> _assetProvider;
};

DESCRIBE(StatsMenuUIModel) {
    INJECT(_diContainer, _marketSystem, _tokenGeneratorSlotSystem, _assetProvider);
}

std::string StatsMenuUIModel::TotalIncome() const {
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    // The total is the sum of the same three profits that Stats lists one by one: 100, 20 and 5 a
    // minute give 125. The sum is made before formatting, so the shortened texts of the rows need
    // not add up to the text of the total. A new source of income has to be added both here and in
    // Stats.
    return IncomeText(island.CalculateRidesProfits() + island.CalculateEntryProfits() +
                          island.CalculateParkingProfits(),
                      TotalIncomeColor);
}

List<Ref<IStatWidgetUIModel>> StatsMenuUIModel::Stats() const {
    // The island is read when the list is made, and the results are turned into text at once.
    // Later changes on the island reach the rows only through another call.
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    const std::string capacity = ToDotSeparated(ParkFigures::RideCapacity(*_marketSystem));
    const std::string waiting = std::to_string(ParkFigures::VisitorsAtEntrances(island));
    const std::string freePlaces = ToDotSeparated(_marketSystem->parkingController()->AvailableSlotsCount());
    // The three incomes come first, which matches the three rows that StatWidgetPool leaves
    // visible when it is folded. Putting an entry ahead of them would push an income into the
    // folded part.
    return {
        CreateStat("icon_income_1", "STAT_REVENUE_BY_RIDE", IncomeText(island.CalculateRidesProfits())),
        CreateStat("icon_income_1", "STAT_REVENUE_BY_ENTRY", IncomeText(island.CalculateEntryProfits())),
        CreateStat("icon_income_1", "STAT_REVENUE_BY_PARKING", IncomeText(island.CalculateParkingProfits())),
        CreateStat("icon_stat_places_mini", "STAT_RIDE_CAPACITY", InColor(capacity, WHITE_COLOR)),
        CreateStat("icon_stat_waiting_mini", "STAT_MEAN_QUEUE_WAIT_TIME", InColor(waiting, WHITE_COLOR)),
        CreateStat("icon_car", "STAT_PARKING_FREE_PLACES", InColor(freePlaces, WHITE_COLOR)),
    };
}

Ref<IStatWidgetUIModel> StatsMenuUIModel::CreateStat(const char* icon, const char* labelKey, std::string value) const {
    // The icon and the label are both resolved here, so the row holds a sprite and translated text
    // rather than their keys.
    return New<StatWidgetWidgetUIModel>(_assetProvider->ProvideResourceByName(icon), Localization::Get(labelKey),
                                        std::move(value));
}

List<Ref<IRideStatsWidgetUIModel>> StatsMenuUIModel::Rides() const {
    List<Ref<IRideStatsWidgetUIModel>> cards;
    for (const auto& controller : _marketSystem->CurrentIslandModel()->generatorControllers.Values()) {
        // A generator needs to pass both tests to get a card: one that is not built yet, or that
        // is not an attraction, is left out.
        if (controller->Model()->IsBuilt() && controller->Model()->IsAttractionRide()) {
            cards.Add(CreateCard(controller));
        }
    }
    // Token rides are reached through their assigned slots and are added after the island's own
    // rides. The two tests above are not applied to them. CreateCard dereferences the controller,
    // so every assigned slot must lead to an existing one.
    for (const Ref<ITokenGeneratorSlotController>& slot : _tokenGeneratorSlotSystem->GetAssignedSlots()) {
        cards.Add(CreateCard(_tokenGeneratorSlotSystem->FindGeneratorControllerToken(slot->GeneratorId())));
    }
    return cards;
}

Ref<IRideStatsWidgetUIModel> StatsMenuUIModel::CreateCard(const Ref<GeneratorControllerBase>& controller) const {
    // The kinds are tested in turn and the first match wins. A controller that is neither token
    // nor premium falls through to the standard card, so a new special kind needs its own test
    // before the last return.
    if (controller.As<GeneratorControllerToken>()) {
        return _diContainer->Create<LegendaryRideStatsWidgetUIModel>(controller->Model());
    }
    if (controller.As<GeneratorControllerPremium>()) {
        return _diContainer->Create<PremiumRideStatsWidgetUIModel>(controller->Model());
    }
    return _diContainer->Create<StandardRideStatsWidgetUIModel>(controller->Model());
}

/// Makes a new model for every opening.
class StatsMenuUIService : public IStatsMenuUIService {
public:
    static void Describe(Type<StatsMenuUIService>& type);

    // The container creates the model rather than a plain New, because the model has injected
    // members to be filled.
    Ref<IStatsMenuUIModel> GetMenuUIModel() const override { return _diContainer->Create<StatsMenuUIModel>(); }

private:
    Inject<Container> _diContainer;
};

DESCRIBE(StatsMenuUIService) {
    INJECT(_diContainer);
}

BIND_UI_SERVICE(IStatsMenuUIService, StatsMenuUIService);

} // namespace game
