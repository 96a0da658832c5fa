/*
 * Makes the upgrade cards of a building's menu, one model for each upgrade. The factory at the end
 * picks the cards by the kind of building, and the base class fills in the looks from the settings
 * record of the upgrade's type. Each card adds its price, its gain and its state, read from the
 * building whenever asked. The state is maxed, locked by a condition or open, and the locked cards
 * explain themselves with a text and an icon. Nothing is bought here: the models just describe.
 */
#include "game/park/ui/generators/GeneratorUpgradeUIModels.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/toilets/ToiletController.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

/// A gain as it was at one moment.
class GeneratorUpgradeStatWidgetCachedUIModel : public IGeneratorUpgradeStatWidgetUIModel {
public:
    // Reads the three values once, here, and keeps no link to the source, so later levels do not
    // alter what it shows.
    explicit GeneratorUpgradeStatWidgetCachedUIModel(const IGeneratorUpgradeStatWidgetUIModel& gain)
        : _icon(gain.StatIcon()), _text(gain.StatTextValue()), _color(gain.StatColor()) {}

    Ref<Sprite> StatIcon() const override { return _icon; }
    std::string StatTextValue() const override { return _text; }
    Color StatColor() const override { return _color; }

private:
    Ref<Sprite> _icon;
    std::string _text;
    Color _color;
};

/// An upgrade of one building that costs money, with the looks that the settings give its kind.
class GeneratorUpgradeWidgetUIModel : public IGeneratorUpgradeWidgetUIModel {
public:
    static constexpr const char* DefaultConditionIconName = "icon_arrow_white";

    static void Describe(engine::Type<GeneratorUpgradeWidgetUIModel>& type) {
        INJECT(_assetProvider, _upgradesUISettings, _resourcesUIService, _generatorManagerUIService);
    }

    explicit GeneratorUpgradeWidgetUIModel(const Ref<GeneratorControllerBase>& controller)
        : _generatorController(controller) {}

    std::string GeneratorId() const override { return Generator().id; }
    std::string Name() const override { return Localization::Get(_uiSettings->nameKey); }
    Ref<Sprite> UpgradeIcon() const override { return _uiSettings->icon; }
    Ref<Sprite> StatIcon() const override { return _uiSettings->miniIcon; }
    Color StatColor() const override { return _uiSettings->miniIconColor; }
    Color BackgroundColor() const override { return _uiSettings->backgroundColor; }
    // Empty for the cards that have no condition. Those that can be locked override it.
    std::string ConditionInfo() const override { return {}; }

    Ref<IResourceUIModel> CostUpgrade() const override {
        // The price is asked for again on each call, so a resource model fetched before a purchase
        // may hold the old one.
        return _resourcesUIService->GetResourceUIModel(eResource::MONEY, Price());
    }

    // The name is virtual, so a card changes its icon by overriding the name alone.
    Ref<Sprite> ConditionIcon() const override { return _assetProvider->ProvideResourceByName(GetConditionIconName()); }

    Ref<IGeneratorUpgradeStatWidgetUIModel> StatCachedModel() const override {
        // The model passes itself as the gain to copy. A snapshot taken before a purchase goes on
        // showing the old gain after the level has moved.
        return New<GeneratorUpgradeStatWidgetCachedUIModel>(*this);
    }

protected:
    // Maxed wins over locked, so a finished upgrade does not ask for a condition any more. Open
    // says nothing about money: the price plays no part in the state.
    static eState StateOf(bool isMaxed, bool isLocked = false) {
        if (isMaxed) {
            return eState::MAX;
        }
        return isLocked ? eState::CONDITION_LOCKED : eState::IN_PROGRESS;
    }

    static std::string NeedsRideLevel(int level) {
        return Localization::GetFormatted(LanguageConstants::KEY_UNLOCK_BUFF_BONUS_LEVEL_REQUIREMENT,
                                          NumberUtils::ToReadableValue(level));
    }

    virtual double Price() const = 0;
    virtual std::string GetConditionIconName() const { return DefaultConditionIconName; }
    // Waits for the injection, since the settings are needed and Type() is virtual. The looks
    // above read this record without a fallback, so each upgrade type needs its entry.
    void OnInject() override { _uiSettings = _upgradesUISettings->GetSettings(Type()); }

