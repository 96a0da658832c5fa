/*
 * Tells video buttons whether to show an ad, a loading state or no ad at all. The service creates
 * a model, and its reader asks State(), which puts HasNoAds() before IsVideoAvailable(). Both are
 * virtual, so the second model changes the outcome of State() by overriding HasNoAds() alone.
 */
#include "game/base/services/video/VideoAdSystem.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/ui/IVideosUIService.h"
#include "game/features/videos/ui/VideoButton.h"
#include "game/ui/UIServices.h"

namespace game {

/// The state of an ordinary video button. It keeps nothing: every read asks the systems again.
class VideoButtonUIModel : public IVideoButtonUIModel {
public:
    static void Describe(Type<VideoButtonUIModel>& type);

    eState State() const override {
        // Asked first, so a player without ads gets NO_ADS even while no video is available.
        if (HasNoAds()) {
            return eState::NO_ADS;
        }
        return IsVideoAvailable() ? eState::ADS : eState::LOADING;
    }

    bool HasNoAds() const override {
        // A running tutorial counts as having no ads, whatever the player owns.
        return _noAdsSaleController->SkipAds() || _noAdsItemsService->IsAnyNoAdsItemActive() ||
               _tutorialSystem->IsAnyTutorialRunning();
    }

    bool IsVideoAvailable() const override { return _videoAdSystem->IsVideoAvailable(); }

private:
    Inject<VideoAdSystem> _videoAdSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<NoAdsItemsService> _noAdsItemsService;
};

/// The state of the button of a video that is never skipped.
class SuperVideoButtonUIModel : public VideoButtonUIModel {
public:
    // With this answer State() can give just ADS or LOADING, even during a tutorial.
    bool HasNoAds() const override { return false; }
};

/// Makes a fresh model for every button.
class VideosUIService : public IVideosUIService {
public:
    static void Describe(Type<VideosUIService>& type);

    // Created through the container, because the model depends on injected systems.
    Ref<IVideoButtonUIModel> GetVideoModel() const override { return _container->Create<VideoButtonUIModel>(); }

    Ref<IVideoButtonUIModel> GetSuperVideoModel() const override {
        return _container->Create<SuperVideoButtonUIModel>();
    }

private:
    Inject<Container> _container;
};

DESCRIBE(VideoButtonUIModel) {
    INJECT(_videoAdSystem, _tutorialSystem, _noAdsSaleController, _noAdsItemsService);
}

DESCRIBE(VideosUIService) {
    INJECT(_container);
}

BIND_UI_SERVICE(IVideosUIService, VideosUIService);

} // namespace game
