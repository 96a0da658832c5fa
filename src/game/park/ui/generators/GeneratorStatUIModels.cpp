/*
 * Makes the figures that a building's menu shows, one small model for each figure. The factory at
 * the end looks at the kind of building and picks the list of models, whose order is the order of
 * the list returned. Each model reads its value from the building's controller, the island or the
 * checkout system whenever asked, so nothing is stored between calls. The name, icon and effect
 * come from the settings record of its stat, unless a model replaces them, and the base class
 * turns the value into text unless a model has its own format.
 */
#include "game/park/ui/generators/GeneratorStatUIModels.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/toilets/ToiletController.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/checkouts/CheckoutController.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {
namespace {

std::string CommonText(const std::string& key) {
    return Localization::Get(key, LanguageConstants::SHEET_COMMON);
}

// The number is made into text first, without decimals, and then put into the localized phrase.
std::string WholePerMinute(double amount) {
    return Format(CommonText("CM_PER_MIN"), FormatNumber(amount, "N0"));
}

} // namespace

/// A figure of one building, with the looks that the settings give its kind.
class GeneratorStatUIModel : public IGeneratorStatWidgetUIModel {
public:
    static void Describe(Type<GeneratorStatUIModel>& type) { INJECT(_statsUISettings, _marketSystem, _checkoutSystem); }

    // Takes the building alone. The looks are still unset at this point and arrive with the
    // injection.
    explicit GeneratorStatUIModel(const Ref<GeneratorControllerBase>& controller) : _generatorController(controller) {}

    std::string Name() const override { return Localization::Get(_statUISettings->nameKey); }
    Ref<Sprite> Icon() const override { return _statUISettings->icon; }
    // Goes through the virtual Value(), so a model that overrides just the value still gets a
    // readable text.
    std::string ValueText() const override { return NumberUtils::ToReadableValue(Value()); }
    Ref<UIParticles> FX() const override { return _statUISettings->fx; }
    bool ChangeValueLabelColor() const override { return false; }
    Color ValueLabelColor() const override { return Color::Rgb(0xFFFFFF); }

protected:
    // Cannot move to the constructor: the settings are not injected by then, and a virtual
    // StatType() called there would not reach the derived class. The name, icon and effect read
    // the record found here, so a new stat needs its entry in the settings.
    void OnInject() override { _statUISettings = _statsUISettings->GetSettings(StatType()); }

    const IslandModel& Island() const { return *_marketSystem->CurrentIslandModel(); }
    const Ref<GeneratorModelBase>& Generator() const { return _generatorController->Model(); }
    // For the models of the car park, which the factory creates when the building is one.
    const ParkingController& Parking() const { return *_generatorController.Cast<ParkingController>(); }
    // For the models of the toilets. The factory checks the controller's type before it creates
    // them.
    const ToiletController& Toilet() const { return *_generatorController.Cast<ToiletController>(); }

    Inject<CheckoutSystem> _checkoutSystem;
    Ref<GeneratorControllerBase> _generatorController;

private:
    Inject<GeneratorStatsUISettings> _statsUISettings;
    Inject<MarketSystem> _marketSystem;
    Ref<GeneratorStatsUISettings::StatUISettings> _statUISettings;
};

REGISTER(GeneratorStatUIModel);

namespace {

using eStat = GeneratorStatsUISettings::eStat;

// Ties a model to its stat at compile time. The override is final, so a subclass may change the
// name or the icon but not the record that the rest of its looks come from.
template <eStat stat>
class StatOf : public GeneratorStatUIModel {
public:
    using GeneratorStatUIModel::GeneratorStatUIModel;
    eStat StatType() const final { return stat; }
};

class IncomePerMinuteStatUIModel : public StatOf<eStat::INCOME_PER_MINUTE> {
public:
    using StatOf::StatOf;
    // Has to be turned on along with the colour below, since the base class answers false.
    bool ChangeValueLabelColor() const override { return true; }
    Color ValueLabelColor() const override { return Color::Rgb(0x2CBB5B); }
};

// Rides.

class RideIncomePerMinuteStatUIModel : public IncomePerMinuteStatUIModel {
public:
    using IncomePerMinuteStatUIModel::IncomePerMinuteStatUIModel;
    double Value() const override { return Island().GetRideProfit(Generator()); }
};

// Differs from the plain ride in the island's calculation alone. The factory chooses between the
// two by the type of the controller.
class TokenRideIncomePerMinuteStatUIModel : public IncomePerMinuteStatUIModel {
public:
    using IncomePerMinuteStatUIModel::IncomePerMinuteStatUIModel;
    double Value() const override { return Island().GetTokenRideProfit(Generator()); }
};

class RidePriceStatUIModel : public StatOf<eStat::PRICE> {
public:
    using StatOf::StatOf;
    // What the ride yields at this moment, so the figure moves with whatever changes its
    // production.
    double Value() const override { return Generator()->GetCurrentProduction(); }
};

class RideDurationStatUIModel : public StatOf<eStat::DURATION> {
public:
    using StatOf::StatOf;
    // Comes from the view and not from the model, so the building's view has to exist when the
    // figure is read.
    double Value() const override { return _generatorController->View()->GetAmusementAnimationDuration(); }

