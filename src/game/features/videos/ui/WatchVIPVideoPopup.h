#pragma once

#include "game/features/videos/ui/WatchVideoPopup.h"

namespace engine {
class HorizontalOrVerticalLayoutGroup;
}
namespace game {

class InvestorVehicle;
class IVideoService;
class VIPSystem;

/// The money or gems of the investors in a vehicle. Under a switch, part of the money can be had without a video.
class WatchVIPVideoPopup : public WatchVideoPopup {
public:
    static void Describe(Type<WatchVIPVideoPopup>& type);

    /// `vehicle` may be empty, for the helicopter that is in the park.
    static WatchVIPVideoPopup& Open(GalvoraUISystem& ui, const Ref<InvestorVehicle>& vehicle);

    void SetVideoRewardAsMoney(double amount) override;
    void SetVideoRewardAsTokens(int amount) override;
    void Refresh() override;
    void OnAndroidBackButtonClicked() override;

protected:
    std::string PopupAnalyticSource() const override { return "Investor"; }
    void PreShow() override;
    void PostHide() override;
    void OnWatchVideoButtonClickedEvent() override;
    void SetGemsAreaActive(bool isActive) override;
    void ClaimVideoReward() override;
    void FailVideoReward() override;
    void OnClosePopupActions() override;

private:
    void RefreshNoVideoOffer();
    void OnNoVideoButtonClicked();
    void ClaimReward(bool fromVideo);

    Inject<VIPSystem> _vipSystem;
    Inject<IVideoService> _videoService;
    Weak<InvestorVehicle> _vehicle;
    bool _isWatching = false;
    Ref<Node> _noVideoButton;
    Ref<Node> _profitsTestControl;

    // The layout under the switch.
    Ref<HorizontalOrVerticalLayoutGroup> _profitsTestVipExperience;
    Ref<Node> _moneyProfits;
    Ref<CurrencyBarView> _moneyWithoutVideo;
    Ref<CurrencyBarView> _moneyWithVideo;
    Ref<CurrencyBarView> _gemsProfits;
    Ref<Node> _multiplyMoneyIcon;
    Ref<Label> _multiplyMoneyLabel;
    Ref<Node> _piggyBankAreaTest;
    Ref<Label> _piggyBankLabelTest;
    Ref<Node> _piggyBankAmountSubAreaTest;
    Ref<Node> _piggyBankFullSubAreaTest;
};

} // namespace game
