/*
 * Draws money and gem rewards from the current island's tuning record, and decides when a popup
 * may offer such rewards for a video. Init sets the first delay and has to run before the popup is
 * asked for; after that the elapsed time is compared with the delay, and a show sets it back to
 * zero. The elapsed time is a public field that no method here moves forward. Shows are limited
 * per session by a count taken from the popup, and per day by a count kept in the preferences.
 * Money is paid straight away, gems through a server call.
 */
#include "game/park/visitors/vip/VideoRewardChoiceService.h"

#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/ui/RewardChoicePopup.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/vip/VIPRewards.h"
#include "game/park/visitors/vip/VIPTemplates.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

using platform::Preferences;

// Both keys name values that outlive the session, so renaming one loses the day's count or its
// date.
constexpr const char* ShownTimesKey = "REWARD_CHOICE_SHOWN_TIMES";
constexpr const char* LastShownKey = "REWARD_CHOICE_LAST_SHOWN_TIMESTAMP_KEY";

/// How long after the player has stopped being busy the popup waits at least.
constexpr float BusyDelaySeconds = 2;

} // namespace

DESCRIBE(VideoRewardChoiceService) {
    INJECT(_uiSystem, _popupsSystem, _marketSystem, _gameplaySystem, _staticModel, _callFactory, _serverTime,
           _videoAdSystem, _tutorialSystem, _premiumResearchSystem, _noAdsSaleController, _noAdsItemsService, _rewards);
}

const MoneyVanStaticModel& VideoRewardChoiceService::Template() const {
    // Looked up anew on each call, so the limits, delays and amounts follow the current island and
    // its evolution.
    return VIPTemplates::Find(*_staticModel, *_marketSystem->CurrentIslandModel());
}

void VideoRewardChoiceService::Init() {
    const int now = _serverTime->GetServerTimestamp();
    // Both times are cut down to their day first, so a new day counts even if only minutes have
    // passed.
    if (TimeUtils::ConvertToDayTimestamp(Preferences::GetInt(LastShownKey)) < TimeUtils::ConvertToDayTimestamp(now)) {
        Preferences::SetInt(ShownTimesKey, 0);
        // Stamped although nothing was shown, so that a second start on the same day keeps the
        // count.
        Preferences::SetInt(LastShownKey, now);
    }
    IsRewardChoiceHidden = true;
    InitialRewardChoiceShowDelay = NextRewardChoiceShowDelay = Template().initialRewardChoiceShowDelay;
}

double VideoRewardChoiceService::GetMoneyRewardByRandomMultiplier() const {
    // The tier and the multiplier have to come from the same record, because the tier is an index
    // into its lists of amounts.
    return CalculateMoneyReward(
        CalculateRandomVIPMoneyMultiplierReward(Template(), SelectRandomRewardTier(Template())));
}

int VideoRewardChoiceService::SelectRandomRewardTier(const MoneyVanStaticModel& vipTemplate) const {
    return VIPTemplates::SelectRandomRewardTier(vipTemplate);
}

float VideoRewardChoiceService::CalculateRandomVIPMoneyMultiplierReward(const MoneyVanStaticModel& vipTemplate,
                                                                        int tier) const {
    // The research bonus lengthens the seconds of production and leaves the production itself
    // alone: 100 seconds with a bonus of 1.5 become 150.
    const double research =
        _premiumResearchSystem->GetCurrentLevelResearchMultiplier(eResearchType::VIP_REWARD_BONUS_MULT);
    return VIPTemplates::SelectRandomMoneyMultiplier(vipTemplate, tier) * static_cast<float>(research);
}

double VideoRewardChoiceService::CalculateMoneyReward(float multiplier) const {
    // With 10 a second, 150 seconds and a template multiplier of 2 the reward is 10 * 150 * 2 =
    // 3000.
    return IncreaseRewardByTemplateMultiplier(_marketSystem->CurrentIslandModel()->TotalProductionPerSecond() *
                                              multiplier);
}

double VideoRewardChoiceService::IncreaseRewardByTemplateMultiplier(double amount) const {
    return Template().rewardMultiplier * amount;
}

int VideoRewardChoiceService::GenerateRandomGemsAmount(int tier) const {
    // The multiplier is applied before the conversion to a whole number. The research bonus plays
    // no part in gems.
    return ToInt(Random::Range(Template().minGemsAmount[tier], Template().maxGemsAmount[tier]) *
                 Template().rewardMultiplier);
}

