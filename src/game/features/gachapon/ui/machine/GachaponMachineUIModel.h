/*
 * Splits what the machine's widget asks about its look from where the answers come from: the
 * widget reads the interface, and the implementation holds just an injected service.
 */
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

} // namespace game
