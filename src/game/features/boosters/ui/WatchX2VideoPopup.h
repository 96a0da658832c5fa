/*
 * Declares the popup that trades a video for more X2 time, overriding the showing, the click and
 * both outcomes of the shared booster video popup.
 */
#pragma once

#include "game/features/boosters/ui/BoosterVideoPopup.h"

namespace game {

class IVideoService;
class IVipCampaignUIService;
class SaveSystem;

/// More time of doubled income, for a video.
class WatchX2VideoPopup : public BoosterVideoPopup {
public:
    static void Describe(Type<WatchX2VideoPopup>& type);

protected:
    void PreShow() override;
    // Deliberately empty: without the base call, this popup leaves the piggy bank elements
    // untouched.
    void RefreshPiggyBank(const PiggyBankUIElements& elements) override {}
    void OnWatchVideoButtonClickedEvent() override;
    void ClaimVideoReward() override;
    // A failed video grants nothing and only runs the closing actions.
    void FailVideoReward() override { OnClosePopupActions(); }

private:
    Inject<SaveSystem> _saveSystem;
    Inject<IVideoService> _videoService;
    Inject<IVipCampaignUIService> _vipCampaignUIService;
    Ref<Label> _amountTimeLabel;
};

} // namespace game
