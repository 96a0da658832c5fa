#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/buttons/MarketButton.h"

namespace engine {
class CanvasGroup;
}

namespace game {

class NoAdsItemsService;
class NoAdsSaleController;
class TutorialSystem;
class VideoAdSystem;

/// A button that shows a video. Its look tells whether one is ready, is loading, or need not be watched.
class PremiumMarketButton : public MarketButton {
public:
    static void Describe(Type<PremiumMarketButton>& type);

    enum class Mode { None, Normal, Loading, NoAdsPurchased, Free };

    void Initialize();
    virtual void Tick(float deltaTime);
    bool IsNoAdsActive() const;

protected:
    virtual bool CheckShouldBeFree() const { return false; }
    void OnEnable() override;

private:
    bool AreAdsSkipped() const;
    Ref<CanvasGroup> AreaOf(Mode look) const;
    void SwitchTo(Mode newMode);
    Routine FitAroundArea();

    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<VideoAdSystem> videoSystem;
    Ref<CanvasGroup> _normalArea;
    Ref<CanvasGroup> _loadingArea;
    Ref<CanvasGroup> _noAdsArea;
    Ref<CanvasGroup> _freeVipArea;
    bool _adaptative = false;
    Mode mode = Mode::None;
    Sequence _transition;
    std::optional<Vec2> _ownSize; ///< Without an area, so that it does not grow each time that it is enabled.
};

} // namespace game
