/*
 * Shows the campaign's time, its daily rewards and the progress to the video prize, and handles
 * the two buttons. A tap on the video button either plays a video or, in the tutorial or with a
 * free booster, goes straight to OnVideoShown, where the reward is given, the widget redrawn and
 * the listener told. The claim button asks the server for the prizes, and the video count is reset
 * when the answer arrives. Refresh redraws everything, while each tick updates just the offer and
 * the video button.
 */
#include "game/features/offers/vip_campaign/ui/VIPCampaignWidget.h"

#include "engine/core/Time.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/events/DoubleTapGuard.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/VipCampaignUseCases.h"
#include "game/features/offers/vip_campaign/ui/CampaignDailyRewardsWidget.h"
#include "game/features/offers/vip_campaign/ui/CampaignVideoRewardWidget.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/tutorials/ETutorial.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/VideoPrizeCalls.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

std::string InHours(int seconds) {
    return ToShortReadableTime(seconds, 2, TIME_UNIT::SECOND, TIME_UNIT::HOUR);
}

/// Near the cap the next video adds less than its whole time, and more by the second: a sentence names the minutes.
std::string EffectOf(const IVipCampaignService& campaign) {
    const float multiplier = campaign.GetVideoPowerUpMultiplier();
    const int room = campaign.GetMaxVideoPowerUpDuration() - campaign.GetVideoPowerUpTimeLeft();
    // The smaller of a full video and the room left. With videos of 7200 seconds and a cap of
    // 86400, 85800 seconds left give 600, so the text promises ten minutes.
    const int seconds = std::min(campaign.GetVideoPowerUpDuration(), room);
    // Under a minute there is no whole minute to name: 86370 seconds left of 86400 leave 30, and
    // the text about the limit is used. A room of zero ends here too.
    if (seconds < TimeUtils::SECONDS_IN_MINUTE) {
        return Localization::GetFormatted("UI_CAMPAIGN_AT_ITS_LIMIT", multiplier);
    }
    return Localization::GetFormatted("UI_CAMPAIGN_DESCRIPTION", multiplier,
                                      ToShortReadableTime(seconds, 2, TIME_UNIT::MINUTE, TIME_UNIT::HOUR));
}

} // namespace

DESCRIBE(VIPCampaignWidget) {
    INJECT(_boostersSystem, _callFactory, _uiSystem, _gemsProgressUseCases, _mainMenuUIService, _rewardsUIService,
           _videoService, _vipCampaignService, _localGachaPrizeModelService, _marketSystem, _researchesBackup,
           _saveSystem, _tutorialSystem, _vipCampaignUseCases, _waitingService);
    FIELDS(_campaignEffectDescription, _campaignDurationSlider, _campaignDurationLabel, _campaignMaxDurationLabel,
           _videoButton, _rewardContent, _videoRewardsProgession, _timeLeftTab, _timeLeftLabel, _rewardClaimButton,
           _claimLabel, _moreTomorrowLabel, _watchVideosLabel);
    PARTS(_dailyRewards);
    METHODS(OnBackButtonClicked);
}

void VIPCampaignWidget::InitializeInternal() {
    _videoButton->Initialize();
}

void VIPCampaignWidget::SubscribeToEventsInternal() {
    Listen(_videoButton->OnClick(), {this, &VIPCampaignWidget::OnVideoButtonClick});
    Listen(_rewardClaimButton->onClick, {this, &VIPCampaignWidget::OnClaimButtonClick});
}

void VIPCampaignWidget::TickInternal(float deltaTime) {
    // Checked on each tick because the room under the cap grows as time runs down, so the offer
    // can return with no event to announce it.
    RefreshOffer();
    _videoButton->Tick(deltaTime);
}

void VIPCampaignWidget::RefreshOffer() {
    const bool isNextOnOffer = _vipCampaignService->WouldVideoHelp();
    // The text describes what the next video adds, so it comes and goes with the button.
    _campaignEffectDescription->GetNode().SetActive(isNextOnOffer);
    _videoButton->GetNode().SetActive(isNextOnOffer);
}

void VIPCampaignWidget::Refresh() {
    const IVipCampaignService& campaign = *_vipCampaignService;
    // The range is set before the value, so that the value is placed against the current maximum.
    _campaignDurationSlider->SetMaxValue(static_cast<float>(campaign.GetMaxVideoPowerUpDuration()));
    _campaignDurationSlider->SetValue(static_cast<float>(campaign.GetVideoPowerUpTimeLeft()));
    _campaignMaxDurationLabel->SetText(InHours(campaign.GetMaxVideoPowerUpDuration()));
    _campaignDurationLabel->SetText(InHours(campaign.GetVideoPowerUpTimeLeft()));
    _campaignEffectDescription->SetText(EffectOf(campaign));
    RefreshOffer();

    _dailyRewards->Refresh();
    _rewardContent->SetActive(_mainMenuUIService->ShouldShowGeneratorManagers());
    // The prize's parts are left as they are while their section is hidden, and are brought up to
    // date by the first Refresh that shows it.
    if (_rewardContent->IsActiveSelf()) {
        RefreshPrize();
    }
}

