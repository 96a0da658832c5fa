#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;
class GalvoraSpinsAdapter;
class GalvoraUISystem;
class IRewardsUIService;
class MarketGameStaticModel;
class QuestsExtraRewardsStaticModel;
class SaveSystem;
class ServerTimeController;
class WaitingService;

/// The track of extra rewards in the save.
class QuestsExtraRewardsDataPersistentModel : public virtual Object {
public:
    static void Describe(Type<QuestsExtraRewardsDataPersistentModel>& type);

    int duration = 0; ///< When it ends, by the server's clock.
    int progress = 0;
    Array<bool> gachasClaimed;
};

/// One run of the track. Without a static record it has no milestones.
struct QuestsExtraRewardsModel {
    QuestsExtraRewardsModel() = default;
    QuestsExtraRewardsModel(const QuestsExtraRewardsStaticModel& staticModel, int now);
    QuestsExtraRewardsModel(const QuestsExtraRewardsStaticModel& staticModel,
                            const QuestsExtraRewardsDataPersistentModel& saved);

    void AddProgress() { ++Progress; }
    void SetGachaAsClaimed(int index) { GachasClaimed[index] = true; }

    List<int> Milestones;
    List<std::string> Gachas;
    List<bool> GachasClaimed;
    int Progress = 0;
    int Duration = 0; ///< When it ends, by the server's clock.
};

/// The track of extra rewards: each claimed quest is a step, and each milestone a spin. It starts again when its time
/// is up or its last reward has been claimed.
class QuestsExtraRewardsSubcontroller : public virtual Object {
public:
    static constexpr int NoMilestone = -1;

    static void Describe(Type<QuestsExtraRewardsSubcontroller>& type);

    void Initialize();
    void Tick(float deltaTime);
    void ResetData();
    void AddProgress() { model.AddProgress(); }

    int RemainingTime() const;
    int Progress() const { return model.Progress; }
    const List<int>& Milestones() const { return model.Milestones; }
    const List<std::string>& Gachas() const { return model.Gachas; }
    const List<bool>& GachaClaimed() const { return model.GachasClaimed; }
    float NormalizedProgress() const;

    /// Passes 1 while a milestone that has been reached waits to be claimed.
    float NextMilestoneNormalizedProgress() const;
    int GetNextMilestoneToClaimIndex() const { return model.GachasClaimed.IndexOf(false); }
    bool AreAllGachasClaimed() const { return GetNextMilestoneToClaimIndex() == NoMilestone; }

    bool CanClaimReward(int index) const;
    int GetFirstIndexClaimable() const;
    bool CanClaimAnyReward() const { return GetFirstIndexClaimable() != NoMilestone; }
    void ClaimReward(int index);

    Ref<QuestsExtraRewardsDataPersistentModel> GeneratePersistentData() const;
    void LoadPersistentData(const Ref<QuestsExtraRewardsDataPersistentModel>& record);

private:
    void OnSpinLaunched(int index, const List<Ref<GachaPrizesModel>>& prizes);
    void OnSpinFailed();

    QuestsExtraRewardsModel model;
    bool _hasModel = false;
    bool _isClaiming = false;

    Inject<WaitingService> _waitingService;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<ServerTimeController> _serverTime;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
