#pragma once

#include "game/features/videos/ui/WatchVideoPopup.h"

namespace game {

class VideoRewardChoiceService;

/// Lets the player choose whether a video is to pay money or gems. The amounts are drawn anew at every show.
class RewardChoicePopup : public PopupMenu {
public:
    static void Describe(Type<RewardChoicePopup>& type);

    void Refresh() override;

    int timesShownOnCurrentSession = 0; ///< Counted by the service that offers it.

protected:
    void PreShow() override;

private:
    void OnMoneyButtonClicked();
    void OnTokensButtonClicked();
    WatchVideoPopup& GoOnToTheVideo();

    Inject<VideoRewardChoiceService> _rewardChoiceService;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Ref<Label> _moneyAmountLabel;
    Ref<Label> _tokensAmountLabel;
    Ref<Node> _noAdsWidget;
    double _moneyAmount = 0;
    int _tokensAmount = 0;
};

} // namespace game
