#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
class Slider;
}

namespace game {

class BoostersSystem;
class CallClaimVideoGacha;
class CallFactory;
class CampaignDailyRewardsWidget;
class CampaignVideoRewardWidget;
class GalvoraUISystem;
class GemsProgressUseCases;
class IMainMenuUIService;
class IRewardsUIService;
class IVideoService;
class IVipCampaignService;
class LocalGachaPrizeModelService;
class MarketButton;
class MarketSystem;
class PremiumMarketTestABButton;
class PremiumResearchesBackup;
class SaveSystem;
class TutorialSystem;
class VipCampaignUseCases;
class WaitingService;

/// Hears that a video has lengthened the campaign.
class IVIPCampaignEventsListener : public virtual Object {
public:
    virtual void OnActivateVIPCampaign() = 0;
};

/// What a menu asks of the campaign's block, beside what it asks of any widget.
class IVIPCampaignWidget : public virtual Object {
public:
    virtual void Refresh() = 0;
    virtual void OnClaimButtonClick() = 0;
};

/// The campaign's time against its cap, the video that adds to it, the day's rewards, and the steps towards the prize.
class VIPCampaignWidget : public BaseWidget, public IVIPCampaignWidget {
public:
    static void Describe(Type<VIPCampaignWidget>& type);

    void SetListener(IVIPCampaignEventsListener& listener) { _listener = listener; }
    void Refresh() override;
    void OnVideoButtonClick();
    void OnClaimButtonClick() override;
    /// For a layout with a back button of its own.
    void OnBackButtonClicked();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshOffer();
    void RefreshPrize();
    void OnVideoShown(bool wasWatched);
    void OnPrizeClaimed(const CallClaimVideoGacha& call);

    Inject<BoostersSystem> _boostersSystem;
    Inject<CallFactory> _callFactory;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GemsProgressUseCases> _gemsProgressUseCases;
    Inject<IMainMenuUIService> _mainMenuUIService;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<IVideoService> _videoService;
    Inject<IVipCampaignService> _vipCampaignService;
    Inject<LocalGachaPrizeModelService> _localGachaPrizeModelService;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchesBackup> _researchesBackup;
    Inject<SaveSystem> _saveSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<VipCampaignUseCases> _vipCampaignUseCases;
    Inject<WaitingService> _waitingService;

    Ref<Label> _campaignEffectDescription;
    Ref<Slider> _campaignDurationSlider;
    Ref<Label> _campaignDurationLabel;
    Ref<Label> _campaignMaxDurationLabel;
    Ref<PremiumMarketTestABButton> _videoButton;
    double _videoButtonRestsUntil = 0; ///< After a free campaign, for it shows a video from then on.
    Ref<CampaignDailyRewardsWidget> _dailyRewards;
    Ref<Node> _rewardContent;
    List<Ref<CampaignVideoRewardWidget>> _videoRewardsProgession;
    Ref<Node> _timeLeftTab;
    Ref<Label> _timeLeftLabel;
    Ref<MarketButton> _rewardClaimButton;
    Ref<Label> _claimLabel;
    Ref<Label> _moreTomorrowLabel;
    Ref<Label> _watchVideosLabel;
    Weak<IVIPCampaignEventsListener> _listener;
};

} // namespace game