    std::string ValueText() const override {
        const double seconds = Value();
        // From a minute on, the short time format takes over. Below that the seconds are written
        // with at most two decimals, and trailing zeros are dropped: 2.50 reads 2.5 and 3.00 reads
        // 3, each followed by the short name of the unit.
        if (seconds >= GetTimeUnitDuration(TIME_UNIT::MINUTE)) {
            return ToShortReadableTime(seconds);
        }
        // The unit's name is asked for with a whole number, so the fraction plays no part in its
        // form.
        return Format("{0:0.##}{1}", seconds, GetTimeUnitShortName(ToInt(seconds), TIME_UNIT::SECOND));
    }
};

class RideQueueStatUIModel : public StatOf<eStat::QUEUE> {
public:
    using StatOf::StatOf;
    double Value() const override { return Generator()->AttractionQueueMaxLength(); }
};

class RideSeatsStatUIModel : public StatOf<eStat::SEATS> {
public:
    using StatOf::StatOf;
    double Value() const override { return _generatorController->GetClientsCapacity(); }
};

// The car park.

class ParkingIncomePerMinuteStatUIModel : public IncomePerMinuteStatUIModel {
public:
    using IncomePerMinuteStatUIModel::IncomePerMinuteStatUIModel;
    // Keeps the icon, effect and colour of the income figure and changes just the name.
    std::string Name() const override { return Localization::Get("UI_STAT_NAME_FEES_PER_MINUTE"); }
    double Value() const override { return Island().CalculateParkingProfits(); }
};

class ParkingPriceStatUIModel : public StatOf<eStat::PRICE> {
public:
    using StatOf::StatOf;
    double Value() const override { return Parking().GetParkingPrice(); }
    std::string ValueText() const override {
        // The price is a rate, so the text is put together from the amount, a slash and the
        // localized short form of a second.
        return ToShortUnitWithUnits(Value()) + "/" + CommonText("CM_SECOND_SHORT");
    }
};

class ParkingSlotsStatUIModel : public StatOf<eStat::SPACES> {
public:
    using StatOf::StatOf;
    double Value() const override { return Parking().TotalSlotsCount(); }
    // A plain count without decimals, in place of the base class's readable form.
    std::string ValueText() const override { return ToDotSeparated(Value(), "N0"); }
};

// Shares its stat with the toilets and the entrance, whose record speaks of visitors. The name and
// the icon are therefore replaced here, and the effect still comes from the shared record.
class ParkingVisitorsStatUIModel : public StatOf<eStat::VISITORS> {
public:
    using StatOf::StatOf;
    std::string Name() const override { return Localization::Get("UI_STAT_NAME_CARS"); }
    Ref<Sprite> Icon() const override { return Sprite::Load("icon_car"); }
    double Value() const override { return Parking().GetProduction(); }
    std::string ValueText() const override { return WholePerMinute(Value()); }
};

// The toilets.

class ToiletTotalSpacesStatUIModel : public StatOf<eStat::TOILET_TOTAL_SPACES> {
public:
    using StatOf::StatOf;
    double Value() const override { return Toilet().GetCurrentWCBuiltCount(); }
    // Built out of the total: 3 of 8 reads 3/8. Value() gives the first number alone, so code that
    // compares values sees a change when one is built, not when the total changes.
    std::string ValueText() const override { return Format("{0}/{1}", Value(), Toilet().GetTotalWCCount()); }
};

class ToiletSpacesUsedUIModel : public StatOf<eStat::TOILET_USED_SPACES> {
public:
    using StatOf::StatOf;
    double Value() const override { return Toilet().GetCurrentWCUsedCount(); }
};

class ToiletVisitorsUIModel : public StatOf<eStat::VISITORS> {
public:
    using StatOf::StatOf;
    double Value() const override { return Toilet().GetVisitorsPerMinute(); }
    // Whole visitors, as with the cars, while the entrance leaves the decimals to its phrase.
    std::string ValueText() const override { return WholePerMinute(Value()); }
};

// The entrance, with all its lanes.

class EntryIncomePerMinuteStatUIModel : public IncomePerMinuteStatUIModel {
public:
    using IncomePerMinuteStatUIModel::IncomePerMinuteStatUIModel;
    // Covers the entrance as a whole, not the lane that the model was created with.
    double Value() const override { return Island().CalculateEntryProfits(); }
};

class EntryTicketPriceStatUIModel : public StatOf<eStat::PRICE> {
public:
    using StatOf::StatOf;
    std::string Name() const override { return Localization::Get("UI_STAT_NAME_AVERAGE_PRICE"); }

