/*
 * Implements the widgets' model interfaces with plain storage: a getter returns the field of the
 * same name, and the fields are public, so whoever builds a preview fills them in and hands the
 * object to a widget. The models nest as the widgets do: the ride menu's model holds submenu
 * models, and these hold figures, upgrades and level info through their interfaces. No field is
 * worked out from another, so values that belong together must be set together. Numbers start at
 * zero and flags at false, and references start empty except for the vault's progress bar.
 */
#pragma once

// Models with plain values, on which the buildings' widgets can be laid out without a park.

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/park/ui/construction/UnderConstructionPopupWidget.h"
#include "game/park/ui/entry/IEntryMenuUIService.h"
#include "game/park/ui/parking/IParkingMenuUIService.h"
#include "game/park/ui/ride/IRideMenuUIService.h"
#include "game/park/ui/ride/PremiumRideBonusWidget.h"
#include "game/park/ui/ride/RideEvolutionBuildWidget.h"
#include "game/park/ui/ride/RidePremiumLevelUpWidget.h"
#include "game/park/ui/ride_levels/RideLevelsInfoMenu.h"
#include "game/park/ui/toilet/IToiletMenuUIService.h"
#include "game/park/ui/vault/GeneratorVaultInfoMenu.h"
#include "game/park/ui/vault/IGeneratorVaultBarWidgetModel.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

// Figures and upgrades.

class TestGeneratorStatWidgetUIModel : public IGeneratorStatWidgetUIModel {
public:
    // The getters are const and return by value. A string therefore comes out as a copy of its
    // own, while a copied Ref still leads to the same sprite or effect.
    eStat StatType() const override { return statType; }
    std::string Name() const override { return name; }
    Ref<Sprite> Icon() const override { return icon; }
    double Value() const override { return value; }
    std::string ValueText() const override { return valueText; }
    Ref<UIParticles> FX() const override { return fx; }
    // The flag and the colour do not affect each other here. A colour set while the flag is false
    // is still returned, and it is left to the reader of the model to heed the flag.
    bool ChangeValueLabelColor() const override { return changeValueLabelColor; }
    Color ValueLabelColor() const override { return valueLabelColor; }

    // The braces set the enum to its zero value. Without them the field would hold an undefined
    // value until somebody assigned it, and the same goes for the other enum fields below.
    eStat statType{};
    std::string name;
    Ref<Sprite> icon;
    // The number and its text are stored apart and nothing formats one into the other. With value
    // set to 1500 and valueText left alone, a widget gets 1500 and an empty string.
    double value = 0;
    std::string valueText;
    Ref<UIParticles> fx;
    bool changeValueLabelColor = false;
    Color valueLabelColor;
};

class TestGeneratorUpgradeStatWidgetUIModel : public IGeneratorUpgradeStatWidgetUIModel {
public:
    Ref<Sprite> StatIcon() const override { return statIcon; }
    std::string StatTextValue() const override { return statTextValue; }
    // Unlike the figures' model above, this interface is given no flag that says whether the
    // colour counts, so set it together with the text.
    Color StatColor() const override { return statColor; }

    Ref<Sprite> statIcon;
    std::string statTextValue;
    Color statColor;
};

// Holds the stat's icon, text and colour directly and can hold them once more inside
// statCachedModel. Nothing keeps the two in step: changing statTextValue here from "+10" to "+20"
// leaves the nested model at "+10", so a preview that uses both must fill in both.
class TestGeneratorUpgradeWidgetUIModel : public IGeneratorUpgradeWidgetUIModel {
public:
    std::string Type() const override { return type; }
    std::string GeneratorId() const override { return generatorId; }
    eState State() const override { return state; }
    std::string Name() const override { return name; }
    std::string ButtonName() const override { return buttonName; }
    Ref<Sprite> UpgradeIcon() const override { return upgradeIcon; }
    Ref<Sprite> StatIcon() const override { return statIcon; }
    std::string StatTextValue() const override { return statTextValue; }
    Color StatColor() const override { return statColor; }
    Ref<IResourceUIModel> CostUpgrade() const override { return costUpgrade; }
    std::string ConditionInfo() const override { return conditionInfo; }
    Ref<Sprite> ConditionIcon() const override { return conditionIcon; }
    Color BackgroundColor() const override { return backgroundColor; }
    Ref<IGeneratorUpgradeStatWidgetUIModel> StatCachedModel() const override { return statCachedModel; }

