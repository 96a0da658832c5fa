#pragma once

#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterModel.h"

namespace game {

class GalvoraGameStaticModelProvider;
class InventoryService;
class IVipCampaignService;
class MarketGameStaticModel;
class MarketSystem;
class PremiumResearchSystem;
class RotatingEventsService;
class SaveSystem;
class ServerTimeController;

/// The items that multiply the income for a while. The islands share one set of timers, and the event's has its own.
class DraftBoosterSystem : public virtual Object {
public:
    static void Describe(Type<DraftBoosterSystem>& type);

    /// Runs after each load, and keeps the timers that were loaded.
    void Initialize();
    void Tick(float deltaTime) { CountDown(deltaTime); }
    void SimulateOffline();
    void Dispose();

    std::string GetCurrentPark() const;
    Ref<DraftBoosterController> GetBoosterControllerById(const std::string& id) const { return _controllers.GetOr(id); }

    /// The sum of the multipliers that run in the current park, or 1.
    float GetTotalBoosterMultiplier() const;
    /// The same for an earlier time, in the server's seconds.
    float GetBoosterMultiplierAt(int time) const;
    /// The one that ends first comes first.
    List<Ref<DraftBoosterGroupModel>> GetActiveBoosterGroupModels() const;
    /// The event takes its boosters with it.
    double SecondsLeftOf(const DraftBoosterGroupModel& group) const;
    /// How long a booster would run if it were used now.
    double SecondsOf(const GalvoraItemStaticModel& item) const;
    /// Another of its kind would then add nothing.
    bool IsRunningUntilEventEnds(const DraftBoosterController& booster) const;
    /// With the gates, the campaign's power-up and the seasons' researches, as the player is shown it.
    float GetTotalIncomeMultiplier() const;

    /// The seconds until a booster or the campaign's power-up ends; 0 when neither runs.
    int GetMinimalBoosterRemainingTime() const;
    std::string GetMinimalBoosterRemainingTimeFormatted() const;

    /// Has the server use up one item, and then starts or extends its timer.
    void ConsumeBoosterItem(const std::string& boosterId, const Action<>& onConsumeSuccess = {});
    void ResetEventGroupModels();
    void ResetRecentlyAdquiredState();

    Ref<DraftBoosterGroupModel> FindGroup(const std::string& park, float multiplier) const;
    /// Starts or extends a timer of the current park.
    void Lengthen(float multiplier, int seconds);
    /// A timer that does not exist yet is made, standing still.
    DraftBoosterGroupModel& GroupOf(const std::string& park, float multiplier);
    const List<Ref<DraftBoosterGroupModel>>& DraftBoosterGroupModels() const { return _groups; }
    void AddBoosterGroupModel(const Ref<DraftBoosterGroupModel>& group);
    void DeserializeGroupModel(const DraftBoosterGroupModel& group);

private:
    template <class Condition>
    float SumMultipliers(Condition runs) const;
    void CountDown(double seconds);

    Inject<Container> _container;
    Inject<DraftBoosterModelFactory> _modelFactory;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<InventoryService> _inventoryService;
    Inject<IVipCampaignService> _vipCampaignService;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<SaveSystem> _saveSystem;
    Inject<ServerTimeController> _serverTime;

    Map<std::string, Ref<DraftBoosterController>> _controllers;
    List<Ref<DraftBoosterGroupModel>> _groups;
    float GOLDEN_GATES_MULTIPLIER = 1;
};

} // namespace game
