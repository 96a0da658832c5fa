#pragma once

#include "game/Game.h"

namespace game {

class IGachaponRewardUIModel;
class IGachaponService;

/// The machine's look: golden while it multiplies its prizes.
class IGachaponMachineUIModel : public virtual Object {
public:
    virtual bool HasPremiumMachine() const = 0;
    virtual int Multiplier() const = 0;
};

class GachaponMachineUIModel : public IGachaponMachineUIModel {
public:
    static void Describe(Type<GachaponMachineUIModel>& type);

    bool HasPremiumMachine() const override;
    int Multiplier() const override;

private:
    Inject<IGachaponService> _gachaponService;
};

/// For previews.
class TestGachaponMachineUIModel : public IGachaponMachineUIModel {
public:
    bool HasPremiumMachine() const override { return hasPremiumMachine; }
    int Multiplier() const override { return multiplier; }

    bool hasPremiumMachine = false;
    int multiplier = 1;
    Ref<IGachaponRewardUIModel> rewardModel;
};

} // namespace game
