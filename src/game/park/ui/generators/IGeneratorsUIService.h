#pragma once

#include "game/park/ui/generators/GeneratorUISettings.h"

namespace game {

class GeneratorControllerBase;
class IProgressBarLabelModel;
class IResourceUIModel;

/// One figure of a building, such as its income.
class IGeneratorStatWidgetUIModel : public virtual Object {
public:
    using eStat = GeneratorStatsUISettings::eStat;

    virtual eStat StatType() const = 0;
    virtual std::string Name() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual double Value() const = 0;
    virtual std::string ValueText() const = 0;
    virtual Ref<UIParticles> FX() const = 0;
    virtual bool ChangeValueLabelColor() const = 0;
    virtual Color ValueLabelColor() const = 0;
};

/// What an upgrade gains.
class IGeneratorUpgradeStatWidgetUIModel : public virtual Object {
public:
    virtual Ref<Sprite> StatIcon() const = 0;
    virtual std::string StatTextValue() const = 0;
    virtual Color StatColor() const = 0;
};

/// One upgrade of a building.
class IGeneratorUpgradeWidgetUIModel : public IGeneratorUpgradeStatWidgetUIModel {
public:
    enum class eState { IN_PROGRESS, CONDITION_LOCKED, MAX };

    /// The name of an `eGeneratorUpgrade`.
    virtual std::string Type() const = 0;
    virtual std::string GeneratorId() const = 0;
    virtual eState State() const = 0;
    virtual std::string Name() const = 0;
    /// Tutorials know its button by this.
    virtual std::string ButtonName() const = 0;
    virtual Ref<Sprite> UpgradeIcon() const = 0;
    virtual Ref<IResourceUIModel> CostUpgrade() const = 0;
    /// What it waits for while it is locked.
    virtual std::string ConditionInfo() const = 0;
    virtual Ref<Sprite> ConditionIcon() const = 0;
    virtual Color BackgroundColor() const = 0;
    /// The gain as it is now, which a purchase does not change.
    virtual Ref<IGeneratorUpgradeStatWidgetUIModel> StatCachedModel() const = 0;
};
ENUM_NAMES(IGeneratorUpgradeWidgetUIModel::eState, IN_PROGRESS, CONDITION_LOCKED, MAX);

/// One lane of the entrance.
class IEntryHireSlotUIModel : public virtual Object {
public:
    enum class eState { NOT_BUILT, BUILT };

    virtual std::string EntryId() const = 0;
    virtual std::string UpgradeType() const = 0;
    virtual eState State() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string QueueDurationFormatted() const = 0;
    virtual bool IsMaxLevel() const = 0;
    virtual Ref<IResourceUIModel> CostUpgrade() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
};
ENUM_NAMES(IEntryHireSlotUIModel::eState, NOT_BUILT, BUILT);

/// How the menus present a building of the current island. It changes nothing, and its models read the live park.
class IGeneratorsUIService : public virtual Object {
public:
    using Stats = List<Ref<IGeneratorStatWidgetUIModel>>;
    using Upgrades = List<Ref<IGeneratorUpgradeWidgetUIModel>>;

    // These need a building that exists. Its "level" is its tier.
    virtual std::string GetGeneratorName(const std::string& generatorId) const = 0;
    virtual std::string GetGeneratorDesc(const std::string& generatorId) const = 0;
    virtual Ref<Sprite> GetGeneratorLevelIcon(const std::string& generatorId) const = 0;
    virtual std::string GetGeneratorLevelName(const std::string& generatorId) const = 0;
    virtual std::string GetGeneratorLevelDesc(const std::string& generatorId) const = 0;

    // These are empty for one that does not.
    virtual Stats GetStats(const std::string& generatorId) const = 0;
    virtual Stats GetStats(const Ref<GeneratorControllerBase>& controller) const = 0;
    virtual Upgrades GetUpgrades(const std::string& generatorId) const = 0;

    /// The lanes that are built, and the next that can be.
    virtual List<Ref<IEntryHireSlotUIModel>> GetEntryUpgrades() const = 0;
    /// The legendary rides that the player owns and has put in no slot.
    virtual int GetAssignableLegendaryRidesAmount() const = 0;
};

} // namespace game
