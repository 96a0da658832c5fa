/*
 * Supplies ride cards with their data through a shared base and one model per card layout:
 * standard, premium and legendary. The base keeps the generator and answers the questions common
 * to the three, while each derived model adds the interface that its own layout reads. Nothing is
 * stored beside the generator and the injected services, so a getter has to work its answer out
 * from those when it is called. CardLayout is the fixed answer that tells which of the three
 * interfaces a model carries.
 */
#pragma once

#include "game/park/ui/statistics/IRideStatsWidgetUIModel.h"

namespace game {

class GeneratorModelBase;
class IAssetProvider;
class IBonusesSystem;
class IQuestRelatedRotatingEventUIService;
class MarketSystem;

/// What every ride's card reads from its generator.
class RideStatsWidgetUIModel : public virtual IRideStatsWidgetUIModel {
public:
    // The derived models inherit this constructor through their using declarations, so the
    // generator is the one argument needed to create any of them. The injected members are not
    // constructor arguments; they are set up through each model's Describe.
    explicit RideStatsWidgetUIModel(const Ref<GeneratorModelBase>& generator) : _generator(generator) {}

    std::string Id() const override;
    std::string TemplateId() const override;
    std::string Name() const override;
    std::string Level() const override;

protected:
    Ref<GeneratorModelBase> _generator;
};

/// Reads a ride's income, and compares it with that of the island's other rides.
class StandardRideStatsWidgetUIModel : public RideStatsWidgetUIModel, public IStandardRideStatsWidgetUIModel {
public:
    static void Describe(Type<StandardRideStatsWidgetUIModel>& type);

    using RideStatsWidgetUIModel::RideStatsWidgetUIModel;

    // This value has to agree with the interface that the class implements, since it names the
    // layout whose data the model can supply.
    eCardLayout CardLayout() const override { return eCardLayout::STANDARD; }
    Ref<Sprite> Icon() const override;
    double IncomeValue() const override;
    std::string Tickets() const override;
    bool IsBest() const override;
    bool IsLessProfitable() const override;
    bool IsBonified() const override;
    bool IsConstructionInProgress() const override;
    Ref<IProgressBarLabelModel> ConstructionProgressBarModel() const override;

private:
    List<Ref<GeneratorModelBase>> ComparableRides() const;
    double ProfitOf(const Ref<GeneratorModelBase>& ride) const;

    Inject<Container> _diContainer;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketSystem> _marketSystem;
    Inject<IBonusesSystem> _bonusesSystem;
};

/// Reads the bonuses of the Viking boat, the one premium ride.
class PremiumRideStatsWidgetUIModel : public RideStatsWidgetUIModel, public IPremiumRideStatsWidgetUIModel {
public:
    static constexpr const char* ICON_NAME = "icon_viking_boat";

    static void Describe(Type<PremiumRideStatsWidgetUIModel>& type);

    using RideStatsWidgetUIModel::RideStatsWidgetUIModel;

    eCardLayout CardLayout() const override { return eCardLayout::PREMIUM; }
    Ref<Sprite> Icon() const override;
    List<Ref<IPremiumRideBonusWidgetUIModel>> Bonuses() const override;

private:
    Inject<Container> _diContainer;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketSystem> _marketSystem;
};

/// Reads the bonuses that a token ride has at its level.
class LegendaryRideStatsWidgetUIModel : public RideStatsWidgetUIModel, public ILegendaryRideStatsWidgetUIModel {
public:
    static void Describe(Type<LegendaryRideStatsWidgetUIModel>& type);

    using RideStatsWidgetUIModel::RideStatsWidgetUIModel;

    eCardLayout CardLayout() const override { return eCardLayout::LEGENDARY; }
    Ref<Sprite> Icon() const override;
    // Both lists come from one method, and the flag alone decides which: true asks for the global
    // bonuses, false for the specific ones. A change in GetBonuses therefore affects both lists on
    // the card.
    List<Ref<ISpecialRideBonusUIModel>> GlobalBonuses() const override { return GetBonuses(true); }
    List<Ref<ISpecialRideBonusUIModel>> SpecificBonuses() const override { return GetBonuses(false); }

private:
    List<Ref<ISpecialRideBonusUIModel>> GetBonuses(bool areGlobal) const;

    Inject<IQuestRelatedRotatingEventUIService> _questRotatingEventUIService;
};

} // namespace game
