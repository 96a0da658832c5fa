/*
 * Declares a slot's reward as an index whose multiplier is looked up on demand, so one model stays
 * valid while payouts change.
 */
#pragma once

#include "game/Game.h"

namespace game {

class PachinkoUseCases;

/// What a slot pays now, which the power-up changes.
class IPachinkoRewardModel : public virtual Object {
public:
    // The index as decimal text, such as "3" for index 3.
    virtual std::string Id() const = 0;
    virtual int RewardIndex() const = 0;
    /// A bomb.
    virtual bool IsFailure() const = 0;
    // Looked up at each call, so two calls can differ.
    virtual float Multiplier() const = 0;
};

class PachinkoRewardModel : public IPachinkoRewardModel {
public:
    static void Describe(Type<PachinkoRewardModel>& type);

    explicit PachinkoRewardModel(int index);

    std::string Id() const override;
    int RewardIndex() const override { return _index; }
    bool IsFailure() const override;
    float Multiplier() const override;

private:
    Inject<PachinkoUseCases> _pachinkoUseCases;
    int _index;
};

} // namespace game
