#pragma once

#include "game/park/ui/generators/IGeneratorsUIService.h"

namespace game {

class GeneratorModelBase;
class IPremiumRideBonusWidgetUIModel;
class IRideEvolutionBuildWidgetUIModel;
class IRidePremiumLevelUpWidgetUIModel;
class ISpecialRideBonusUIModel;
class ISpecialRideSkinUIModel;

/// What stands between a ride and its next tier.
enum class eStandardRideLayoutState { DEFAULT, LEVEL_TIER, CONSTRUCTION_LOCKED, CONSTRUCTION_IN_PROGRESS };
ENUM_NAMES(eStandardRideLayoutState, DEFAULT, LEVEL_TIER, CONSTRUCTION_LOCKED, CONSTRUCTION_IN_PROGRESS);

/// What kind a ride is, and how far it has come. The icon, name and description are those of its tier.
class IRideLevelInfoWidgetUIModel : public virtual Object {
public:
    enum class eState { STANDARD_RIDE, PREMIUM_RIDE, LEGENDARY_RIDE };

    virtual eState State() const = 0;
    virtual std::string RideId() const = 0;
    virtual int Level() const = 0;
    virtual Ref<Sprite> LevelIcon() const = 0;
    virtual std::string LevelName() const = 0;
    virtual std::string LevelDesc() const = 0;
    virtual bool IsMaxLevelReached() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
    virtual IGeneratorsUIService::Stats StatsModels() const = 0;
    virtual Ref<IRidePremiumLevelUpWidgetUIModel> PremiumLevelUpModel() const = 0;
    virtual std::string GeneratorManagerId() const = 0;
};
ENUM_NAMES(IRideLevelInfoWidgetUIModel::eState, STANDARD_RIDE, PREMIUM_RIDE, LEGENDARY_RIDE);

// What the model of each kind adds.

class IStandardRideLevelInfoWidgetUIModel : public virtual Object {
public:
    virtual eStandardRideLayoutState LayoutState() const = 0;
    virtual Ref<IRideEvolutionBuildWidgetUIModel> EvolutionBuildModel() const = 0;
};

class IPremiumRideLevelInfoWidgetUIModel : public virtual Object {
public:
    virtual List<Ref<IPremiumRideBonusWidgetUIModel>> BonusModels() const = 0;
};

class ILegendaryRideLevelInfoWidgetUIModel : public virtual Object {
public:
    virtual List<Ref<ISpecialRideBonusUIModel>> LegendaryBonusModels() const = 0;
    virtual List<Ref<ISpecialRideSkinUIModel>> LegendarySkinModels() const = 0;
};

/// The model that suits the ride's kind.
Ref<IRideLevelInfoWidgetUIModel> CreateRideLevelInfo(Container& container, const Ref<GeneratorControllerBase>& ride);

} // namespace game
