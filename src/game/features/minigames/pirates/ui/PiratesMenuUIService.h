/*
 * Declares the models behind the pirates' popups and the service that creates them. Popups work
 * through the interfaces, while the concrete models hold a point count fixed at construction. The
 * withdraw model also combines that count with the weekday event's progress and offers the event's
 * rewards.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IMinigameRewardsUIModel;
class IMinigamesSystem;
class MinigameEventController;
class PiratesMinigameController;
class WeekdayEventMinigameUseCases;

/// The points that a goal check has made safe.
class IPiratesGoalCheckPopupUIModel : public virtual Object {
public:
    virtual std::string CurrentPointsFormatted() const = 0;
};

/// The points of a run that has been won.
class IPiratesWinPopupUIModel : public virtual Object {
public:
    virtual std::string CurrentPointsFormatted() const = 0;
};

/// What withdrawing would do to the event's progress.
class IPiratesWithdrawPopupUIModel : public virtual Object {
public:
    // The event's progress with the run's points added, as it would stand after withdrawing.
    virtual std::string ResultPointsFormatted() const = 0;
    // The next goal with a slash in front, so that it reads on from the result, as in "42/50".
    virtual std::string TotalPointsFormatted() const = 0;
    // The run's points alone, without the event's progress.
    virtual std::string CurrentPointsFormatted() const = 0;
    /// Empty without an event.
    virtual Ref<IMinigameRewardsUIModel> Rewards() const = 0;
};

class PiratesGoalCheckPopupUIModel : public IPiratesGoalCheckPopupUIModel {
public:
    explicit PiratesGoalCheckPopupUIModel(int points);

    std::string CurrentPointsFormatted() const override;

private:
    int _points;
};

class PiratesWinPopupUIModel : public IPiratesWinPopupUIModel {
public:
    explicit PiratesWinPopupUIModel(int points);

    std::string CurrentPointsFormatted() const override;

private:
    int _points;
};

class PiratesWithdrawPopupUIModel : public IPiratesWithdrawPopupUIModel {
public:
    static void Describe(Type<PiratesWithdrawPopupUIModel>& type);

    PiratesWithdrawPopupUIModel(Ref<MinigameEventController> event, int points);

    // Creates the rewards, which needs the injected container.
    void OnInject() override;

    std::string ResultPointsFormatted() const override;
    std::string TotalPointsFormatted() const override;
    std::string CurrentPointsFormatted() const override;
    Ref<IMinigameRewardsUIModel> Rewards() const override;

private:
    Inject<Container> _container;
    // May be null; the progress and the goal then count as zero.
    Ref<MinigameEventController> _event;
    // Filled in by OnInject, and stays null when there is no event.
    Ref<IMinigameRewardsUIModel> _rewards;
    int _points;
};

/// Serves the pirates' popups. Unless the pirates are being played, there are no points and nothing happens.
class IPiratesMenuUIService : public virtual Object {
public:
    // Null unless the pirates are being played, so check it before use. The two models below
    // always exist and show zero instead.
    virtual Ref<IPiratesWithdrawPopupUIModel> GetWithdrawPopupUIModel() const = 0;
    virtual Ref<IPiratesWinPopupUIModel> GetWinPopupUIModel() const = 0;
    virtual Ref<IPiratesGoalCheckPopupUIModel> GetGoalCheckPopupUIModel() const = 0;

    virtual void AcceptSafePoints() = 0;
    virtual void Withdraw() = 0;
    // Resets the run's points and does nothing else.
    virtual void ExitGame() = 0;
    // Resets the points as ExitGame does, then also reports the finish animation as complete.
    virtual void PlayAgain() = 0;
    virtual void ClaimFinishRewards() = 0;
};

class PiratesMenuUIService : public IPiratesMenuUIService {
public:
    static void Describe(Type<PiratesMenuUIService>& type);

    Ref<IPiratesWithdrawPopupUIModel> GetWithdrawPopupUIModel() const override;
    Ref<IPiratesWinPopupUIModel> GetWinPopupUIModel() const override;
    Ref<IPiratesGoalCheckPopupUIModel> GetGoalCheckPopupUIModel() const override;

    void AcceptSafePoints() override;
    void Withdraw() override;
    void ExitGame() override;
    void PlayAgain() override;
    void ClaimFinishRewards() override;

private:
    // Looked up on each call and not stored, so that it follows whichever minigame is being played
    // now.
    Ref<PiratesMinigameController> Pirates() const;
    // Zero unless the pirates are being played.
    int CurrentPoints() const;

    Inject<Container> _container;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<WeekdayEventMinigameUseCases> _eventUseCases;
};

} // namespace game
