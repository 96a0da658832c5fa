#pragma once

#include "game/park/progress_goals/eVideoType.h"

namespace game {

class ProgressGoalsEventExtraDataPersistentModel;
class ProgressGoalsExtraDataPersistentModel;
class RotatingEventBaseController;

/// Collects the figures that go with a report of progress. What happens on the event island goes into a record of that
/// event, which is reported once the event is over.
class IProgressGoalsExtraDataSystem : public virtual Object {
public:
    virtual void Initalize() = 0;
    virtual void Tick(float deltaTime) = 0;

    virtual void AddSessions(int amount) = 0;
    virtual void AddTimeTravelUsed(int amount) = 0;
    virtual void AddDraftBoostersUsed(int amount) = 0;
    virtual void AddCommonGachaOpen(int amount) = 0;
    virtual void AddEpicGachaOpen(int amount) = 0;
    virtual void AddRareGachaOpen(int amount) = 0;
    virtual void AddLegendaryGachaOpen(int amount) = 0;
    virtual void AddNoAdsTemp2h(int amount) = 0;
    virtual void AddNoAdsTemp24h(int amount) = 0;
    virtual void AddVideoRewardId(eVideoType type, int amount) = 0;
    virtual void AddItemUse(const std::string& itemId, int amount) = 0;
    virtual void AddEarnedMoney(const std::string& id, double amount) = 0;
    virtual void AddSpentPremium(const std::string& id, int amount) = 0;

    /// The figures as JSON, with the rides, researches and managers as they are now.
    virtual std::string GetSerializedData() = 0;
    virtual void ResetAllNonEventVariables() = 0;
    virtual void LoadPersistentData(const Ref<ProgressGoalsExtraDataPersistentModel>& record) = 0;
    virtual Ref<ProgressGoalsExtraDataPersistentModel> GeneratePersistentData() const = 0;

    // The rotating event.

    /// Counts only the first time for each event.
    virtual void SetEventStartData(const Ref<RotatingEventBaseController>& eventController) = 0;
    virtual void SetEnterEventTimestamp() = 0;
    virtual void SetEventStarLevel(int amount) = 0;
    virtual void AddEventStarPremium(int amount) = 0;
    virtual void SetEventRewardPlaytime(const std::string& rewardId) = 0;
    virtual void AddEventPurchase(const std::string& purchaseId, double usd) = 0;
    virtual void AddEventPremiumEarned(const std::string& id, double amount) = 0;
    virtual void AddEventGeneratorLevel(const std::string& generatorId, int levels) = 0;
    virtual void SetIsNoAdsCovertedToTrue() = 0;
    virtual void AddPlaytimeX2(float deltaTime) = 0;
    virtual void AddTokensEarned(int tokens) = 0;
    virtual void SetPremiumEnd(int amount) = 0;
    virtual void SetPrizeTokensEnd() = 0;
    virtual void SetPrizeLevelEnd() = 0;

    /// Whether the record is of an event that no longer runs.
    virtual bool CanSendEventData() const = 0;
    virtual std::string GetEventId() const = 0;
    virtual std::string GetEventSerializedData() const = 0;
    virtual void ResetEventVariables() = 0;
    virtual void LoadEventPersistentData(const Ref<ProgressGoalsEventExtraDataPersistentModel>& record) = 0;
    virtual Ref<ProgressGoalsEventExtraDataPersistentModel> GenerateEventPersistentData() const = 0;
};

/// Binds the figures of the progress reports.
struct ProgressGoalsExtraDataInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
