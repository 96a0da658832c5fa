#pragma once

#include "game/features/season_pass/SeasonPassEventDynamicModel.h"
#include "game/features/season_pass/SeasonPassEventStaticModel.h"
#include "game/features/season_pass/rewards/RewardStepController.h"

namespace game {

class IRewardControllerFactory;
class ISeasonPassEventRepository;

/// A pass's rewards, and how far the player has come in its running or latest season.
class SeasonPassEventModel : public virtual Object {
public:
    static void Describe(Type<SeasonPassEventModel>& type);
    explicit SeasonPassEventModel(const Ref<GalvoraSeasonPassEventStaticModel>& staticModel)
        : _staticModel(staticModel) {}

    /// Makes the rewards and their steps. One that the table lacks is left out.
    void Initialize();

    const std::string& Id() const { return _staticModel->id; }
    const Ref<GalvoraSeasonPassEventStaticModel>& StaticModel() const { return _staticModel; }
    Ref<SeasonPassEventDynamicModel> DynamicModel() const;

    bool HasPremium() const { return DynamicModel()->premium; }
    bool HasElite() const { return DynamicModel()->elite; }
    bool HasAllPremiumPurchases() const { return HasPremium() && HasSeasonPointsMultiplierActive; }
    /// Whether the player has the tracks that a reward or a quest asks for.
    bool OwnsTracks(bool premium, bool elite) const { return (!premium || HasPremium()) && (!elite || HasElite()); }
    /// Whether a quest is open to the player. The classic menu sells its premium quests with the whole pack, and gives
    /// everybody the elite ones.
    bool OwnsQuests(bool premium, bool elite) const;

    float SeasonPointsMultiplier() const;
    int GetPointsMultiplied(int points) const;
    int IncrementSeasonPassEventShows() { return ++SeasonPassEventShows; }
    /// For a new season.
    void Reset();
    void SetStartAndEndTimestamps(int start, int end);

    const List<Ref<IRewardController>>& RewardControllers() const { return _rewardControllers; }
    Ref<IRewardController> GetRewardController(const std::string& rewardId) const;
    bool IsRewardClaimed(const std::string& rewardId) const { return DynamicModel()->prizes.Contains(rewardId); }

    /// By rising goal.
    const Map<int, Ref<IRewardStepController>>& RewardStepsByGoal() const { return _rewardStepsByGoal; }
    int CountStepsReachedBy(int points) const;
    int GetCurrentRewardIndex() const { return CountStepsReachedBy(SeasonPassPoints); }
    // The first step above and the last below a number of points; empty without one.
    Ref<IRewardStepController> GetNextReward(int points) const;
    Ref<IRewardStepController> GetPreviousReward(int points) const;
    // Goals; 0 without such a step.
    int GetNextRewardStepGoal() const;
    int GetLastRewardStep() const;
    bool HasCompletedAllSteps() const;

    int SeasonPassPoints = 0;
    int SeasonPassEventShows = 0; ///< How often the player has opened its menu.
    bool HasSeasonPointsMultiplierActive = false;
    bool FinalRewardClaimed = false;
    int StartTimestamp = 0; ///< In the server's seconds. Both are 0 before the first season.
    int EndTimestamp = 0;

private:
    void InitRewards();
    void InitSteps();

    Inject<ISeasonPassEventRepository> _repository;
    Inject<IRewardControllerFactory> _rewardControllerFactory;

    Ref<GalvoraSeasonPassEventStaticModel> _staticModel;
    List<Ref<IRewardController>> _rewardControllers;
    Map<int, Ref<IRewardStepController>> _rewardStepsByGoal;
};

/// Makes a pass's model, with its rewards and steps.
class ISeasonPassEventModelFactory : public virtual Object {
public:
    virtual Ref<SeasonPassEventModel> Create(const Ref<GalvoraSeasonPassEventStaticModel>& staticModel) = 0;
};

class SeasonPassModelFactory : public ISeasonPassEventModelFactory {
public:
    static void Describe(Type<SeasonPassModelFactory>& type);

    Ref<SeasonPassEventModel> Create(const Ref<GalvoraSeasonPassEventStaticModel>& staticModel) override;

private:
    Inject<Container> _container;
};

} // namespace game
