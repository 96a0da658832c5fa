/*
 * Holds the slots, and the state of their refilling between a request to the server and its
 * answer. Tick and RefreshSeasonPassQuests fill empty slots, and ReplaceQuest changes a filled
 * one. Each request raises _swapsUnderWay and its answer lowers it; a refresh that has to wait
 * calls back when the count is at 0 again.
 */
#pragma once

#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"

namespace game {

class ISeasonPassEventsEmitter;
class ISeasonPassEventSystem;
class MarketQuestsHelper;
class MarketQuestSystem;
class MarketSystem;
class SaveSystem;
class SeasonPassEventModel;
class ServerTimeController;

/// The server keeps as many quests open as there are slots. To fill a slot, this has it swap a quest that is in none
/// for one of the slot's variant.
class SeasonPassQuestsService : public ISeasonPassQuestsService {
public:
    // How long Tick stays idle after a failed try.
    static constexpr int RetrySeconds = 30;

    static void Describe(Type<SeasonPassQuestsService>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    void Dispose() override {}

    const List<Ref<SeasonPassQuestSlot>>& QuestSlots() const override { return _slots; }
    int QuestToClaimAmount() const override;
    // True during a replacement as well as a refresh, since both count as swaps.
    bool IsRefreshing() const { return _swapsUnderWay > 0; }

    void RefreshSeasonPassQuests(const Action<>& onCompleted) override;
    void ClearSlotWithQuest(const std::string& questId) override;
    void ReplaceQuest(const std::string& questId, const Action<bool>& onComplete) override;

    Ref<SeasonPassQuestsPersistentData> GeneratePersistentData() override;
    void LoadPersistentData(const Ref<SeasonPassQuestsPersistentData>& record) override;

private:
    Ref<SeasonPassEventModel> CurrentPass() const;
    void CreateSlots();
    Ref<SeasonPassQuestSlot> FindSlot(const std::string& questId) const;
    void PutInSlot(SeasonPassQuestSlot& slot, const std::string& questId) const;
    List<std::string> OpenQuestIds() const;
    List<std::string> UnslottedQuestIds() const;
    bool CanClaim(const SeasonPassQuestSlot& slot) const;
    bool IsFinished(const std::string& questId) const; ///< And not yet claimed.
    void TakeUpFinishedQuests();
    bool HasRunOut(const SeasonPassQuestSlot& slot) const;

    List<std::string> SlottedGoals() const;
    bool IsAvailable(const MarketQuestStaticModel& quest) const;
    // Gives null only if no available quest has the variant; excluded goals are avoided, not
    // forbidden.
    Ref<MarketQuestStaticModel> ChooseCandidate(const std::string& variant,
                                                const List<std::string>& excludedGoals) const;
    // Calls back once the server has answered. The slot changes only if a quest of the candidate's
    // template is found.
    void Swap(const std::string& questId, const MarketQuestStaticModel& candidate, const Ref<SeasonPassQuestSlot>& slot,
              const Action<bool>& onComplete);
    void FinishSwap();
    void TryAgainLater();

    Inject<MarketSystem> _marketSystem;
    Inject<MarketQuestSystem> _questSystem;
    Inject<MarketQuestsHelper> _questsHelper;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<ISeasonPassEventsEmitter> _eventsEmitter;
    Inject<ServerTimeController> _serverTime;
    Inject<SaveSystem> _saveSystem;

    List<Ref<SeasonPassQuestSlot>> _slots;
    // Kept from LoadPersistentData until Initialize takes it.
    Ref<SeasonPassQuestsPersistentData> _lastPersistentData;
    // Belongs to the refresh under way; empty while only a replacement runs.
    Action<> _onRefreshCompleted;
    int _swapsUnderWay = 0;
    // In server time. The initial 0 doesn't hold the first Tick back.
    int _nextTryTimestamp = 0;
};

} // namespace game
