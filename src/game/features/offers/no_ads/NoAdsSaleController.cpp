/*
 * Counts finished videos and turns them into offers to remove the ads. OnVideoFinished raises the
 * counts, may open the timed offer and notes in the preferences whether a push is due. CheckShow
 * carries out the push later, when the caller finds the moment right. Init has to run first, as it
 * subscribes to the videos and reads the timed offer's settings; Finish undoes the subscription.
 * Prices are worked out on request, with the timed offer ahead of the regular sales.
 */
#include "game/features/offers/no_ads/NoAdsSaleController.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/video/VideoEvents.h"
#include "game/features/offers/UnaskedOffers.h"
#include "game/features/offers/no_ads/NoAdsSaleStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/IOneShotSaleDisplayService.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

/// As a statistic, all the videos; as a preference, those since the offer was last pushed.
constexpr const char* AdsSeen = "ADS_SEEN";
// Once set, it moves the wait from the first-show number to the between-shows number, and lets
// ShouldShowOffer say yes outside the timed offer.
constexpr const char* OfferShownKey = "NO_ADS_OFFER_SHOWN";
// Carries the decision from the end of a video to the next CheckShow.
constexpr const char* OfferDueKey = "NO_ADS_OFFER_DUE";
constexpr int DefaultVideosBeforeFirstShow = 5;
constexpr int DefaultVideosBetweenShows = 10;

} // namespace

DESCRIBE(NoAdsSaleController) {
    INJECT(_marketSystem, _staticModel, _dynamicModel, _videoService, _clientSaleService, _saleDisplayService,
           _uiSystem, _serverTime, _messageBus, _unaskedOffers);
}

void NoAdsSaleController::Init() {
    // Sets the flag and tests its old value in one go, so a repeated Init does not subscribe
    // twice.
    if (std::exchange(init, true)) {
        return;
    }
    _messageBus->Subscribe<VideoPlaybackFinishedEvent>({this, &NoAdsSaleController::OnVideoFinished});
    _timedConfig =
        TimedOfferConfig::Parse(_dynamicModel->GetVariableString("timed_no_ads_config"), NO_ADS_DEFAULT_IN_APP_ID);
}

void NoAdsSaleController::SyncAdsSeenStatistic(int videoCountTotal) {
    // Only ever raises the count; a lower total from the ad system is ignored.
    if (GetTotalVideosSeen() < videoCountTotal) {
        SetTotalVideosSeen(videoCountTotal);
    }
}

void NoAdsSaleController::Finish() {
    _messageBus->UnSubscribeAll(this);
    // Lets a later Init subscribe again. The end of the timed offer is left as it was.
    init = false;
}

bool NoAdsSaleController::SkipAds() const {
    return _dynamicModel->GetPremiumResearch(NoAdsResearchID) != nullptr;
}

int NoAdsSaleController::GetTotalVideosSeen() const {
    const double total = Round(_marketSystem->GetStatistic(AdsSeen));
    // A total that does not survive the conversion to int is answered with the needed number,
    // which still passes HasSeenEnoughAdsForNoAds. An ordinary 12 comes back as 12.
    return ToInt(total) == total ? ToInt(total) : GetNeededVideosSeenForNoAds();
}

void NoAdsSaleController::SetTotalVideosSeen(int total) {
    _marketSystem->SetStatistic(AdsSeen, total, /*ignoreEvent=*/true);
}

int NoAdsSaleController::GetNeededVideosSeenForNoAds() const {
    return TestABUtils::MinAdsToShowNoAds();
}

bool NoAdsSaleController::hasShownOffer() const {
    return Preferences::GetBool(OfferShownKey);
}

bool NoAdsSaleController::ShouldShowOffer() const {
    // The timed offer checks the videos and the ownership itself. Without it, the offer must also
    // have been pushed once.
    return TimedNoAdsOfferIsActive() || (HasSeenEnoughAdsForNoAds() && hasShownOffer() && !SkipAds());
}

std::string NoAdsSaleController::GetCurrentNoAdsInAppId() const {
    if (TimedNoAdsOfferIsActive()) {
        return _timedConfig.inAppId;
    }
    std::string bestId;
    float bestDiscount = 0;
    for (const Ref<NoAdsSaleStaticModel>& sale : _staticModel->noAdsSales.Values()) {
        // A sale without a statistic is open to everyone; the others open when the statistic
        // reaches their value.
        const bool qualifies =
            sale->statistic_id.empty() || _marketSystem->GetStatistic(sale->statistic_id) >= sale->statistic_value;
        // The highest discount wins, and on a tie the later sale does: 0.2, 0.3 and 0.3 give the
        // third. Because the comparison includes equality, a sale at zero discount can be chosen
        // too.
        if (qualifies && sale->discount >= bestDiscount) {
            bestId = sale->id;
            bestDiscount = sale->discount;
        }
    }
    // No sale qualifies, so the standard pack is sold.
    return bestId.empty() ? NO_ADS_DEFAULT_IN_APP_ID : bestId;
}

