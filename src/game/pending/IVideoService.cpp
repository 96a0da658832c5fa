/*
 * Reports that no video is available and that no ads are removed, with totals of zero. The saved
 * record is still kept and given back, but the totals are not read from it.
 */
#include "game/modules/offers/video/IVideoService.h"

#include "game/services/video/VideoAdSystem.h"

namespace game::modules {

namespace {

class PendingVideoService : public IVideoService {
public:
    bool IsVideoAvailable() const override { return false; }
    bool HasNoAdsActive() const override { return false; }
    bool HasPermanentNoAds() const override { return false; }
    int TotalVideosWatched() const override { return 0; }
    double AdRevenue() const override { return 0; }
    // The callback runs before this returns, with false for a video that was not shown. Without
    // it, a caller waiting for the result would wait forever.
    void ShowVideo(const std::string& context, const Action<bool>& onVideoShown) override { onVideoShown(false); }
    Ref<VideoServicePersistentData> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<VideoServicePersistentData>& record) override { _record.Keep(record); }

private:
    KeptRecord<VideoServicePersistentData> _record;
};

} // namespace

void VideoInstaller::InstallBindings(Container& container) {
    container.Bind<IVideoService>().To<PendingVideoService>();
    container.Bind<VideoAdSystem>();
}

REGISTER(VideoServicePersistentData);

} // namespace game::modules