    // The text names the manager of this building, so it suits buildings that have one.
    std::string NeedsManagerLevel(int level) const {
        return Localization::GetFormatted(LanguageConstants::KEY_NEED_MANAGER_LEVEL,
                                          _generatorManagerUIService->GetManagerName(ManagerId()),
                                          NumberUtils::ToReadableValue(level));
    }

    std::string GetManagerConditionIconName() const {
        // A building without a manager keeps the default arrow. Otherwise the icon's name is built
        // from the id in lower case, so an id of ANNA leads to icon_head_anna, and the asset has
        // to bear that name.
        return ManagerId().empty() ? DefaultConditionIconName : "icon_head_" + ToLower(ManagerId());
    }

    // Fetched from the controller on each use and not kept, so the cards see the present state.
    const GeneratorModelBase& Generator() const { return *_generatorController->Model(); }
    const ParkingController& Parking() const { return *_generatorController.Cast<ParkingController>(); }
    const ToiletController& Toilet() const { return *_generatorController.Cast<ToiletController>(); }

private:
    // An empty id stands for a building without a manager.
    const std::string& ManagerId() const { return Generator().StaticModel()->generator_manager_associated; }

    Inject<IAssetProvider> _assetProvider;
    Inject<GeneratorUpgradesUISettings> _upgradesUISettings;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<IGeneratorManagersUIService> _generatorManagerUIService;
    Ref<GeneratorUpgradesUISettings::UpgradeUISettings> _uiSettings;
    Ref<GeneratorControllerBase> _generatorController;
};

REGISTER(GeneratorUpgradeWidgetUIModel);

namespace {

// Ties a card to its upgrade. The name returned here is also the key to the settings, and final
// keeps a subclass from drifting away from its record.
template <eGeneratorUpgrade upgrade>
class UpgradeOf : public GeneratorUpgradeWidgetUIModel {
public:
    using GeneratorUpgradeWidgetUIModel::GeneratorUpgradeWidgetUIModel;
    std::string Type() const final { return EnumName(upgrade); }
};

std::string Gain(double amount) {
    return NumberUtils::ToReadableValueDelta(amount);
}

// Takes a fraction, not a percentage: 0.25 becomes 25 before the sign is added.
std::string PercentGain(float fraction) {
    return Gain(fraction * 100) + "%";
}

// The car park.

class ParkingLevelUpUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::PARKING_LEVEL> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "UpgradeParkingButton"; }
    eState State() const override { return StateOf(!Parking().CanLevelUp()); }
    // The same number of slots for each level, so the gain does not depend on the present one.
    std::string StatTextValue() const override { return Gain(ParkingController::SlotsPerLevel); }
    // A level of the car park is priced through the employee call, so a change to that cost shows
    // up here.
    double Price() const override { return Parking().GetCostNextEmployee(); }
};

class ParkingGuardsUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::PARKING_GUARDS> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "UpgradeGuardsButton"; }
    // Bought once: the card is open until the guards are there and maxed from then on, with no
    // locked state between.
    eState State() const override { return StateOf(Parking().HasSecurity()); }
    std::string StatTextValue() const override { return PercentGain(Parking().Model()->GetSecurityBonus()); }
    double Price() const override { return Parking().GetCostSecurity(); }
};

class ParkingCamerasUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::PARKING_CAMERAS> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "UpgradeCameraButton"; }
    // Works as the guards do, with a single purchase and no condition.
    eState State() const override { return StateOf(Parking().HashCameras()); }
    std::string StatTextValue() const override { return PercentGain(Parking().Model()->GetCamerasBonus()); }
    double Price() const override { return Parking().GetCostCameras(); }
};

// Rides.

class RideLevelUpUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::RIDE_LEVEL> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "UpgradeProductButton"; }
    double Price() const override { return Generator().GetLevelUpPrice(); }

    eState State() const override {
        const GeneratorModelBase& ride = Generator();
        // Either the works or the manager can lock the level. With a manager's limit of 25, level
        // 24 is still open and level 25 is locked.
        return StateOf(!ride.CanLevelUp(), IsBlockedByConstruction() || ride.Level() >= ride.LevelLockedByManager());
    }

    std::string StatTextValue() const override {
        const GeneratorModelBase& ride = Generator();
        // Not from its current production, which is 0 while it is closed for works.
        const double now = ride.GetCurrentProductionForLevelWithBonifications(ride.Level());
        // The gain is the difference between two levels, both with their bonuses: 40 now and 46 at
        // the next level give 6.
        return Gain(ride.GetCurrentProductionForLevelWithBonifications(ride.Level() + 1) - now);
    }

    std::string ConditionInfo() const override {
        // The works come before the manager, and the icon below follows the same order, so the
        // text and the icon name the same reason. The answer is there even when the card is not
        // locked, so the state has to be read first.
        return IsBlockedByConstruction()
                   ? Localization::Get(LanguageConstants::KEY_LEVEL_UP_LOCKED_BY_CONSTRUCTION_TIME)
                   : NeedsManagerLevel(Generator().ManagerLevelNeededToLevelUp());
    }

    std::string GetConditionIconName() const override {
        return IsBlockedByConstruction() ? "icon_lock_2" : GetManagerConditionIconName();
    }

private:
    // Blocked while works are under way, and also when a milestone lies between this level and the
    // next. A negative answer means that there is none, so level 0 still counts as a block.
    bool IsBlockedByConstruction() const {
        const GeneratorModelBase& ride = Generator();
        return ride.IsConstructionMilestoneInProgress() ||
               ride.GetBlockingConstructionMilestoneLevel(ride.Level(), ride.Level() + 1) >= 0;
    }
};

class RideSpeedUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::RIDE_SPEED> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "UpgradeSpeedButton"; }
    double Price() const override { return Generator().GetSpeedLevelUpPrice(); }
    std::string ConditionInfo() const override {
        return NeedsManagerLevel(Generator().ManagerLevelNeededToLevelUpSpeed());
    }
    std::string GetConditionIconName() const override { return GetManagerConditionIconName(); }

    eState State() const override {
        const GeneratorModelBase& ride = Generator();
        // Reaching the limit locks the card, as with the level: a limit of 3 locks at speed level
        // 3.
        return StateOf(ride.SpeedLevel() >= ride.MaxSpeedLevel(),
                       ride.SpeedLevel() >= ride.SpeedLevelLockedByManager());
    }

    /// Negative, since it is read as time saved.
    std::string StatTextValue() const override {
        constexpr int Decimals = 2;
        constexpr float Slack = 1e-6f; // Or 5%, a hair short as a float, would be cut off to 4.99%.
        const int level = Generator().SpeedLevel();
        // The last level has no next one to compare with, and a speed of zero or less would spoil
        // the ratio below. Both cases show a gain of zero.
        if (level >= Generator().MaxSpeedLevel() || BareSpeedAt(level) <= 0 || BareSpeedAt(level + 1) <= 0) {
            return Gain(0);
        }
        const float speed = Generator().GetAnimationSpeed();
        // Scales the present speed by the growth of the bare one, so that whatever else is in it
        // carries over. With bare speeds of 1 and 1.05 and a present speed of 1.2, the next is
        // 1.26 and the text is about -6%.
        const float nextSpeed = speed * BareSpeedAt(level + 1) / BareSpeedAt(level);
        return nextSpeed > 0 ? ToPercentage(speed - nextSpeed - Slack, Decimals) : Gain(0);
    }

private:
    // Grows in a straight line from level 1, which gives the base itself. A base of 2 with a
    // growth of 0.1 gives 2 * (0.1 * 2 + 1) = 2.4 at level 3.
    float BareSpeedAt(int level) const {
        const GeneratorStaticModelBase& record = *Generator().StaticModel();
        // A base that is zero or negative counts as 1, so a record without one still shows its
        // growth.
        const float base = record.speed_base_animation > 0 ? record.speed_base_animation : 1;
        return base * (record.speed_grow_animation * static_cast<float>(level - 1) + 1);
    }
};

class RideQueueUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::RIDE_QUEUE> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "UpgradeQueueButton"; }
    std::string StatTextValue() const override { return Gain(Generator().NextLevelRideExtraQueue()); }
    double Price() const override { return Generator().NextLevelQueueCost(); }
    std::string ConditionInfo() const override { return NeedsRideLevel(Generator().NextQueueUpgradeRequiredLevel()); }

    eState State() const override {
        const GeneratorModelBase& ride = Generator();
        // A step that needs a higher level than the ride can reach counts as maxed. If it needs
        // level 60 and the ride ends at 50, a locked card would ask for something that cannot
        // happen.
        const bool isMaxed =
            ride.queueLevel >= ride.MaxQueueLevel() || ride.NextQueueUpgradeRequiredLevel() > ride.MaxLevel();
        return StateOf(isMaxed, !ride.HasLevelToUpgradeQueue());
    }
};

class RideCapacityUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::RIDE_CAPACITY> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "UpgradeCapacityButton"; }
    // The seats of one cabin, whatever the number already bought. The purchase itself goes through
    // the employee calls, as the price and the state below show.
    std::string StatTextValue() const override { return Gain(Generator().StaticModel()->seats_per_cabin); }
    double Price() const override { return Generator().GetCostNextEmployee(); }
    std::string ConditionInfo() const override {
        return NeedsRideLevel(Generator().NextCapacityUpgradeRequiredLevel());
    }

    eState State() const override {
        const GeneratorModelBase& ride = Generator();
        // Follows the rule of the queue: out of reach means maxed, and a level still to come means
        // locked.
        const bool isMaxed = !ride.CanBuyEmployees() || ride.NextCapacityUpgradeRequiredLevel() > ride.MaxLevel();
        return StateOf(isMaxed, !ride.HasLevelToBuyEmployee());
    }
};

// The toilets.

class ToiletLevelUpUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::TOILET_LEVEL> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "UpgradeProductButton"; }
    eState State() const override { return StateOf(!Generator().CanLevelUp()); }
    double Price() const override { return Generator().GetLevelUpPrice(); }

    std::string StatTextValue() const override {
        // Measured against the first level, not the present one, so it tells the whole saving so
        // far with the next level included. From 10 seconds at first to 8 at the next level gives
        // 1 - 0.8, which is 20%.
        return ToPercentage(1 - Toilet().GetWcDurationForNextLevel() / Toilet().GetWcDurationForFirstLevel());
    }
};

class ToiletMoreWcUpgradeUIModel : public UpgradeOf<eGeneratorUpgrade::TOILET_BUY_WC> {
public:
    using UpgradeOf::UpgradeOf;
    std::string ButtonName() const override { return "BuyWcButton"; }
    // The toilets count their cabins as employees, so this check is the one that tells when the
    // last has been built.
    eState State() const override { return StateOf(!Generator().CanBuyEmployees()); }
    std::string StatTextValue() const override { return "+1"; }
    double Price() const override { return Toilet().GetNextWcBuildCost(); }
};

// As with the figures, the order of the types is the order of the cards.
template <class... Models>
IGeneratorsUIService::Upgrades CreateUpgrades(Container& container, const Ref<GeneratorControllerBase>& building) {
    return {container.Create<Models>(building)...};
}

} // namespace

// The first check that fits decides. The entrance has no case of its own here, unlike among the
// figures, and ends with the empty list.
IGeneratorsUIService::Upgrades CreateGeneratorUpgrades(Container& container,
                                                       const Ref<GeneratorControllerBase>& building) {
    const GeneratorModelBase& model = *building->Model();
    if (model.IsParking()) {
        return CreateUpgrades<ParkingGuardsUpgradeUIModel, ParkingLevelUpUpgradeUIModel, ParkingCamerasUpgradeUIModel>(
            container, building);
    }
    // Has to stand before the plain check for rides, which would otherwise catch them first and
    // show the queue in place of the speed.
    if (model.IsAttractionRide() && TestABUtils::SpeedUpgrade()) {
        return CreateUpgrades<RideSpeedUpgradeUIModel, RideLevelUpUpgradeUIModel, RideCapacityUpgradeUIModel>(container,
                                                                                                              building);
    }
    if (model.IsAttractionRide()) {
        return CreateUpgrades<RideQueueUpgradeUIModel, RideLevelUpUpgradeUIModel, RideCapacityUpgradeUIModel>(container,
                                                                                                              building);
    }
    // The controller's type is checked too, because the card for more cabins and the one for
    // levels both cast to it.
    if (model.IsToilet() && building.As<ToiletController>()) {
        return CreateUpgrades<ToiletMoreWcUpgradeUIModel, ToiletLevelUpUpgradeUIModel>(container, building);
    }
    return {};
}

} // namespace game
