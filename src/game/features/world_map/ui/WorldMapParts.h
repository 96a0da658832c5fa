#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// What the menus ask about the world map.
class IWorldMapUIService : public virtual Object {
public:
    /// How far an island has come through its last evolution, from 0 to 1.
    virtual float GetLastEvolutionProgress(const std::string& islandId) const = 0;
};

/// What the menus ask about the stellar prestige.
class IStellarPrestigeUIService : public virtual Object {
public:
    virtual bool ShouldShowPrestigeAlert() const = 0;
};

class BrandBonusWidgetUIModel : public virtual Object {};
class BrandBonusWidget : public BaseWidgetOf<BrandBonusWidgetUIModel> {};

/// The money saved towards the next franchise.
class WorldMapInaugurateEvolutionProgressBarUIModel : public IProgressBarModel {
public:
    double CurrentAmount() const override;
    double MaxAmount() const override;
};

/// Its bar, which fills by orders of magnitude.
class WorldMapInaugurateMoneyProgressBar : public BaseWidgetOf<IProgressBarModel> {
public:
    void CalculateThresholds(double maxAmount) {}
};

} // namespace game
