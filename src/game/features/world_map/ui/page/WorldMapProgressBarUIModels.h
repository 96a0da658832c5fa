#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

class ICurrenciesSystem;
class IEvolutionUIService;
class MarketSystem;

/// What the bars towards an inauguration share.
class WorldMapProgressBarUIModel : public IProgressBarLabelModel {
public:
    static void Describe(Type<WorldMapProgressBarUIModel>& type);

    NumberToText NumberToTextMethod() const override;

protected:
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<MarketSystem> _marketSystem;
};

/// The most money ever held, against the price of the next evolution.
class WorldMapInaugurateEvolutionProgressBarUIModel : public WorldMapProgressBarUIModel {
public:
    double CurrentAmount() const override;
    double MaxAmount() const override;
};

/// A ride's level, against what the next evolution or island asks of it.
class WorldMapInaugurateEvolutionRequirementProgressBarUIModel : public WorldMapProgressBarUIModel {
public:
    double CurrentAmount() const override;
    double MaxAmount() const override;
};

/// The money held now, against the price of the next island.
class WorldMapInaugurateIslandProgressBarUIModel : public WorldMapProgressBarUIModel {
public:
    double CurrentAmount() const override;
    double MaxAmount() const override;
};

} // namespace game