void VIPCampaignWidget::RefreshPrize() {
    const IVipCampaignService& campaign = *_vipCampaignService;
    const bool isLocked = campaign.IsVideoPrizeLocked();
    // Locked, ready and still collecting exclude one another, and the labels below each belong to
    // one of the three.
    const bool isReady = !isLocked && campaign.VideoPrizeToCollect();
    const int steps = MarketConfigurationStaticModel::Tuning().videoMaxSteps;
    // Walks the icons in the layout, not the steps. With six icons, four steps and two videos
    // watched, icons 0 and 1 are active, 2 and 3 inactive, and 4 and 5 hidden; while locked, all
    // four visible ones are active.
    for (int step = 0; step < _videoRewardsProgession.Count(); ++step) {
        _videoRewardsProgession[step]->GetNode().SetActive(step < steps);
        _videoRewardsProgession[step]->SetState(isLocked || step < campaign.VideosWatchedForVipCampaign());
    }

    _moreTomorrowLabel->GetNode().SetActive(isLocked);
    _timeLeftTab->SetActive(isLocked);
    _timeLeftLabel->SetText(ToCountdown(std::max(campaign.GetNextVideoPowerUpTimeLeft(), 0)));
    _rewardClaimButton->GetNode().SetActive(isReady);
    _claimLabel->GetNode().SetActive(isReady);
    _watchVideosLabel->GetNode().SetActive(!isLocked && !isReady);
    _watchVideosLabel->SetText(Localization::GetFormatted("UI_CAMPAIGN_WATCH_DESC", steps));
}

void VIPCampaignWidget::OnVideoButtonClick() {
    // Drops taps that follow a free activation too closely; without it a double tap would give the
    // reward twice.
    if (Time::RealSinceStart() < _videoButtonRestsUntil) {
        return;
    }
    // The running check comes first, so the controller is asked for its tutorial only while one is
    // running.
    const bool isBeingTaught = _tutorialSystem->IsAnyTutorialRunning() &&
                               _tutorialSystem->Controller()->CurrentTutorial() == ETutorial::VipCampaign;
    if (isBeingTaught || _boostersSystem->HasFreeBooster(BoosterType::X2)) {
        _videoButtonRestsUntil = Time::RealSinceStart() + DoubleTapGuard::SecondsToSee;
        // Takes the same path as a watched video, so the reward and the added time are the same.
        OnVideoShown(true);
    } else {
        // Saved before the video takes over, so that progress up to the tap is on the device if
        // the game does not come back.
        _saveSystem->LocalSave();
        _videoService->ShowVideo("VipCampaign", {this, &VIPCampaignWidget::OnVideoShown});
    }
}

void VIPCampaignWidget::OnVideoShown(bool wasWatched) {
    if (!wasWatched) {
        // A video broken off gives no reward and no time, and the listener is not told.
        _boostersSystem->DismissBooster(BoosterType::X2);
        return;
    }
    // Comes before Refresh, so that the slider, the rewards and the prize steps are drawn with the
    // new time and count.
    _vipCampaignUseCases->RewardWatchedVideo();
    Refresh();
    _boostersSystem->ClaimBoosterReward(BoosterType::X2);
    // Last, because the menu answers with a full refresh and has to find both the campaign and the
    // booster up to date.
    _listener->OnActivateVIPCampaign();
}

void VIPCampaignWidget::OnBackButtonClicked() {
    _uiSystem->HideTopMostMenu();
}

void VIPCampaignWidget::OnClaimButtonClick() {
    // Taken before the request, so it holds the state from before any prize is added.
    _researchesBackup->TakeSnapshot();
    const Ref<CallClaimVideoGacha> call = _callFactory->Create<CallClaimVideoGacha>();
    call->SetArena(_marketSystem->CurrentIslandModel()->currentArena);
    // On failure just a popup is shown: the video count stays, so the prize can be claimed again.
    _waitingService->Call(call,
                          {this, [this](CallBase& answered) { OnPrizeClaimed(answered.As<CallClaimVideoGacha>()); }},
                          {this, [this] { _uiSystem->Popups->ShowErrorPopup(); }});
}

void VIPCampaignWidget::OnPrizeClaimed(const CallClaimVideoGacha& call) {
    const List<std::string> context{IVipCampaignService::Context};
    // Waits for the server's answer, and comes before Refresh below, so that the steps start over
    // and the claim button goes away.
    _vipCampaignService->ResetVideosWatchedForVipCampaign();
    _localGachaPrizeModelService->AddLocalPrizes(call.prizes, context);
    _gemsProgressUseCases->CheckGemsEarnInGacha(call.prizes, context);
    // The action passed along leads back to this menu through the UI system.
    _rewardsUIService->ShowRewards(call.prizes, {_uiSystem, &GalvoraUISystem::ShowMultiplierMenu},
                                   eRewardsMenuType::GACHA_BALL);
    Refresh();
}

} // namespace game
