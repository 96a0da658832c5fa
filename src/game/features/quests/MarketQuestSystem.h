#pragma once

#include "game/features/quests/CurrentQuestModel.h"
#include "game/features/quests/QuestsExtraRewardsSubcontroller.h"

namespace game {

class CallBase;
class CallFactory;
class IQuestRewardsService;
class IQuestsEventsEmitter;
class LocalGachaPrizeModelService;
class MarketModel;
class MarketQuestsAnalytics;
class MarketQuestsHelper;
class MarketQuestStaticModel;
class MarketQuestSystemFormatter;
class MarketSystem;
class SaveSystem;
class VIPSystem;

/// The park's standing goals. The server deals out the quests of each group and pays each once; here they are put into
/// the group's few slots and measured against the park's statistics.
///
/// A quest id is that of the player's record. A search that finds no quest answers an empty id.
class MarketQuestSystem : public virtual Object {
public:
    using Slots = Array<Ref<CurrentQuestModel>>;
    using CallAction = Action<CallBase&>;

    static void Describe(Type<MarketQuestSystem>& type);

    /// Runs each time that the park has been loaded.
    void Initialize();
    void Tick(float deltaTime);
    void SendInitialQuestUniqueObjectiveEvents();

    /// Adds a listener for every quest that is completed.
    void SetListener(const Action<>& listener);

    /// Drops the quests that are over from the slots, and fills the free ones.
    void RefreshAllQuestGroups();
    void RefreshQuests(const std::string& groupId);

    /// Those of another island wait until the player is back there, and are priced by its income then.
    void RefreshActiveQuestsProgress();

    /// Prices the island's completed quests again, after an evolution or a journey has changed what it earns. On the
    /// way back no prize may fall: it was fair when the player left, and the car park is only filling up again.
    void RefreshCurrentQuestsRewards(bool mayFall = true);

    /// An update may have a quest pay money that paid points when it was completed. Any other prize stays as it is, or
    /// each start of the game would raise it, most of all while a booster runs.
    void PriceQuestsThatPayMoneyNow();

    /// That of the player's latest island while on the event's.
    std::string GetIslandQuestGroup() const;

    /// A copy, in which a free slot is an empty reference.
    Slots GetActiveQuests(const std::string& groupId) const;
    Ref<CurrentQuestModel> FindQuestProgress(const std::string& questId) const;
    bool IsActive(const std::string& questId) const;
    bool IsQuestCompleted(const std::string& questId) const;

    /// Whether it has been claimed, or its time is up.
    bool ShouldRemoveQuest(const std::string& questId) const;
    bool HasQuestToClaim(const std::string& groupId) const { return QuestToClaimAmount(groupId) > 0; }
    int QuestToClaimAmount(const std::string& groupId) const;
    std::string GetFirstQuestToClaim(const std::string& groupId) const;
    std::string GetFirstQuestNotCompletedAndNavegable(const std::string& groupId) const;
    int GetTotalQuestsAmount(const std::string& groupId) const;
    int GetCompletedQuestsAmount(const std::string& groupId) const;
    double GetQuestRewardAmount(const std::string& questId) const;
    static std::string GenerateVisualProgressText(double current, double total);

    // The server's side. Only the caller checks that a claimed quest is complete.
    void Claim(const std::string& questId, const std::string& groupId, const CallAction& onSuccess = {},
               const CallAction& onError = {});
    void Purge(const std::string& questId, const std::string& groupId, const CallAction& onSuccess = {},
               const CallAction& onError = {}, const std::string& replaceWith = {});
    void Refresh(const CallAction& onOk = {}, const CallAction& onFail = {});

    Ref<game::MarketModel> MarketModel() const;
    const Ref<QuestsExtraRewardsSubcontroller>& QuestsExtraRewardsSubsystem() const { return _extraRewards; }
    const Ref<QuestsExtraRewardsSubcontroller>& ExtraRewards() const { return _extraRewards; }

protected:
    void OnInject() override;

private:
    void FormatQuests();
    void InitActiveQuests();
    Slots* FindSlots(const std::string& groupId) const;
    List<std::string> GetActiveQuestIds(const std::string& groupId) const;
    void RefreshActiveQuests(const std::string& groupId);
    void RemoveOldQuests(const std::string& groupId);
    void EmptySlotOf(const std::string& questId, const std::string& groupId);
    bool RegisterAsActiveQuest(const std::string& questId, const std::string& groupId);
    void AssignStartValuesToCurrentQuestModel(CurrentQuestModel& current, const MarketQuestStaticModel& quest) const;

    bool IsOfAnotherIsland(const std::string& groupId) const;
    void RefreshQuestProgress(const std::string& questId, const std::string& groupId);
    void ReadStatistic(CurrentQuestModel& current) const;
    bool CanBeDone(const CurrentQuestModel& current) const;

    /// Brings its progress up to date, and answers the count to show.
    double Measure(CurrentQuestModel& current);
    void CompleteQuest(CurrentQuestModel& current);
    void LinkProgressFromLocalQuest(const CurrentQuestModel& current) const;

    void OnClaimed(CallBase& call, const MarketQuestStaticModel& quest, const CurrentQuestModel& current,
                   const std::string& groupId);
    CallAction AfterFailureTo(const char* verb, const std::string& questId, const std::string& groupId,
                              const CallAction& onError);

    Event<> onQuestCompleted;
    Ref<QuestsExtraRewardsSubcontroller> _extraRewards;
    Ref<MarketQuestsAnalytics> _analytics;

    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<VIPSystem> _vipSystem;
    Inject<MarketQuestsHelper> _questsHelper;
    Inject<MarketQuestSystemFormatter> _formatter;
    Inject<IQuestRewardsService> _rewardsService;
    Inject<IQuestsEventsEmitter> _eventsEmitter;
    Inject<LocalGachaPrizeModelService> _localGachaPrizes;
    Inject<CallFactory> _callFactory;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
