#pragma once

#include "game/base/services/ads/IAdProviderController.h"
#include "platform/kits/AdKit.h"

namespace game {

/// What the controllers of all formats share: an ad unit of the kit, its two flags, and the caller's callbacks.
class AppLovinAdProviderController : public virtual IAdProviderController {
public:
    EAdType AdTypeControlled() const override { return _type; }
    bool IsAdAvailable() const override { return _isAdAvailable; }
    bool IsShowingAd() const override { return _isShowingAd; }
    void Initialize() override;
    void Dispose() override;
    void LoadAd(const Action<bool>& onAdLoaded) override;

protected:
    AppLovinAdProviderController(EAdType type, std::string adUnitId);

    virtual void Subscribe(platform::AdEvents& events) = 0;
    virtual void Load() = 0;

    /// Subscribes a method that takes the game's record of the kit's notification.
    template <class Controller, class Record, class KitRecord>
    void On(Event<KitRecord>& event, void (Controller::*handler)(const Record&)) {
        auto* controller = static_cast<Controller*>(this);
        event.Add({this, [controller, handler](KitRecord record) { (controller->*handler)(Record::From(record)); }});
    }

    platform::AdFormat KitFormat() const;

    const EAdType _type;
    const std::string _adUnitId;
    bool _isAdAvailable = false;
    bool _isShowingAd = false;
    std::string _context;
    Action<bool> _onAdLoaded;
    Action<bool> _onAdShown;
};

} // namespace game