float NoAdsSaleController::GetDiscountForCurrentNoAdsSale() const {
    // The timed offer has a fixed discount, so its product needs no entry among the sales.
    return TimedNoAdsOfferIsActive() ? TimedDiscount : GetDiscountForNoAdsSale(GetCurrentNoAdsInAppId());
}

float NoAdsSaleController::GetDiscountForNoAdsSale(const std::string& saleId) const {
    const Ref<NoAdsSaleStaticModel> sale = _staticModel->noAdsSales.GetOr(saleId);
    return sale ? sale->discount : 0;
}

bool NoAdsSaleController::TimedNoAdsOfferIsActive() const {
    // The last second still counts, as a remaining time of zero is active and -1 is not.
    return TimedNoAdsHasBeenSetup() && GetTimedNoAdsOfferRemainingTime() >= 0 && HasSeenEnoughAdsForNoAds() &&
           !SkipAds();
}

int NoAdsSaleController::GetTimedNoAdsOfferRemainingTime() const {
    return timedNoAdsFinishTimestamp - _serverTime->Time();
}

void NoAdsSaleController::OnVideoFinished(const VideoPlaybackFinishedEvent& event) {
    // Takes the larger of the event's total and the own count plus one. With 7 counted, an event
    // saying 7 gives 8 and one saying 12 gives 12. Adding 1.0 makes the sum a double, so it cannot
    // overflow an int.
    SetTotalVideosSeen(std::max(event.videoCountTotal, ToInt(GetTotalVideosSeen() + 1.0)));
    // Counted ahead of the checks below, so premium videos and those before the threshold also
    // bring the next push nearer.
    Preferences::SetInt(AdsSeen, Preferences::GetInt(AdsSeen) + 1);

    if (!SkipAds() && HasSeenEnoughAdsForNoAds() && !_videoService->IsPremiumVideo(event.context)) {
        CheckTimedNoAdsOffer();
        Preferences::SetBool(OfferDueKey, HaveVideosMadeItDue());
    }
}

void NoAdsSaleController::CheckTimedNoAdsOffer() {
    // A finish time that is set is not replaced here, even after it has passed, which is what
    // makes the offer open once. Opened at 1000 with a duration of 3600, it ends at 4600.
    if (!TimedNoAdsHasBeenSetup() && _timedConfig.OpensOn(*_marketSystem->CurrentIslandModel())) {
        timedNoAdsFinishTimestamp = _serverTime->Time() + _timedConfig.duration;
    }
}

bool NoAdsSaleController::HaveVideosMadeItDue() const {
    // With the defaults, the first push is due at 5 videos and later ones at 10, counted from the
    // last push because ShowNoAdsOffer resets the count.
    const int64_t needed =
        hasShownOffer() ? _dynamicModel->GetVariableLong("ads_between_shows", DefaultVideosBetweenShows)
                        : _dynamicModel->GetVariableLong("no_ads_before_first_show", DefaultVideosBeforeFirstShow);
    return Preferences::GetInt(AdsSeen) >= needed;
}

void NoAdsSaleController::CheckShow() {
    // When the offer was just seen, the due flag stays set, so a later call tries again.
    if (Preferences::GetBool(OfferDueKey) && !SkipAds() && !_unaskedOffers->WasJustSeen("NO_ADS")) {
        ShowNoAdsOffer();
    }
}

void NoAdsSaleController::ShowNoAdsOffer() {
    // The count restarts and the due flag falls before a screen is chosen, whichever branch
    // follows. The shown flag has to be set before the main menu is refreshed below, since
    // ShouldShowOffer reads it.
    Preferences::SetInt(AdsSeen, 0);
    Preferences::SetBool(OfferShownKey, true);
    Preferences::SetBool(OfferDueKey, false);

    const std::string welcomePack = ClientSaleService::WelcomePackId;
    if (TestABUtils::WelcomePackOverNoAds()) {
        // The sale service checks the pack's state before it is asked whether the pack is active.
        _clientSaleService->CheckClientSaleState(welcomePack);
    }
    if (TestABUtils::WelcomePackOverNoAds() && _clientSaleService->IsClientSaleActive(welcomePack)) {
        _saleDisplayService->ShowSale(_clientSaleService->GetClientSaleById(welcomePack));
    } else if (!TestABUtils::NoAdsTemporalEnabled()) {
        _uiSystem->ShowNoAdsMenu();
        // Noted for the no-ads menu alone, under the same name that CheckShow looks up; the
        // welcome pack does not pass here.
        _unaskedOffers->OnShown("NO_ADS");
    }
    _uiSystem->UpdateMainMenuNoAdsOffer();
}

} // namespace game
