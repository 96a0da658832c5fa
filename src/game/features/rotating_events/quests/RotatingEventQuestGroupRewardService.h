/*
 * Tells how far the current set of quests has come and how many sets are unpaid, and claims them
 * one by one. Each answer is worked out on call from the statistics and the event's group model,
 * so there is no cached state to refresh after a claim.
 */
#pragma once

#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"

namespace game {

class GalvoraSpinsAdapter;
class IRotatingEventQuestsStaticModelRepository;
class MarketSystem;
class PopupsSystem;
class IRotatingEventQuestsGroupStaticModel;
class RotatingEventsService;
class WaitingService;

/// Counts in two statistics of the event's island, so that the save keeps them.
class RotatingEventQuestGroupRewardService : public IRotatingEventQuestGroupRewardService {
public:
    static void Describe(Type<RotatingEventQuestGroupRewardService>& type);

    int QuestGroupRewardProgress() const override;
    int QuestGroupRewardGoal() const override;
    int GroupsToClaim() const override;
    // The progress and the claim both rely on this check, so the bar is full exactly when a claim
    // is possible, given a goal above 0.
    bool CanClaimQuestGroupReward() const override { return GroupsToClaim() > 0; }
    void ClaimQuestGroupReward(const Action<const Prizes&>& onSucceed, const Action<int>& onFailed) override;
    void ResetStatistics() override;

private:
    // Looked up on each call and not kept, so that a change of event is picked up at once. May be
    // null.
    Ref<IRotatingEventQuestsGroupStaticModel> GroupModel() const;
    int TotalEventQuestsClaimed() const;
    int QuestGroupRewardsClaimed() const;

    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventQuestsStaticModelRepository> _repository;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraSpinsAdapter> _spinSystem;
    Inject<WaitingService> _waitingService;
    Inject<PopupsSystem> _popups;
};

} // namespace game