    // The plain mean over the built lanes, with each ticket priced for the present number of built
    // shops. Tickets of 4, 6 and 11 add up to 21, and 21 / 3 gives 7. A lane counts the same
    // however many visitors it serves.
    double Value() const override {
        const List<Ref<CheckoutController>> lanes = _checkoutSystem->GetBuiltCheckouts();
        double total = 0;
        for (const Ref<CheckoutController>& lane : lanes) {
            total += lane->Model()->GetTicketCost(Island().ShopsBuiltCount());
        }
        // Without a built lane the answer is 0, which also avoids a division by zero.
        return lanes.IsEmpty() ? 0 : total / lanes.Count();
    }
};

class EntryBuiltStatUIModel : public StatOf<eStat::ENTRANCES> {
public:
    using StatOf::StatOf;
    double Value() const override { return _checkoutSystem->GetBuiltCheckouts().Count(); }
    std::string ValueText() const override {
        // The second number counts all the lanes, built or not, so the two are equal once the last
        // one stands.
        return Format("{0}/{1}", Value(), _checkoutSystem->CheckoutControllers().Count());
    }
};

class EntryVisitorsStatUIModel : public StatOf<eStat::VISITORS> {
public:
    using StatOf::StatOf;
    double Value() const override { return _checkoutSystem->GetCheckoutsClientPerMin(); }
    // The number goes in unrounded, and the localized phrase decides how many decimals it shows.
    std::string ValueText() const override { return Format(CommonText("CM_PER_MIN_DECIMAL1"), Value()); }
};

// Expands to one created model for each type. A braced list is evaluated from left to right, so
// the order of the template arguments is the order of the figures.
template <class... Models>
IGeneratorsUIService::Stats Create(Container& container, const Ref<GeneratorControllerBase>& building) {
    return {container.Create<Models>(building)...};
}

// The income model is a parameter because it is the one figure in which token rides and plain
// rides differ.
template <class Income>
IGeneratorsUIService::Stats CreateForRide(Container& container, const Ref<GeneratorControllerBase>& ride) {
    // With the speed test on, the duration takes the place of the queue. The upgrade cards make
    // the same swap, so the figures and the cards have to change together.
    if (TestABUtils::SpeedUpgrade()) {
        return Create<Income, RidePriceStatUIModel, RideDurationStatUIModel, RideSeatsStatUIModel>(container, ride);
    }
    return Create<Income, RidePriceStatUIModel, RideQueueStatUIModel, RideSeatsStatUIModel>(container, ride);
}

} // namespace

// The checks run from top to bottom, and the first that fits decides. A building of another kind
// gets an empty list.
IGeneratorsUIService::Stats CreateGeneratorStats(Container& container, const Ref<GeneratorControllerBase>& building) {
    const GeneratorModelBase& model = *building->Model();
    if (model.IsParking()) {
        return Create<ParkingIncomePerMinuteStatUIModel, ParkingPriceStatUIModel, ParkingSlotsStatUIModel,
                      ParkingVisitorsStatUIModel>(container, building);
    }
    if (model.IsAttractionRide()) {
        return building.As<GeneratorControllerToken>()
                   ? CreateForRide<TokenRideIncomePerMinuteStatUIModel>(container, building)
                   : CreateForRide<RideIncomePerMinuteStatUIModel>(container, building);
    }
    // The kind alone is not enough, since the models go on to cast the controller. A toilet run by
    // another controller does not get these figures.
    if (model.IsToilet() && building.As<ToiletController>()) {
        return Create<ToiletTotalSpacesStatUIModel, ToiletSpacesUsedUIModel, ToiletVisitorsUIModel>(container,
                                                                                                    building);
    }
    // These models read the island and the checkout system and leave the building aside, so it
    // makes no difference which lane is passed in.
    if (model.IsEntrance()) {
        return Create<EntryIncomePerMinuteStatUIModel, EntryTicketPriceStatUIModel, EntryBuiltStatUIModel,
                      EntryVisitorsStatUIModel>(container, building);
    }
    return {};
}

} // namespace game
