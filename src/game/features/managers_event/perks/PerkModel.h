/*
 * Pairs a perk's static model with the number of copies held, and derives the rest from these two.
 * The amount is the only thing that changes; values, activity and the limit are worked out at each
 * call, so they cannot go stale.
 */
#pragma once

#include "game/features/managers_event/perks/PerkStaticModel.h"

namespace game {

/// How many copies of a perk the player holds, and what they are worth.
class IPerkModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual int Amount() const = 0;
    virtual void SetAmount(int amount) = 0;
    virtual float CurrentValue() const = 0;
    /// With one copy more.
    virtual float NextValue() const = 0;
    virtual Ref<IPerkStaticModel> StaticModel() const = 0;
    virtual bool IsActive() const = 0;
    virtual bool IsAtMaxAmount() const = 0;
};

class PerkModel : public IPerkModel {
public:
    explicit PerkModel(Ref<IPerkStaticModel> staticModel) : _staticModel(std::move(staticModel)) {}

    std::string Id() const override { return _staticModel->Id(); }
    int Amount() const override { return _amount; }
    // Takes the amount as it is, without a clamp; PerkBaseController::AddAmount checks the limit
    // before it calls this.
    void SetAmount(int amount) override { _amount = amount; }
    float CurrentValue() const override { return ValueOf(_amount); }
    float NextValue() const override { return ValueOf(_amount + 1); }
    Ref<IPerkStaticModel> StaticModel() const override { return _staticModel; }
    bool IsActive() const override { return _amount > 0; }
    // An amount set above the maximum counts as full too.
    bool IsAtMaxAmount() const override { return _amount >= _staticModel->MaxAmount(); }

private:
    // Copies add up evenly: at a value of 5, three copies are worth 15 and NextValue gives 20.
    float ValueOf(int amount) const { return _staticModel->Value() * static_cast<float>(amount); }

    Ref<IPerkStaticModel> _staticModel;
    int _amount = 0;
};

} // namespace game
