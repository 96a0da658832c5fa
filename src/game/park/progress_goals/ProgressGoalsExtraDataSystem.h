/*
 * Holds the counters behind the progress reports in two records with separate lives. Simple
 * counters are written in place here, while methods that depend on the current island or look
 * something up are defined in the source file. Each record goes through the same round of loading,
 * gathering, serializing and resetting, and resetting one does not touch the other.
 */
#pragma once

#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/progress_goals/ProgressGoalsExtraDataModel.h"

namespace game {

class IGeneratorManagersSystem;
class IJsonSystem;
class ITokenEntityModel;
class ITokenEntitySystem;
class ITokenGeneratorSlotSystem;
class IVipCampaignService;
class MarketGameStaticModel;
class MarketSystem;
class NoAdsSaleController;
class PremiumResearchSystem;
class RotatingEventsService;
class ServerTimeController;
class UserController;

/// Gathers the figures from the rest of the park.
class ProgressGoalsExtraDataSystem : public IProgressGoalsExtraDataSystem {
public:
    static void Describe(Type<ProgressGoalsExtraDataSystem>& type);

    void Initalize() override;
    void Tick(float deltaTime) override;

    // This and the counters down to AddNoAdsTemp24h go into the play figures wherever the player
    // is, on the event island too. A fresh model starts with one session, so AddSessions(1) right
    // after a reset gives 2.
    void AddSessions(int amount) override { _model.sessions += amount; }
    void AddTimeTravelUsed(int amount) override { _model.timeTravelUsed += amount; }
    void AddDraftBoostersUsed(int amount) override { _model.draftBoostersUsed += amount; }
    void AddCommonGachaOpen(int amount) override { _model.commonGachaOpen += amount; }
    void AddEpicGachaOpen(int amount) override { _model.epicGachaOpen += amount; }
    void AddRareGachaOpen(int amount) override { _model.rareGachaOpen += amount; }
    void AddLegendaryGachaOpen(int amount) override { _model.legendaryGachaOpen += amount; }
    void AddNoAdsTemp2h(int amount) override { _model.noAdsTemp2h += amount; }
    void AddNoAdsTemp24h(int amount) override { _model.noAdsTemp24h += amount; }
    void AddVideoRewardId(eVideoType type, int amount) override;
    void AddItemUse(const std::string& itemId, int amount) override;
    void AddEarnedMoney(const std::string& id, double amount) override;
    void AddSpentPremium(const std::string& id, int amount) override;

    std::string GetSerializedData() override;
    // The new model drops the managers as well and starts its session count at 1, so a report that
    // follows within the same session does not show zero.
    void ResetAllNonEventVariables() override { _model = {}; }
    void LoadPersistentData(const Ref<ProgressGoalsExtraDataPersistentModel>& record) override;
    Ref<ProgressGoalsExtraDataPersistentModel> GeneratePersistentData() const override;

    void SetEventStartData(const Ref<RotatingEventBaseController>& eventController) override;
    void SetEnterEventTimestamp() override;
    // The level replaces the last one, while the premium below adds up: 2 and then 3 leave a level
    // of 3 but a premium of 5.
    void SetEventStarLevel(int amount) override { _eventModel.eventStarLevel = amount; }
    void AddEventStarPremium(int amount) override { _eventModel.eventStarPremium += amount; }
    void SetEventRewardPlaytime(const std::string& rewardId) override;
    void AddEventPurchase(const std::string& purchaseId, double usd) override;
    void AddEventPurchasesUSD(double amount);
    void AddEventPremiumEarned(const std::string& id, double amount) override;
    void AddEventGeneratorLevel(const std::string& generatorId, int levels) override;
    // Sets the flag without marking a conversion, which is how a player who had paid before the
    // event is noted.
    void SetIsPayerToTrue() { _eventModel.isPayer = true; }
    void SetIsPayerConvertedToTrue();
    void SetIsNoAdsToTrue() { _eventModel.isNoAds = true; }
    void SetIsNoAdsCovertedToTrue() override;
    void AddPlaytimeX2(float deltaTime) override;
    // There is no island check here, so tokens count for the event record wherever they are
    // earned.
    void AddTokensEarned(int tokens) override { _eventModel.tokensEarned += tokens; }
    // The closing amount is passed in, whereas the two prize figures below are looked up. Tick
    // sets none of the three, so the caller has to do it before the event record is serialized.
    void SetPremiumEnd(int amount) override { _eventModel.premiumEnd = amount; }
    void SetPrizeTokensEnd() override;
    void SetPrizeLevelEnd() override;

    bool CanSendEventData() const override;
    std::string GetEventId() const override { return _eventModel.eventId; }
    std::string GetEventSerializedData() const override;
    // The right side is built from the old record before the assignment, so the number carries
    // over. Zeroing eventSeenTimestamp is what lets SetEventStartData count the next event.
    void ResetEventVariables() override { _eventModel = {.eventNumberForPlayer = _eventModel.eventNumberForPlayer}; }
    void LoadEventPersistentData(const Ref<ProgressGoalsEventExtraDataPersistentModel>& record) override;
    Ref<ProgressGoalsEventExtraDataPersistentModel> GenerateEventPersistentData() const override;

private:
    bool IsCurrentIslandEventIsland() const;

    /// Empty unless an event is active.
    std::string GetCurrentEventId() const;
    Ref<ITokenEntityModel> FindTokenEntity(const std::string& id) const;
    void NotePlayerAtEventStart();
    void NoteRides();
    void NoteTokenRides();
    void NoteManagers();

    ProgressGoalsExtraDataModel _model;
    // An empty eventId means that no event is on record.
    ProgressGoalsEventsExtraDataModel _eventModel;

    Inject<IJsonSystem> _jsonSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Inject<ITokenGeneratorSlotSystem> _tokenSlotSystem;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<ServerTimeController> _serverTime;
    Inject<UserController> _userController;
    Inject<NoAdsSaleController> _noAdsSale;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<IVipCampaignService> _vipCampaign;
};

} // namespace game