    std::string type;
    std::string generatorId;
    // eState is the enum of this class's own interface. Other models below have an eState too, but
    // each name is looked up in its own class, so the values cannot be exchanged between them
    // without a cast.
    eState state{};
    std::string name;
    std::string buttonName;
    Ref<Sprite> upgradeIcon;
    Ref<Sprite> statIcon;
    std::string statTextValue;
    Color statColor;
    // A price is a model in itself, not a number. It stays empty until one is assigned, and
    // changing state does not remove it.
    Ref<IResourceUIModel> costUpgrade;
    std::string conditionInfo;
    Ref<Sprite> conditionIcon;
    Color backgroundColor;
    Ref<IGeneratorUpgradeStatWidgetUIModel> statCachedModel;
};

// Rides.

class TestRideMenuUIModel : public IRideMenuUIModel {
public:
    std::string RideId() const override { return rideId; }
    std::string RideName() const override { return rideName; }
    int TotalRidesInMenu() const override { return totalRidesInMenu; }
    Ref<IRideUpgradesSubmenuUIModel> UpgradesSubmenu() const override { return upgradesSubmenu; }
    Ref<IRideFiguresSubMenuModel> FiguresSubMenuModel() const override { return figuresSubMenuModel; }

    std::string rideId;
    std::string rideName;
    // A free number, not a count of anything held here. It has to be set by hand to see how the
    // menu looks with one ride or with several.
    int totalRidesInMenu = 0;
    Ref<IRideUpgradesSubmenuUIModel> upgradesSubmenu;
    Ref<IRideFiguresSubMenuModel> figuresSubMenuModel;
};

// The upgrades and the flag that shows them are independent. With three models in the list and the
// flag left at false, UpgradeModels() still returns all three while ShouldShowUpgrades() says no.
class TestRideUpgradesSubmenuUIModel : public IRideUpgradesSubmenuUIModel {
public:
    Ref<IRideLevelInfoWidgetUIModel> RideLevelInfo() const override { return rideLevelInfo; }
    IGeneratorsUIService::Upgrades UpgradeModels() const override { return upgradeModels; }
    bool ShouldShowUpgrades() const override { return shouldShowUpgrades; }

    Ref<IRideLevelInfoWidgetUIModel> rideLevelInfo;
    // The collection type belongs to the generators' UI service. The override has to return
    // exactly what the interface declares, so the field uses that type as well.
    IGeneratorsUIService::Upgrades upgradeModels;
    bool shouldShowUpgrades = false;
};

// One object answers for three interfaces, so the same filled-in model can be handed to a widget
// that asks for the general, the standard or the premium view. Where two of these bases declare
// the same getter, the one override here serves both, and they cannot give different answers.
class TestRideLevelInfoWidgetUIModel : public IRideLevelInfoWidgetUIModel,
                                       public IStandardRideLevelInfoWidgetUIModel,
                                       public IPremiumRideLevelInfoWidgetUIModel {
public:
    eState State() const override { return state; }
    std::string RideId() const override { return rideId; }
    int Level() const override { return level; }
    Ref<Sprite> LevelIcon() const override { return levelIcon; }
    std::string LevelName() const override { return levelName; }
    std::string LevelDesc() const override { return levelDesc; }
    bool IsMaxLevelReached() const override { return isMaxLevelReached; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }
    IGeneratorsUIService::Stats StatsModels() const override { return statsModels; }
    Ref<IRidePremiumLevelUpWidgetUIModel> PremiumLevelUpModel() const override { return premiumLevelUpModel; }
    std::string GeneratorManagerId() const override { return generatorManagerId; }
    eStandardRideLayoutState LayoutState() const override { return layoutState; }
    Ref<IRideEvolutionBuildWidgetUIModel> EvolutionBuildModel() const override { return evolutionBuildModel; }
    List<Ref<IPremiumRideBonusWidgetUIModel>> BonusModels() const override { return bonusModels; }

    // The state only gets stored. It neither picks nor clears the other fields, so when it is
    // changed, the fields that the new state needs must be filled in as well.
    eState state{};
    std::string rideId;
    int level = 0;
    Ref<Sprite> levelIcon;
    std::string levelName;
    std::string levelDesc;
    // Not worked out from the level: at level 25, or at whatever level is the last, this stays
    // false until it is set.
    bool isMaxLevelReached = false;
    Ref<IProgressBarLabelModel> progressBarModel;
    IGeneratorsUIService::Stats statsModels;
    Ref<IRidePremiumLevelUpWidgetUIModel> premiumLevelUpModel;
    std::string generatorManagerId;
    // A second enum beside state, set on its own. Changing one leaves the other where it was.
    eStandardRideLayoutState layoutState{};
    Ref<IRideEvolutionBuildWidgetUIModel> evolutionBuildModel;
    List<Ref<IPremiumRideBonusWidgetUIModel>> bonusModels;
};

