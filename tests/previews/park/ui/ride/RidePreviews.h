/*
 * Backs the ride menu and the ride levels menu with values a caller sets directly. From the ride
 * menu the path runs through the upgrades submenu to the level info model, which carries stats,
 * bonuses, the premium level-up model and the evolution build model; the last of these can hold an
 * under-construction model. The levels menu stands apart and holds a list of level models. The
 * models are linked by assigning references, and nothing is calculated or kept in step between
 * them.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/park/ui/ride/IRideMenuUIService.h"
#include "game/park/ui/ride/PremiumRideBonusWidget.h"
#include "game/park/ui/ride/RideEvolutionBuildWidget.h"
#include "game/park/ui/ride/RidePremiumLevelUpWidget.h"
#include "game/park/ui/ride_levels/RideLevelsInfoMenu.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

class TestRideMenuUIModel : public IRideMenuUIModel {
public:
    std::string RideId() const override { return rideId; }
    std::string RideName() const override { return rideName; }
    int TotalRidesInMenu() const override { return totalRidesInMenu; }
    Ref<IRideUpgradesSubmenuUIModel> UpgradesSubmenu() const override { return upgradesSubmenu; }
    Ref<IRideFiguresSubMenuModel> FiguresSubMenuModel() const override { return figuresSubMenuModel; }
    Ref<IPremiumBonusesSubMenuModel> BonusesSubMenuModel() const override { return bonusesSubMenuModel; }

    std::string rideId;
    std::string rideName;
    // A plain number, not a count of anything held here; it stays 0 until a caller sets it.
    int totalRidesInMenu = 0;
    Ref<IRideUpgradesSubmenuUIModel> upgradesSubmenu;
    Ref<IRideFiguresSubMenuModel> figuresSubMenuModel;
    Ref<IPremiumBonusesSubMenuModel> bonusesSubMenuModel;
};

class TestRideUpgradesSubmenuUIModel : public IRideUpgradesSubmenuUIModel {
public:
    Ref<IRideLevelInfoWidgetUIModel> RideLevelInfo() const override { return rideLevelInfo; }
    IGeneratorsUIService::Upgrades UpgradeModels() const override { return upgradeModels; }
    bool ShouldShowUpgrades() const override { return shouldShowUpgrades; }

    Ref<IRideLevelInfoWidgetUIModel> rideLevelInfo;
    IGeneratorsUIService::Upgrades upgradeModels;
    // Starts false, so filling upgradeModels is not enough: a caller who wants the upgrades
    // reported as visible must also set this to true.
    bool shouldShowUpgrades = false;
};

// One object serves as the general, the standard and the premium level info model, so the same
// instance can be passed wherever one of the three interfaces is expected. Where several bases
// declare a method with the same signature, the single override here answers for them. Both the
// standard and the premium fields exist on each instance, whichever kind of ride is being shown.
class TestRideLevelInfoWidgetUIModel : public IRideLevelInfoWidgetUIModel,
                                       public IStandardRideLevelInfoWidgetUIModel,
                                       public IPremiumRideLevelInfoWidgetUIModel {
public:
    // The name eState is looked up through the three bases and has to resolve to one type; a
    // different eState added to an unrelated base would make it ambiguous.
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

    // Selects nothing by itself: the other getters return their fields whatever the state, so the
    // fields that belong to the chosen state must be filled too.
    eState state{};
    std::string rideId;
    int level = 0;
    Ref<Sprite> levelIcon;
    std::string levelName;
    std::string levelDesc;
    // Not worked out from level. With level set to 50 this still reads false until it is set.
    bool isMaxLevelReached = false;
    Ref<IProgressBarLabelModel> progressBarModel;
    IGeneratorsUIService::Stats statsModels;
    Ref<IRidePremiumLevelUpWidgetUIModel> premiumLevelUpModel;
    std::string generatorManagerId;
    // A second enum beside state, set on its own; both start at their zero value.
    eStandardRideLayoutState layoutState{};
    Ref<IRideEvolutionBuildWidgetUIModel> evolutionBuildModel;
    List<Ref<IPremiumRideBonusWidgetUIModel>> bonusModels;
};

class TestPremiumRideBonusWidgetUIModel : public IPremiumRideBonusWidgetUIModel {
public:
    Ref<Sprite> BonusIcon() const override { return bonusIcon; }
    std::string BonusValueText() const override { return bonusValueText; }
    std::string BonusDesc() const override { return bonusDesc; }

    Ref<Sprite> bonusIcon;
    // Ready-made text that is returned as it stands, so any sign, unit or rounding has to be part
    // of the string.
    std::string bonusValueText;
    std::string bonusDesc;
};

class TestRidePremiumLevelUpWidgetUIModel : public IRidePremiumLevelUpWidgetUIModel {
public:
    std::string RideId() const override { return rideId; }
    float MultiplierValue() const override { return multiplierValue; }
    std::string LevelUpTierText() const override { return levelUpTierText; }
    bool CanLevelUpTier() const override { return canLevelUpTier; }
    bool ShouldShowEvolutionTag() const override { return shouldShowEvolutionTag; }
    Ref<IResourceUIModel> CostLevelUpTier() const override { return costLevelUpTier; }

    std::string rideId;
    // Starts at 0 rather than at a neutral 1, so a model that is not filled in reports a
    // multiplier of 0.
    float multiplierValue = 0;
    std::string levelUpTierText;
    // Does not look at costLevelUpTier or at any balance; a caller can pair either answer with any
    // cost.
    bool canLevelUpTier = false;
    bool shouldShowEvolutionTag = false;
    Ref<IResourceUIModel> costLevelUpTier;
};

// Describes a ride's evolution step, from the offer with its cost to the construction that
// follows. The stage is carried by state, while underConstructionModel is a separate reference, so
// a preview of the construction stage needs both to be set.
class TestRideEvolutionBuildWidgetUIModel : public IRideEvolutionBuildWidgetUIModel {
public:
    std::string RideId() const override { return rideId; }
    float MultiplierValue() const override { return multiplierValue; }
    eState State() const override { return state; }
    bool CanEvolve() const override { return canEvolve; }
    Ref<IResourceUIModel> EvolveCost() const override { return evolveCost; }
    Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const override { return underConstructionModel; }

    std::string rideId;
    float multiplierValue = 0;
    eState state{};
    // Independent of evolveCost and state, which allows the same cost to be shown with evolving
    // either possible or not.
    bool canEvolve = false;
    Ref<IResourceUIModel> evolveCost;
    Ref<IUnderConstructionWidgetUIModel> underConstructionModel;
};

class TestRideLevelsInfoMenuUIModel : public IRideLevelsInfoMenuUIModel {
public:
    List<Ref<IRideLevelWidgetUIModel>> RideLevelModels() const override { return rideLevelModels; }

    // The getter passes the list on in the order it was filled; nothing sorts it by level or
    // removes duplicates.
    List<Ref<IRideLevelWidgetUIModel>> rideLevelModels;
};

class TestRideLevelWidgetUIModel : public IRideLevelWidgetUIModel {
public:
    eState State() const override { return state; }
    int Level() const override { return level; }
    float Multiplier() const override { return multiplier; }
    Ref<Sprite> Icon() const override { return icon; }

    // Set per entry and not compared with neighbouring levels, so a caller building a whole list
    // has to keep the sequence of states and level numbers consistent.
    eState state{};
    int level = 0;
    float multiplier = 0;
    Ref<Sprite> icon;
};

} // namespace game
