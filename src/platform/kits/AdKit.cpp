/*
 * Imitates an ad mediation: calls are written to the `KitLog`, and outcomes are raised through the
 * events of the ad's format. A covering ad goes through `Load`, which marks its unit as loaded in
 * a posted task, and then `Show`, which uses that mark up. The public switches decide whether
 * loading and showing succeed. There is a single banner, whatever unit id is passed, and its place
 * and colour are remembered until it is shown.
 */
#include "platform/kits/AdKit.h"

#include "engine/core/Engine.h"
#include "engine/core/Text.h"
#include "engine/ui/Graphic.h"
#include "platform/kits/KitLog.h"
#include "platform/kits/KitScreens.h"

namespace platform {

using namespace engine;

void AdEvents::RemoveAllOf(const Object* listener) {
    // An event added to `AdEvents` must be added here too, or its listeners stay attached.
    for (EventBase* event :
         std::initializer_list<EventBase*>{&loaded, &loadFailed, &displayed, &displayFailed, &revenuePaid, &clicked,
                                           &rewardReceived, &hidden, &expanded, &collapsed}) {
        event->RemoveAllOf(listener);
    }
}

AdKit& AdKit::Default() {
    return PerRun<AdKit>();
}

void AdKit::SetUserId(const std::string& userId) {
    KitLog::Write("ads.SetUserId", {userId});
}

void AdKit::Initialize(const List<std::string>& unitIds) {
    KitLog::Write("ads.Initialize", {Join(unitIds, ",")});
    Engine::Current().Post([this] { initialized.Invoke(); });
}

void AdKit::Load(AdFormat format, const std::string& unitId) {
    KitLog::Write("ads.Load", {unitId});
    Engine::Current().Post([this, format, unitId] {
        // `hasFill` is read when the task runs, not when `Load` is called. Until then the unit
        // does not count as loaded, and a failed load clears an earlier mark.
        _isLoaded.Set(unitId, hasFill);
        if (hasFill) {
            EventsOf(format).loaded.Invoke(DetailsOf(format, unitId));
        } else {
            EventsOf(format).loadFailed.Invoke({.code = NoFillCode, .message = "No fill", .networkCode = NoFillCode});
        }
    });
}

void AdKit::Show(AdFormat format, const std::string& unitId) {
    KitLog::Write("ads.Show", {unitId});
    // One load serves one `Show`. The mark is taken at once, so a second call fails without a new
    // load, even when `canDisplay` kept the first from appearing.
    const bool wasLoaded = std::exchange(_isLoaded.GetOrAdd(unitId), false);
    RunInKit(isStuck, [this, format, unitId, wasLoaded] {
        if (wasLoaded && canDisplay) {
            Display(format, DetailsOf(format, unitId));
        } else {
            EventsOf(format).displayFailed.Invoke({.code = -1, .message = "The ad is not ready", .networkCode = -1});
        }
    });
}

void AdKit::Display(AdFormat format, const AdDetails& ad) {
    AdEvents& events = EventsOf(format);
    const bool isRewarded = format == AdFormat::Rewarded;
    // The callbacks outlive this call, so they copy the ad; the events they refer to belong to the
    // kit itself.
    const auto onWatched = [&events, ad, isRewarded] {
        if (isRewarded) {
            events.rewardReceived.Invoke(ad);
        }
    };
    const auto onClosed = [&events, ad] { events.hidden.Invoke(ad); };
    PlaceholderAd::Show(isRewarded ? RewardedSeconds : InterstitialSeconds, isRewarded, Unowned(onWatched),
                        Unowned(onClosed));
    events.displayed.Invoke(ad);
    events.revenuePaid.Invoke(ad);
}

void AdKit::CreateBanner(const std::string& unitId, BannerPlace place) {
    // Only stores the place, which `ShowBanner` reads; a banner already on screen does not move.
    MoveBanner(unitId, place);
    Load(AdFormat::Banner, unitId);
}

void AdKit::SetBannerParameter(const std::string& unitId, const std::string& key, const std::string& value) {
    KitLog::Write("ads.SetBannerParameter", {unitId, key, value});
}

void AdKit::ShowBanner(const std::string& unitId) {
    // Takes down the banner on screen first, so that `_banner` does not lose track of a screen
    // still open.
    HideBanner(unitId);
    KitLog::Write("ads.ShowBanner", {unitId});
    _banner = OpenKitScreen("PlaceholderBanner");
    const Ref<Node> strip = _banner->Find(_bannerPlace == BannerPlace::TopCenter ? "Top" : "Bottom");
    strip->GetComponent<Graphic>()->SetColor(_bannerBackground);
    strip->SetActive(true);
    // Each showing pays once, whether or not the unit has loaded.
    Engine::Current().Post(
        [this, unitId] { EventsOf(AdFormat::Banner).revenuePaid.Invoke(DetailsOf(AdFormat::Banner, unitId)); });
}

void AdKit::HideBanner(const std::string& unitId) {
    if (_banner) {
        KitLog::Write("ads.HideBanner", {unitId});
        Destroy(*std::exchange(_banner, nullptr));
    }
}

AdDetails AdKit::DetailsOf(AdFormat format, const std::string& unitId) const {
    return {.unitId = unitId,
            .format = ToUpper(EnumName(format)),
            .networkName = "placeholder",
            .revenue = revenuePerAd,
            .revenuePrecision = "exact"};
}

} // namespace platform