bool VideoRewardChoiceService::AreMinimumRequirementsAcquired() const {
    return _marketSystem->GetStatistic("BUILD_ROLLER_COASTER") != 0;
}

bool VideoRewardChoiceService::CanSpawnVIPRewardChoicePopup() {
    // Tested before the busy check, so the clock is not pushed back while no offer is allowed.
    if (!IsOfferAllowed()) {
        return false;
    }
    if (IsPlayerBusy()) {
        AddDelayToElapsedTime(BusyDelaySeconds);
        return false;
    }
    return ElapsedTimeSinceLastRewardChoicePopupShown >= NextRewardChoiceShowDelay;
}

bool VideoRewardChoiceService::IsOfferAllowed() const {
    // Both limits are strict: with a limit of 3 the popup may show at counts 0, 1 and 2. Either
    // one is enough to block it.
    const bool isWithinLimits = RewardChoiceCurrentSessionShownTimes < Template().timesPerSessionLimit &&
                                Preferences::GetInt(ShownTimesKey) < Template().timesPerDayLimit;
    const bool skipsAds = _noAdsSaleController->SkipAds() || _noAdsItemsService->IsAnyNoAdsItemActive();
    return isWithinLimits && !skipsAds && _videoAdSystem->IsVideoAvailable() &&
           _tutorialSystem->IsCompleted(ETutorial::FinishBasic);
}

bool VideoRewardChoiceService::IsPlayerBusy() const {
    const bool isWatching = _marketSystem->IsBuildAnimationOn() || _gameplaySystem->IsGachaAnimationActive();
    const bool isInMenu =
        _uiSystem->HasMenuVisible() || _uiSystem->HasPopupVisible() || !_uiSystem->IsMainMenuEnabled();
    return isWatching || isInMenu || _tutorialSystem->IsAnyTutorialRunning();
}

void VideoRewardChoiceService::AddDelayToElapsedTime(float seconds) {
    // Acts only near or past the due time. With a delay of 60 and 2 seconds to add, an elapsed 59
    // becomes 57, while 50 stays as it is. Repeated calls thus hold the clock below the due time,
    // yet do not drive it back without end.
    if (ElapsedTimeSinceLastRewardChoicePopupShown >= NextRewardChoiceShowDelay - seconds) {
        ElapsedTimeSinceLastRewardChoicePopupShown -= seconds;
    }
}

void VideoRewardChoiceService::ShowRewardChoice() {
    IsRewardChoiceHidden = false;
    ElapsedTimeSinceLastRewardChoicePopupShown = 0;
    // The popup holds the session's count; it is raised there and the field here is a copy of the
    // result.
    RewardChoiceCurrentSessionShownTimes = ++_popupsSystem->ShowRewardChoicePopup().timesShownOnCurrentSession;

    // The delay grows at the first show of a session and then stays: 60 with an addition of 120
    // makes 180 for the second show and those after it.
    if (RewardChoiceCurrentSessionShownTimes == 1) {
        NextRewardChoiceShowDelay += Template().additionalRewardChoiceShowDelay;
    }
    // Init measures the new day from this stamp, so it must be renewed along with the count.
    Preferences::SetInt(LastShownKey, _serverTime->GetServerTimestamp());
    Preferences::SetInt(ShownTimesKey, Preferences::GetInt(ShownTimesKey) + 1);
}

void VideoRewardChoiceService::HideRewardChoice() {
    // Set at once, without waiting for the routine that closes the menu.
    IsRewardChoiceHidden = true;
    StartRoutine(*this, _uiSystem->CloseMenu(_uiSystem->GetMenu("RewardChoiceVideoPopup")));
}

void VideoRewardChoiceService::ClaimMoneyReward(double money, const Ref<Node>& origin) {
    _rewards->PayMoney(money, origin);
}

void VideoRewardChoiceService::ClaimTokensReward(int gems, const Ref<Node>& origin) {
    const Ref<CallAddPremium> call = _callFactory->Create<CallAddPremium>();
    call->SetCurrency(CurrencyIds::Gems);
    call->SetAmount(gems);
    // The first callback reports the gems as received, the second handles a refusal. The amount
    // and the origin are captured by value, so they do not depend on this method's locals.
    call->Call({this, [this, gems, origin] { _rewards->ReportGems(gems, VIPRewards::Offer::RewardChoice, origin); }},
               {_rewards, &VIPRewards::ReportRefusedGems});
}

} // namespace game
