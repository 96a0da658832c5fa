// Not built yet: the VIP campaign. Its record is handed back as it was loaded.

#include "game/features/offers/vip_campaign/IVipCampaignService.h"

namespace game {

namespace {

// The unnamed namespace keeps this class out of other files' reach. The installer below is the
// only place that names it, so callers depend on the interface alone.
class PendingVipCampaignService : public IVipCampaignService {
public:
    bool IsVipCampaignActive() const override { return false; }
    // A multiplier of 1 leaves whatever it scales unchanged, while 0 would wipe it out.
    float GetVideoPowerUpMultiplier() const override { return 1; }
    int FinishVideoPowerUpTimestamp() const override { return 0; }
    int GetVideoPowerUpTimeLeft() const override { return 0; }
    int GetNextVideoPowerUpTimeLeft() const override { return 0; }
    void ResetRewards() override {}
    void Initialize() override {}
    void Dispose() override {}
    Ref<VipCampaignPersistentModel> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<VipCampaignPersistentModel>& record) override { _record.Keep(record); }
    // Locked agrees with the two answers below: no reward to claim and a count of 0.
    bool IsVideoPrizeLocked() const override { return true; }
    bool CanClaimReward() const override { return false; }
    int UnclaimedRewardsAmount() const override { return 0; }

private:
    KeptRecord<VipCampaignPersistentModel> _record;
};

} // namespace

void VipCampaignModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IVipCampaignService>().To<PendingVipCampaignService>();
}

// The service reads neither field: FinishVideoPowerUpTimestamp answers 0 even when the record
// holds another time.
DESCRIBE(VipCampaignPersistentModel) {
    FIELDS(finishVideoPowerUpTimestamp, videosWatchedForVipCampaign);
}

} // namespace game
