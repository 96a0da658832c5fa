#pragma once

#include "game/ui/menus/Menu.h"

namespace game {

class GalvoraUISystem;
class IMinigamesEventsEmitter;
class IMinigamesSystem;
class IMinigamesUIService;
class IWeekdayEventController;
class IWeekdayEventRewardStaticModel;
class MinigamesUseCases;

/// Pauses the minigame and keeps its menu open while points fly, a reward is claimed or the rules are read.
class IMinigamesEventsListener : public virtual Object {
public:
    virtual void MinigameLevelCompleted(bool victory) = 0;

    virtual void OnMinigameClaimRewardsStarted() = 0;
    /// Play goes on unless another reward is due, which the bar then claims.
    virtual void OnMinigameClaimRewardFinished(IWeekdayEventController& event,
                                               const IWeekdayEventRewardStaticModel& reward) = 0;
    /// The reward is claimed again with the next points, or at the next visit.
    virtual void OnMinigameClaimRewardFailed() = 0;

    virtual void OnMinigamePointsEffectStarted(double points) = 0;
    virtual void OnMinigamePointsEffectFinished() = 0;

    virtual void OnMinigameInfoMenuShown() = 0;
    virtual void OnMinigameInfoMenuClosed() = 0;
};

class MinigamesEventsListener : public IMinigamesEventsListener {
public:
    static void Describe(Type<MinigamesEventsListener>& type);

    void MinigameLevelCompleted(bool victory) override;

    void OnMinigameClaimRewardsStarted() override;
    void OnMinigameClaimRewardFinished(IWeekdayEventController& event,
                                       const IWeekdayEventRewardStaticModel& reward) override;
    void OnMinigameClaimRewardFailed() override;

    void OnMinigamePointsEffectStarted(double points) override;
    void OnMinigamePointsEffectFinished() override;

    void OnMinigameInfoMenuShown() override;
    void OnMinigameInfoMenuClosed() override;

private:
    void Pause();
    void Resume();
    MenuHold HoldMenu(const std::string& reason) const;
    void FinishClaim();

    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesEventsEmitter> _emitter;
    Inject<IMinigamesUIService> _uiService;
    Inject<MinigamesUseCases> _useCases;
    Inject<GalvoraUISystem> _uiSystem;
    MenuHold _flyingPoints;
    MenuHold _claim;
};

} // namespace game
