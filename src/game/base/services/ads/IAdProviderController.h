#pragma once

#include "game/base/services/video/IVideoAdProvider.h"

namespace game {

/// Loads and shows the ads of one format.
class IAdProviderController : public virtual Object {
public:
    virtual EAdType AdTypeControlled() const = 0;
    virtual bool IsAdAvailable() const = 0;
    virtual bool IsShowingAd() const = 0;
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void LoadAd(const Action<bool>& onAdLoaded) = 0;
    virtual void ShowAd(const std::string& context, const Action<bool>& onAdShown) = 0;
};

/// The controller of the banner, which has a place and stays until it is hidden.
class IBannerProviderController : public virtual IAdProviderController {
public:
    virtual void ShowBanner(const std::string& context, EBannerPosition position,
                            const Action<bool>& onBannerShown) = 0;
    virtual void HideBanner() = 0;
};

/// Makes the controllers of one mediation.
class IAdProviderControllerFactory : public virtual Object {
public:
    /// `routineRunner` runs the waits between failed loads, and watches for an ad that never appears.
    virtual Ref<IAdProviderController> CreateProviderController(EAdType type, Component& routineRunner) = 0;
};

} // namespace game
