#pragma once

#include "game/Game.h"

namespace game {

class GachaponGameStaticModel;

/// A machine's price, its spins and how its tickets come back, before any bonus.
class IGachaponStaticModel : public virtual Object {
public:
    virtual int Cost() const = 0;
    virtual int GachaponTicketsAmountGenerated() const = 0;
    virtual float GachaponTicketsGenerationIntervalSeconds() const = 0;
    virtual int MaxGachaponTicketsAmount() const = 0;
    /// A player's first launches have spins of their own, each of which serves up to a number of launches made.
    virtual std::string GetSpinId(int gachaponLaunchedCount) const = 0;
};

class GachaponStaticModel : public IGachaponStaticModel {
public:
    explicit GachaponStaticModel(Ref<GachaponGameStaticModel> record);

    int Cost() const override;
    int GachaponTicketsAmountGenerated() const override;
    float GachaponTicketsGenerationIntervalSeconds() const override;
    int MaxGachaponTicketsAmount() const override;
    std::string GetSpinId(int gachaponLaunchedCount) const override;

private:
    Ref<GachaponGameStaticModel> _record;
};

} // namespace game
