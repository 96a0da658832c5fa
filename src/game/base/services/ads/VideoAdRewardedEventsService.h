/*
 * Declares two views of a rewarded video: the service, which the game reacts through, and the
 * emitter, which is told afterwards. Unlike the other formats they share no base, as their steps
 * differ in name and in arguments.
 */
#pragma once

#include "game/base/services/ads/AdInfo.h"

namespace game {

/// What the game does at each step of a rewarded video.
class IVideoAdRewardedEventsService : public virtual Object {
public:
    virtual void OnVideoLoadSuccess(const AdInfo& ad) = 0;
    virtual void OnVideoLoadFailed(const AdErrorInfo& error) = 0;
    virtual void OnVideoDisplayFailed(const AdErrorInfo& error) = 0;
    virtual void OnVideoDisplayed(const AdInfo& ad) = 0;
    virtual void OnVideoClicked(const AdInfo& ad) = 0;
    virtual void OnVideoRewardReceived(const AdInfo& ad) = 0;
    // The caller has to say whether the reward was earned, as it decides between counting the
    // video and reporting it as cancelled.
    virtual void OnVideoHidden(const AdInfo& ad, const std::string& context, bool videoWasRewarded) = 0;
    virtual void OnVideoAdRevenuePaid(const AdInfo& ad) = 0;
};

/// Hears of rewarded videos after the game has.
class IVideoAdRewardedEventsEmitter : public virtual Object {
public:
    virtual void OnVideoReceived(const AdInfo& ad) = 0;
    virtual void OnVideoNotReceived(const AdErrorInfo& error) = 0;
    // Matches OnVideoHidden of the service, but is not given the context.
    virtual void OnVideoFinished(const AdInfo& ad, bool isRewarded) = 0;
    virtual void OnVideoClicked(const AdInfo& ad) = 0;
    virtual void OnVideoDisplayed(const AdInfo& ad) = 0;
    virtual void OnVideoDisplayFailed(const AdErrorInfo& error) = 0;
    virtual void OnVideoRewardReceived(const AdInfo& ad) = 0;
    virtual void OnVideoRevenuePaid(const AdInfo& ad) = 0;
};

/// Binds the service.
struct VideoAdRewardedEventsServiceInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
