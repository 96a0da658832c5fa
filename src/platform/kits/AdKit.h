#pragma once

#include "engine/core/Callback.h"
#include "engine/core/Enum.h"
#include "engine/core/Map.h"
#include "engine/core/Math.h"

namespace engine {
class Node;
}

namespace platform {

enum class AdFormat { Rewarded, Interstitial, Banner };
ENUM_NAMES(AdFormat, Rewarded, Interstitial, Banner);

enum class BannerPlace { TopCenter, BottomCenter };

/// What the mediation knows of one ad.
struct AdDetails {
    std::string unitId;
    std::string format;
    std::string networkName;
    std::string networkPlacement;
    std::string placement;
    std::string creativeId;
    double revenue = 0; ///< In US dollars.
    std::string revenuePrecision;
    int64_t latencyMilliseconds = 0;
    std::string demandPlatform;
};

/// Why an ad did not load or appear.
struct AdFailure {
    int code = 0;
    std::string message;
    int networkCode = 0;
    std::string networkMessage;
    std::string loadFailureInfo;
    int64_t latencyMilliseconds = 0;
};

/// What befalls the ads of one format.
struct AdEvents {
    using Ad = const std::optional<AdDetails>&;

    void RemoveAllOf(const engine::Object* listener);

    engine::Event<Ad> loaded;
    engine::Event<const AdFailure&> loadFailed;
    engine::Event<Ad> displayed;
    engine::Event<const AdFailure&> displayFailed;
    engine::Event<Ad> revenuePaid;
    engine::Event<Ad> clicked;
    engine::Event<Ad> rewardReceived; ///< Before `hidden`.
    engine::Event<Ad> hidden;
    engine::Event<Ad> expanded;
    engine::Event<Ad> collapsed;
};

/// The ad mediation's kit. The desktop form shows placeholders, which earn nothing. Every event comes in a later frame.
class AdKit {
public:
    static constexpr float RewardedSeconds = 15;
    static constexpr float InterstitialSeconds = 5;
    static constexpr int NoFillCode = 204;

    static AdKit& Default();

    void SetUserId(const std::string& userId);
    void Initialize(const engine::List<std::string>& unitIds);
    engine::Event<> initialized;

    AdEvents& EventsOf(AdFormat format) { return _events[static_cast<size_t>(format)]; }

    // Ads that cover the screen.
    void Load(AdFormat format, const std::string& unitId);
    void Show(AdFormat format, const std::string& unitId);

    // The banner, which loads as it is created.
    void CreateBanner(const std::string& unitId, BannerPlace place);
    void SetBannerParameter(const std::string& unitId, const std::string& key, const std::string& value);
    void MoveBanner(const std::string& unitId, BannerPlace place) { _bannerPlace = place; }
    void SetBannerBackground(const std::string& unitId, engine::Color color) { _bannerBackground = color; }
    void ShowBanner(const std::string& unitId);
    void HideBanner(const std::string& unitId);

    bool hasFill = true; ///< Without it every load fails.
    bool canDisplay = true;
    bool isStuck = false; ///< It neither shows an ad nor says why, until this ends.
    double revenuePerAd = 0;

private:
    AdDetails DetailsOf(AdFormat format, const std::string& unitId) const;
    void Display(AdFormat format, const AdDetails& ad);

    std::array<AdEvents, 3> _events;
    engine::Map<std::string, bool> _isLoaded; ///< By unit id.
    engine::Weak<engine::Node> _banner;
    BannerPlace _bannerPlace = BannerPlace::BottomCenter;
    engine::Color _bannerBackground;
};

} // namespace platform