// The bonus is ready text with no number behind it, so any sign, unit or rounding must already be
// in the string.
class TestPremiumRideBonusWidgetUIModel : public IPremiumRideBonusWidgetUIModel {
public:
    Ref<Sprite> BonusIcon() const override { return bonusIcon; }
    std::string BonusValueText() const override { return bonusValueText; }
    std::string BonusDesc() const override { return bonusDesc; }

    Ref<Sprite> bonusIcon;
    std::string bonusValueText;
    std::string bonusDesc;
};

// Whether the tier can be raised is a plain flag, not a comparison of the cost with what the
// player owns. The same cost can thus be shown both with the level-up allowed and with it refused.
class TestRidePremiumLevelUpWidgetUIModel : public IRidePremiumLevelUpWidgetUIModel {
public:
    std::string RideId() const override { return rideId; }
    float MultiplierValue() const override { return multiplierValue; }
    std::string LevelUpTierText() const override { return levelUpTierText; }
    bool CanLevelUpTier() const override { return canLevelUpTier; }
    bool ShouldShowEvolutionTag() const override { return shouldShowEvolutionTag; }
    Ref<IResourceUIModel> CostLevelUpTier() const override { return costLevelUpTier; }

    std::string rideId;
    // Starts at 0 and not at the neutral 1, so it needs a value before a widget shows it.
    float multiplierValue = 0;
    std::string levelUpTierText;
    bool canLevelUpTier = false;
    bool shouldShowEvolutionTag = false;
    Ref<IResourceUIModel> costLevelUpTier;
};

// The state, the permission to evolve, the cost and the nested construction are set one by one. To
// preview a ride that is being rebuilt, assign underConstructionModel as well as the state, for
// instance a TestUnderConstructionWidgetUIModel from further down.
class TestRideEvolutionBuildWidgetUIModel : public IRideEvolutionBuildWidgetUIModel {
public:
    std::string RideId() const override { return rideId; }
    float MultiplierValue() const override { return multiplierValue; }
    eState State() const override { return state; }
    bool CanEvolve() const override { return canEvolve; }
    Ref<IResourceUIModel> EvolveCost() const override { return evolveCost; }
    Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const override { return underConstructionModel; }

    // The nested construction model has a ride id of its own. Give both the same id, as neither is
    // copied from the other.
    std::string rideId;
    float multiplierValue = 0;
    eState state{};
    bool canEvolve = false;
    Ref<IResourceUIModel> evolveCost;
    Ref<IUnderConstructionWidgetUIModel> underConstructionModel;
};

// The levels come out as they were put in. Nothing sorts them or checks for gaps and duplicates,
// so add them in the order in which they should be listed.
class TestRideLevelsInfoMenuUIModel : public IRideLevelsInfoMenuUIModel {
public:
    List<Ref<IRideLevelWidgetUIModel>> RideLevelModels() const override { return rideLevelModels; }

    List<Ref<IRideLevelWidgetUIModel>> rideLevelModels;
};

// One entry for the list above. Level and multiplier are not tied by a formula: level 2 with a
// multiplier of 3 is returned just so.
class TestRideLevelWidgetUIModel : public IRideLevelWidgetUIModel {
public:
    eState State() const override { return state; }
    int Level() const override { return level; }
    float Multiplier() const override { return multiplier; }
    Ref<Sprite> Icon() const override { return icon; }

    eState state{};
    int level = 0;
    float multiplier = 0;
    Ref<Sprite> icon;
};

// Constructions and vaults.

class TestUnderConstructionWidgetUIModel : public IUnderConstructionWidgetUIModel {
public:
    std::string RideId() const override { return rideId; }
    bool IsConstructionInProgress() const override { return isConstructionInProgress; }
    bool CanCompleteRideEvolution() const override { return canCompleteRideEvolution; }
    Ref<IResourceUIModel> CompleteRideEvolutionCost() const override { return completeRideEvolutionCost; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }

    std::string rideId;
    // The two flags can be combined freely, including pairs that may not occur in play, such as a
    // construction that can be completed while none is in progress.
    bool isConstructionInProgress = false;
    bool canCompleteRideEvolution = false;
    Ref<IResourceUIModel> completeRideEvolutionCost;
    // Does not move by itself as time passes. A preview of a half-finished construction needs a
    // bar model that already stands at one half.
    Ref<IProgressBarLabelModel> progressBarModel;
};

