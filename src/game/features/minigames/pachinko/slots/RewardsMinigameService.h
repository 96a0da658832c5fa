/*
 * Declares an interface through which slot code can advance a round without depending on
 * PachinkoUseCases, and the class that carries the call over.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IPachinkoRewardModel;
class PachinkoUseCases;

/// The slots' way to the minigame's rounds.
class IRewardsMinigameService : public virtual Object {
public:
    virtual void AdvanceRound(const IPachinkoRewardModel& reward) = 0;
};

class RewardsMinigameService : public IRewardsMinigameService {
public:
    static void Describe(Type<RewardsMinigameService>& type);

    void AdvanceRound(const IPachinkoRewardModel& reward) override;

private:
    Inject<PachinkoUseCases> _pachinkoUseCases;
};

} // namespace game
