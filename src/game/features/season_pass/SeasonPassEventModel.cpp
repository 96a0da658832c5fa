/*
 * Builds a pass's rewards from the repository, groups them into steps by goal, and answers
 * questions about progress by comparing points with those goals. What the player owns is read from
 * the repository at the time of the question, while points, multiplier state and timestamps are
 * fields of the model. The factory at the end returns a model whose rewards and steps are already
 * in place.
 */
#include "game/features/season_pass/SeasonPassEventModel.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/season_pass/SeasonPassRepository.h"
#include "game/features/season_pass/rewards/RewardController.h"

namespace game {

DESCRIBE(SeasonPassEventModel) {
    INJECT(_repository, _rewardControllerFactory);
}

// InitSteps groups the list that InitRewards fills, so the order matters. Both clear their
// container first, which makes a second call rebuild instead of adding duplicates.
void SeasonPassEventModel::Initialize() {
    InitRewards();
    InitSteps();
}

// Looked up anew on each call, so a record replaced in the repository is seen at once. HasPremium,
// HasElite and IsRewardClaimed dereference the result unchecked and need the record to exist.
Ref<SeasonPassEventDynamicModel> SeasonPassEventModel::DynamicModel() const {
    return _repository->GetSeasonPassDynamicModel(Id());
}

bool SeasonPassEventModel::OwnsQuests(bool premium, bool elite) const {
    // For a player with premium but without the multiplier, a premium quest is open under the
    // revamp and closed in the classic variant, which asks for both purchases.
    return TestABUtils::SeasonPassRevamp() ? OwnsTracks(premium, elite) : !premium || HasAllPremiumPurchases();
}

float SeasonPassEventModel::SeasonPointsMultiplier() const {
    return HasSeasonPointsMultiplierActive ? _staticModel->premiumTicketsMultiplier : 1;
}

int SeasonPassEventModel::GetPointsMultiplied(int points) const {
    // With an active multiplier of 1.5, 10 points become 15; while it is inactive the factor is 1
    // and they stay 10.
    return ToInt(SeasonPointsMultiplier() * static_cast<float>(points));
}

void SeasonPassEventModel::Reset() {
    SeasonPassPoints = 0;
    SeasonPassEventShows = 0;
    HasSeasonPointsMultiplierActive = false;
}

void SeasonPassEventModel::SetStartAndEndTimestamps(int start, int end) {
    StartTimestamp = start;
    EndTimestamp = end;
}

Ref<IRewardController> SeasonPassEventModel::GetRewardController(const std::string& rewardId) const {
    return _rewardControllers.FindOrDefault([&](const auto& reward) { return reward->Id() == rewardId; });
}

// A goal that is met exactly counts as reached. The count doubles as the index of the next step:
// with goals 10, 20, 30 and 20 points it is 2, the index of 30.
int SeasonPassEventModel::CountStepsReachedBy(int points) const {
    return _rewardStepsByGoal.Keys().CountIf([&](int goal) { return goal <= points; });
}

// The first match is the nearest step because InitSteps inserts them by rising goal. With goals
// 10, 20, 30 and 20 points this gives 30.
Ref<IRewardStepController> SeasonPassEventModel::GetNextReward(int points) const {
    return _rewardStepsByGoal.Values().FindOrDefault([&](const auto& step) { return step->Goal() > points; });
}

// Strictly below, so with goals 10, 20, 30 and 20 points this gives 10. A step that lies exactly
// on the points is neither next nor previous.
Ref<IRewardStepController> SeasonPassEventModel::GetPreviousReward(int points) const {
    const auto below = _rewardStepsByGoal.Values().Where([&](const auto& step) { return step->Goal() < points; });
    return below.IsEmpty() ? nullptr : below.Last();
}

int SeasonPassEventModel::GetNextRewardStepGoal() const {
    const Ref<IRewardStepController> next = GetNextReward(SeasonPassPoints);
    // 0 means that no step is left. A caller that subtracts the current points has to test for it
    // first, or the difference turns negative.
    return next ? next->Goal() : 0;
}

int SeasonPassEventModel::GetLastRewardStep() const {
    return _rewardStepsByGoal.IsEmpty() ? 0 : _rewardStepsByGoal.Keys().Last();
}

bool SeasonPassEventModel::HasCompletedAllSteps() const {
    return _rewardControllers.IsEmpty() || SeasonPassPoints >= _rewardControllers.Last()->Goal();
}

void SeasonPassEventModel::InitRewards() {
    _rewardControllers.Clear();
    for (const std::string& rewardId : _staticModel->rewards) {
        if (const Ref<SeasonPassRewardStaticModel> reward = _repository->GetSeasonPassReward(rewardId)) {
            _rewardControllers.Add(_rewardControllerFactory->Create(New<RewardModel>(reward)));
        }
    }
}

void SeasonPassEventModel::InitSteps() {
    // Sorts a list of its own, so _rewardControllers keeps the order of the static record.
    List<Ref<IRewardController>> rewards = _rewardControllers;
    rewards.SortBy([](const auto& reward) { return reward->Goal(); });
    _rewardStepsByGoal.Clear();
    for (const Ref<IRewardController>& reward : rewards) {
        const int goal = reward->Goal();
        // Rewards with the same goal share a step: goals 10, 20 and 20 make two steps, the second
        // with two rewards.
        if (!_rewardStepsByGoal.Contains(goal)) {
            _rewardStepsByGoal.Set(goal, New<RewardStepController>(New<RewardStepModel>(goal)));
        }
        _rewardStepsByGoal.At(goal)->AddReward(reward);
    }
}

DESCRIBE(SeasonPassModelFactory) {
    INJECT(_container);
}

Ref<SeasonPassEventModel> SeasonPassModelFactory::Create(const Ref<GalvoraSeasonPassEventStaticModel>& staticModel) {
    const Ref<SeasonPassEventModel> model = _container->Create<SeasonPassEventModel>(staticModel);
    // Has to follow creation by the container, since it uses the injected repository and reward
    // factory. Without it the model would have no rewards, and HasCompletedAllSteps would return
    // true.
    model->Initialize();
    return model;
}

} // namespace game