// Wraps the construction model in a popup with a state of its own. Setting
// isConstructionInProgress on the inner model does not change the popup's state, so the two must
// be made to agree.
class TestUnderConstructionPopupWidgetUIModel : public IUnderConstructionPopupWidgetUIModel {
public:
    eState State() const override { return state; }
    Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const override { return underConstructionModel; }

    eState state{};
    Ref<IUnderConstructionWidgetUIModel> underConstructionModel;
};

class TestGeneratorVaultBarWidgetModel : public IGeneratorVaultBarWidgetModel {
public:
    eState State() const override { return state; }
    // Not const, unlike the other getters here, because an override must match the interface and
    // this one declares it so.
    Ref<IProgressBarLabelModel> ProgressBarModel() override { return progressBarModel; }
    double MoneyGenerated() const override { return moneyGenerated; }

    eState state{};
    // The one nested model that is there from the start. The initialiser runs for each new object,
    // so two vault bars do not share a progress bar, and a caller may assign another in its place.
    Ref<IProgressBarLabelModel> progressBarModel = New<TestProgressBarLabelWidgetModel>();
    double moneyGenerated = 0;
};

// Adds no fields and overrides nothing, so whatever a menu reads from it comes from the interface
// itself.
class TestGeneratorVaultInfoMenuUIModel : public IGeneratorVaultInfoMenuUIModel {};

// The entrance.

class TestEntryMenuUIModel : public IEntryMenuUIModel {
public:
    Ref<IEntryInfoSubMenuUIModel> InfoSubMenuModel() const override { return infoSubMenuModel; }
    Ref<IEntryFiguresSubMenuModel> FiguresSubMenuModel() const override { return figuresSubMenuModel; }

    // Both pages are empty until assigned. The test models for them follow below and can be filled
    // in before or after they are put here, since the menu's model holds references.
    Ref<IEntryInfoSubMenuUIModel> infoSubMenuModel;
    Ref<IEntryFiguresSubMenuModel> figuresSubMenuModel;
};

// The only model here that its user can change through the interface, by way of the selected
// multiplier.
class TestEntryInfoSubMenuUIModel : public IEntryInfoSubMenuUIModel {
public:
    float Rating() const override { return rating; }
    bool AreMultipliersUnlocked() const override { return areMultipliersUnlocked; }
    double TotalUpgradeCost() const override { return totalUpgradeCost; }
    int SelectedMultiplier() const override { return selectedMultiplier; }
    IGeneratorsUIService::Stats StatsWidgetModel() const override { return statsWidgetModel; }
    List<Ref<IEntryHireSlotUIModel>> UpgradeModels() const override { return upgradeModels; }
    bool AllBuiltCheckoutsAreMaxLevel() const override { return allBuiltCheckoutsAreMaxLevel; }
    // Stores the number without a range check and recalculates nothing. After
    // SetSelectedMultiplier(10) the selected multiplier reads 10, but totalUpgradeCost and the
    // slots' costs remain what they were.
    void SetSelectedMultiplier(int multiplier) override { selectedMultiplier = multiplier; }

    float rating = 0;
    bool areMultipliersUnlocked = false;
    double totalUpgradeCost = 0;
    // Starts at 0, which means that no multiplier has been chosen yet, so set it if the preview
    // should open with one selected.
    int selectedMultiplier = 0;
    IGeneratorsUIService::Stats statsWidgetModel;
    List<Ref<IEntryHireSlotUIModel>> upgradeModels;
    // Not derived from the slots in upgradeModels. Setting isMaxLevel on every one of them leaves
    // this flag false.
    bool allBuiltCheckoutsAreMaxLevel = false;
};

// One entry of the entrance's upgrade list. Reaching the maximum level is a flag of its own beside
// the state, and setting it does not empty the cost or the progress bar.
class TestEntryHireSlotUIModel : public IEntryHireSlotUIModel {
public:
    std::string EntryId() const override { return entryId; }
    std::string UpgradeType() const override { return upgradeType; }
    eState State() const override { return state; }
    std::string Name() const override { return name; }
    std::string QueueDurationFormatted() const override { return queueDurationFormatted; }
    bool IsMaxLevel() const override { return isMaxLevel; }
    Ref<IResourceUIModel> CostUpgrade() const override { return costUpgrade; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }

