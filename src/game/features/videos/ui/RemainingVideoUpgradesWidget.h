#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
}
namespace game {

class AdsUpgradeLevelsService;
class IAnalyticsProvider;
class IVideoService;
class MarketAnalytics;
class MarketButton;
class SaveSystem;

/// Stands beside an upgrade and offers it for a video, or shows how long it is until the next.
class RemainingVideoUpgradesWidget : public BaseWidget {
public:
    enum class State { VIDEO_AVAILABLE, COOLDOWN, NO_REMAINING_ADS, NO_VIDEO_AVAILABLE, HIDDEN };

    static constexpr const char* ANALYTICS_CONTEXT = "NO_CASH";

    static void Describe(Type<RemainingVideoUpgradesWidget>& type);

    /// The thing to be upgraded, and the kind of video.
    void SetData(const std::string& upgradeId, const std::string& videoId);
    void Refresh();

    // These take effect at the next refresh.
    bool MustShow() const { return _mustShow; }
    void SetMustShow(bool mustShow) { _mustShow = mustShow; }
    bool IsBlocked() const { return _isBlocked; }
    void SetIsBlocked(bool isBlocked) { _isBlocked = isBlocked; }

    void SetAsVideoAvailable() { RefreshVisualsByState(State::VIDEO_AVAILABLE); }
    void SetAsCooldown() { RefreshVisualsByState(State::COOLDOWN); }
    void SetAsNoVideoAvailable() { Hide(); }
    void SetAsNoRemainingAds() { Hide(); }
    void SetAsHidden() { Hide(); }
    void Hide() { RefreshVisualsByState(State::HIDDEN); }

    Event<> OnVideoFinishedEvent; ///< After a video that was watched to its end.

protected:
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

private:
    State FindState() const;
    void RefreshVisualsByState(State state);
    void DoCooldownState();
    void OnWatchVideoButtonClicked();
    void OnVideoFinished(bool success);

    Inject<SaveSystem> _saveSystem;
    Inject<IVideoService> _videoService;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<AdsUpgradeLevelsService> _adsUpgradeLevelsService;
    Ref<MarketButton> _videoButton;
    Ref<Node> _cooldownGroup;
    Ref<Image> _cooldownFill;

    std::string _upgradeId;
    std::string _videoId;
    State _state = State::HIDDEN;
    bool _mustShow = false;
    bool _isBlocked = false;
};

} // namespace game
