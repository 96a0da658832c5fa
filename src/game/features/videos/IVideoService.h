#pragma once

#include "game/Game.h"

namespace game {

/// What the save keeps of the videos.
class VideoServicePersistentData : public virtual Object {
public:
    static void Describe(Type<VideoServicePersistentData>& type);

    float adRevenue = 0;
};

/// The one way in which the park shows a rewarded video. A context says what the video is for.
class IVideoService : public virtual Object {
public:
    virtual int TotalVideosWatched() const = 0;
    virtual double AdRevenue() const = 0;

    /// Rewards come without their videos.
    virtual bool HasNoAdsActive() const = 0;
    virtual bool HasPermanentNoAds() const = 0;
    virtual bool IsVideoAvailable() const = 0;

    /// `onVideoShown` hears whether the video has earned its reward: at once for a player without ads, and when no
    /// video is available. None is while another one is showing or on its way.
    virtual void ShowVideo(const std::string& context, const Action<bool>& onVideoShown) = 0;

    // A premium video is shown even to a player without ads, but can be skipped for gems.
    virtual bool IsPremiumVideo(const std::string& context) const = 0;
    virtual void ShowPremiumVideo(const std::string& context, const Action<bool>& onVideoShown) = 0;

    /// Does not call back when the player lacks the gems.
    virtual void PayToSkipPremiumVideo(const std::string& context, const Action<bool>& onVideoSkipped) = 0;

    virtual Ref<VideoServicePersistentData> GeneratePersistentData() = 0;

    /// An older save never lowers the revenue.
    virtual void LoadPersistentData(const Ref<VideoServicePersistentData>& record) = 0;
};

/// Knows whether the player has bought their way past the videos, for good or for a while.
class IVideoSkipService : public virtual Object {
public:
    virtual bool ShouldSkipVideo() const = 0;
};

/// Binds the rewarded videos.
struct VideoInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