    std::string entryId;
    std::string upgradeType;
    eState state{};
    std::string name;
    // Expects finished text. No duration is stored from which it could be formatted again.
    std::string queueDurationFormatted;
    bool isMaxLevel = false;
    Ref<IResourceUIModel> costUpgrade;
    Ref<IProgressBarLabelModel> progressBarModel;
};

class TestEntryFiguresSubMenuUIModel : public IEntryFiguresSubMenuModel {
public:
    List<std::string> ResearchesIds() const override { return researchesIds; }

    // Filled in from the start, so a new object already names two researches in this order.
    // Assigning a list replaces both, whereas adding to it keeps them.
    List<std::string> researchesIds{"SECURITY_SENSOR", "SECURITY_GUARD"};
};

// The car park and the toilets.

class TestParkingMenuUIModel : public IParkingMenuUIModel {
public:
    std::string ParkingId() const override { return parkingId; }
    Ref<IParkingUpgradesSubmenuUIModel> UpgradesSubmenu() const override { return upgradesSubmenu; }
    Ref<IParkingFiguresSubmenuUIModel> FiguresSubmenu() const override { return figuresSubmenu; }
    Ref<IParkingVehiclesSubmenuUIModel> VehiclesSubmenu() const override { return vehiclesSubmenu; }

    // Three pages hang on this model, each empty until assigned. The id is not handed down to
    // them.
    std::string parkingId;
    Ref<IParkingUpgradesSubmenuUIModel> upgradesSubmenu;
    Ref<IParkingFiguresSubmenuUIModel> figuresSubmenu;
    Ref<IParkingVehiclesSubmenuUIModel> vehiclesSubmenu;
};

// Figures and upgrades are separate collections. Adding an upgrade does not raise a figure, so a
// preview of the state after an upgrade needs new figures too.
class TestParkingUpgradesSubmenuUIModel : public IParkingUpgradesSubmenuUIModel {
public:
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }
    IGeneratorsUIService::Stats StatsModels() const override { return statsModels; }
    IGeneratorsUIService::Upgrades UpgradeModels() const override { return upgradeModels; }

    Ref<IProgressBarLabelModel> progressBarModel;
    IGeneratorsUIService::Stats statsModels;
    IGeneratorsUIService::Upgrades upgradeModels;
};

class TestParkingFiguresSubmenuUIModel : public IParkingFiguresSubmenuUIModel {
public:
    List<std::string> ResearchesIds() const override { return researchesIds; }

    // Like the entrance's page, it starts with two ids of its own, so the page has something to
    // list before a caller touches it.
    List<std::string> researchesIds{"COMPULSIVE_CLIENTS", "TINY_CAR"};
};

// The event flag, the button flag and the list do not affect each other. With isEventActive false,
// the vehicles added are still returned, and the button can be asked for in either case.
class TestParkingVehiclesSubmenuUIModel : public IParkingVehiclesSubmenuUIModel {
public:
    bool IsEventActive() const override { return isEventActive; }
    bool ShowGoNewSeasonButton() const override { return showGoNewSeasonButton; }
    List<Ref<IPremiumVehicleWidgetUIModel>> PremiumVehicles() const override { return premiumVehicles; }

    bool isEventActive = false;
    bool showGoNewSeasonButton = false;
    List<Ref<IPremiumVehicleWidgetUIModel>> premiumVehicles;
};

// One vehicle for the list above. An object left as it is made has level 0, no visitors and no
// icon, and is not marked as new.
class TestPremiumVehicleWidgetUIModel : public IPremiumVehicleWidgetUIModel {
public:
    std::string Id() const override { return id; }
    eState State() const override { return state; }
    std::string Name() const override { return name; }
    Ref<Sprite> VehicleIcon() const override { return vehicleIcon; }
    int Level() const override { return level; }
    int Visitors() const override { return visitors; }
    bool IsNew() const override { return isNew; }

    std::string id;
    eState state{};
    std::string name;
    Ref<Sprite> vehicleIcon;
    int level = 0;
    int visitors = 0;
    bool isNew = false;
};

class TestToiletMenuUIModel : public IToiletMenuUIModel {
public:
    Ref<IToiletUpgradesSubMenuModel> ToiletUpgradesSubMenuModel() const override { return toiletUpgradesSubMenuModel; }

    // The menu's single page. This header has no test model for it, so the caller must bring an
    // implementation of the interface.
    Ref<IToiletUpgradesSubMenuModel> toiletUpgradesSubMenuModel;
};

} // namespace game
