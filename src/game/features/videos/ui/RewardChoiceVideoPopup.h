#pragma once

#include "game/features/videos/ui/WatchVideoPopup.h"

namespace game {

class VideoRewardChoiceService;

/// The video for the reward that was chosen.
class RewardChoiceVideoPopup : public WatchVideoPopup {
public:
    static void Describe(Type<RewardChoiceVideoPopup>& type);

protected:
    std::string PopupAnalyticSource() const override { return "Choice"; }
    void ClaimVideoReward() override;
    void OnClosePopupActions() override;

private:
    Inject<VideoRewardChoiceService> _rewardChoiceService;
};

} // namespace game
