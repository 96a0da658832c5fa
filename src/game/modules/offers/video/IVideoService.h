#pragma once

#include "game/pending/PendingRecord.h"

namespace game::modules {

class VideoServicePersistentData : public PendingRecord {};

/// Shows rewarded videos.
class IVideoService : public virtual Object {
public:
    virtual bool IsVideoAvailable() const = 0;

    /// Rewards come without their videos.
    virtual bool HasNoAdsActive() const = 0;
    virtual bool HasPermanentNoAds() const = 0;
    virtual int TotalVideosWatched() const = 0;
    virtual double AdRevenue() const = 0;
    /// `onVideoShown` hears whether the video has earned its reward.
    virtual void ShowVideo(const std::string& context, const Action<bool>& onVideoShown) = 0;
    virtual Ref<VideoServicePersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<VideoServicePersistentData>& record) = 0;
};

struct VideoInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
