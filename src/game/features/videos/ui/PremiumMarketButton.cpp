/*
 * Chooses the look of a video button and moves between looks by scaling one area out and the next
 * one in. Initialize sets a starting look, and Tick then picks the current one anew, with no-ads
 * first, free uses second and the state of the video last. All later changes go through SwitchTo,
 * which also decides whether the button can be pressed.
 */
#include "game/features/videos/ui/PremiumMarketButton.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/ui/animations/UIAnimations.h"

namespace game {

namespace {

constexpr float ScaleSeconds = 0.2f;
constexpr float Bounciness = 1.7f;

} // namespace

DESCRIBE(PremiumMarketButton) {
    INJECT(_noAdsSaleController, _noAdsItemsService, _tutorialSystem, videoSystem);
    FIELDS(_normalArea, _loadingArea, _noAdsArea, _adaptative);
    OPTIONAL_FIELDS(_freeVipArea);
}

// Starts from no-ads or loading only. A free use or a ready video appears at the first Tick, which
// also sets whether the button can be pressed.
void PremiumMarketButton::Initialize() {
    mode = IsNoAdsActive() ? Mode::NoAdsPurchased : Mode::Loading;
    // A transition left from earlier would go on working on the areas that are reset below.
    _transition.Kill();
    for (const Ref<CanvasGroup>& area : {_normalArea, _loadingArea, _noAdsArea, _freeVipArea}) {
        // The free area is optional and may be null.
        if (area) {
            area->GetNode().SetActive(false);
        }
    }
    _transition = UIAnimations::BouncyScaleIn(*AreaOf(mode), 0, ScaleSeconds);
}

void PremiumMarketButton::Tick(float deltaTime) {
    if (IsNoAdsActive()) {
        SwitchTo(Mode::NoAdsPurchased);
    } else if (CheckShouldBeFree()) {
        SwitchTo(Mode::Free);
    } else {
        SwitchTo(videoSystem->IsVideoAvailable() ? Mode::Normal : Mode::Loading);
    }
}

// A running tutorial counts as no-ads, so it also takes precedence over free uses.
bool PremiumMarketButton::IsNoAdsActive() const {
    return AreAdsSkipped() || _tutorialSystem->IsAnyTutorialRunning();
}

void PremiumMarketButton::OnEnable() {
    if (_adaptative) {
        StartRoutine(FitAroundArea());
    }
}

bool PremiumMarketButton::AreAdsSkipped() const {
    return _noAdsSaleController->SkipAds() || _noAdsItemsService->IsAnyNoAdsItemActive();
}

Ref<CanvasGroup> PremiumMarketButton::AreaOf(Mode look) const {
    switch (look) {
    case Mode::Normal:
        return _normalArea;
    case Mode::Loading:
        return _loadingArea;
    case Mode::NoAdsPurchased:
        return _noAdsArea;
    case Mode::Free:
        // A button without a free area of its own borrows the no-ads one.
        return _freeVipArea ? _freeVipArea : _noAdsArea;
    default:
        return nullptr;
    }
}

void PremiumMarketButton::SwitchTo(Mode newMode) {
    // Set before the early return, because Initialize chooses a mode without setting this.
    SetInteractable(newMode != Mode::Loading);
    if (newMode == mode) {
        return;
    }
    // The exchange stores the new mode and gives back the old one, so AreaOf finds the area that
    // must leave.
    const Ref<CanvasGroup> oldArea = AreaOf(std::exchange(mode, newMode));
    // Finishes a change still under way, callbacks included, so that two transitions never work on
    // the areas at once.
    _transition.Complete(Callbacks::Run);
    _transition = NewSequence().SetLink(*this);
    // Mode::None has no area, so a pause of the same length stands in. Either way the new area
    // starts after 0.2 seconds and the whole change takes 0.4.
    _transition.Append(oldArea ? UIAnimations::BouncyScaleOut(*oldArea, Bounciness, ScaleSeconds)
                               : NewSequence().AppendInterval(ScaleSeconds));
    _transition.Append(UIAnimations::BouncyScaleIn(*AreaOf(mode), Bounciness, ScaleSeconds));
}

// Waits for the end of the frame before it reads sizes. An own size of 20 by 10 around an area of
// 100 by 40 gives 120 by 50, at every enabling.
Routine PremiumMarketButton::FitAroundArea() {
    co_await EndOfFrame();
    RectTransform& rect = *GetComponent<RectTransform>();
    if (!_ownSize) {
        _ownSize = rect.SizeDelta();
    }
    // Tutorials are left out here, so they do not affect the size.
    const Ref<CanvasGroup> area = AreAdsSkipped() ? _noAdsArea : _normalArea;
    rect.SetSizeDelta(*_ownSize + area->GetComponent<RectTransform>()->SizeDelta());
}

} // namespace game
