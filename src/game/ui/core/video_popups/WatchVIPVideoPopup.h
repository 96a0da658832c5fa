#pragma once

#include "game/ui/core/video_popups/WatchVideoPopup.h"

namespace game::modules {
class IVideoService;
}
namespace game::park {
class VIPSystem;
}

namespace game::ui {

/// The money or gems of the investors in the helicopter. Under a switch, part of the money can be had without a video.
class WatchVIPVideoPopup : public WatchVideoPopup {
public:
    static void Describe(Type<WatchVIPVideoPopup>& type);

    void SetVideoRewardAsMoney(double amount) override;
    void Refresh() override;
    void OnAndroidBackButtonClicked() override;

protected:
    std::string PopupAnalyticSource() const override { return "Investor"; }
    void PreShow() override;
    void SetGemsAreaActive(bool isActive) override;
    void ClaimVideoReward() override;
    void OnClosePopupActions() override;

private:
    void RefreshNoVideoOffer();
    void OnNoVideoButtonClicked();

    Inject<VIPSystem> _vipSystem;
    Inject<IVideoService> _videoService;
    Ref<Node> _noVideoButton;
    Ref<Label> _moneyWithoutVideo;
    Ref<Node> _multiplyMoneyIcon;
    Ref<Label> _multiplyMoneyLabel;
};

} // namespace game::ui
