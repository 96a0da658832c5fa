#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IPremiumRideBonusWidgetUIModel;
class IProgressBarLabelModel;
class ISpecialRideBonusUIModel;

/// A built ride, as its card in the statistics shows it.
class IRideStatsWidgetUIModel : public virtual Object {
public:
    enum class eCardLayout { STANDARD, PREMIUM, LEGENDARY };

    virtual eCardLayout CardLayout() const = 0;
    virtual std::string Id() const = 0;
    virtual std::string TemplateId() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Level() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
};
ENUM_NAMES(IRideStatsWidgetUIModel::eCardLayout, STANDARD, PREMIUM, LEGENDARY);

/// A ride that earns money. One under construction is neither the best nor the least profitable.
class IStandardRideStatsWidgetUIModel : public virtual IRideStatsWidgetUIModel {
public:
    enum class eState { DEFAULT, CONSTRUCTION_IN_PROGRESS };

    /// By the minute.
    virtual double IncomeValue() const = 0;

    /// What one visitor pays.
    virtual std::string Tickets() const = 0;
    virtual bool IsBest() const = 0;
    virtual bool IsLessProfitable() const = 0;
    virtual bool IsBonified() const = 0;
    virtual bool IsConstructionInProgress() const = 0;
    virtual Ref<IProgressBarLabelModel> ConstructionProgressBarModel() const = 0;
};
ENUM_NAMES(IStandardRideStatsWidgetUIModel::eState, DEFAULT, CONSTRUCTION_IN_PROGRESS);

/// A ride from a store pack.
class IPremiumRideStatsWidgetUIModel : public virtual IRideStatsWidgetUIModel {
public:
    virtual List<Ref<IPremiumRideBonusWidgetUIModel>> Bonuses() const = 0;
};

/// A token ride that stands in a slot.
class ILegendaryRideStatsWidgetUIModel : public virtual IRideStatsWidgetUIModel {
public:
    virtual List<Ref<ISpecialRideBonusUIModel>> GlobalBonuses() const = 0;
    virtual List<Ref<ISpecialRideBonusUIModel>> SpecificBonuses() const = 0;
};

/// Hears that the player wants to go to the ride of a card.
class IRideStatsWidgetEventsListener : public virtual Object {
public:
    virtual void OnSearchButtonClicked(const std::string& navigationType, const std::string& id) = 0;
};

} // namespace game
