/*
 * Declares the banner of a collection, its two faces, its progress bar and the pool that holds the
 * banners of a list. The widget is driven from two sides: the model decides which face is shown
 * and what it says, and the owner decides whether the banner is in focus. Clicks go the other way,
 * through the listener, which receives the id of the collection.
 */
#pragma once

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "game/features/collections/ui/CollectionBannerUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
class RectTransform;
} // namespace engine

namespace game {

class GalvoraButton;

class ICollectionBannerWidgetEventsListener : public virtual Object {
public:
    virtual void OnBannerButtonClicked(const std::string& collectionId) = 0;
};

class CollectionBannerProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<CollectionBannerProgressBarWidget>& type);

    void SetColors(Color background, Color fill, bool keepAlpha);

private:
    Ref<Image> _backgroundImage;
    Ref<Image> _fillImage;
};

/// A face of a banner, with the collection's name and picture.
class CollectionBannerBaseState : public StateWidget<ICollectionBannerUIModel> {
public:
    static void Describe(Type<CollectionBannerBaseState>& type);

    void Refresh() override;

private:
    Ref<Label> _nameLabel;
    Ref<Image> _bannerImage;
};

// Adds nothing to the base face; it just ties name and picture to the LOCKED state.
class CollectionBannerLockedState : public StateFor<CollectionBannerBaseState, eCollectionBannerState::LOCKED> {};

/// Adds the progress, and glows while the reward waits.
class CollectionBannerUnlockedState : public StateFor<CollectionBannerBaseState, eCollectionBannerState::UNLOCKED> {
public:
    static void Describe(Type<CollectionBannerUnlockedState>& type);

    void Refresh() override;

private:
    // Restarts the veil's endless fade from its minimum alpha; each refresh calls it.
    void PulseVeil();

    Ref<Image> _background;
    Color _defaultColor;
    Color _rewardAvailableColor;
    Ref<CollectionBannerProgressBarWidget> _progressBar;
    Ref<Node> bright;
    Ref<Node> _rewardAvailableAlert;
    Ref<Image> _rewardAvailableVeil;
    // The two ends between which the veil's alpha swings; the duration below covers one way, not
    // the round trip.
    float _veilMinAlpha = 0;
    float _veilMaxAlpha = 0.3f;
    float _veilDuration = 0.7f;
    Ease _veilEase = Ease::InOutSine;
};

/// A collection in the menu's list. Out of focus it is smaller and fainter.
class CollectionBannerWidget
    : public WidgetWithStates<ICollectionBannerUIModel, ICollectionBannerWidgetEventsListener> {
public:
    static void Describe(Type<CollectionBannerWidget>& type);

    // Both may be called as often as the owner likes, since a call that changes nothing returns
    // without touching the running animation.
    void Focus();
    void Unfocus();

protected:
    void SubscribeToEventsInternal() override;
    void DisposeInternal() override;
    void RefreshInternal() override;

private:
    void AnimateFocus(float scale, float alpha, Ease ease);

    Ref<GalvoraButton> _button;
    Ref<CanvasGroup> _fadeGroup;
    Ref<Node> _focusScaleContent;
    // Shared by both directions and by scale and fade, so the two end together.
    float _focusDuration = 0.2f;
    float _unfocusScale = 0.9f;
    float _unfocusAlpha = 0.6f;
    // Passed with the ease of the scale but not with that of the fade.
    float _focusOvershoot = DefaultOvershoot;
    Ease _focusEase = Ease::OutBack;
    Ease _unfocusEase = Ease::OutSine;

    // Kept so that a change of focus can stop the animation before it.
    Sequence _focusSequence;
    // Empty means not yet known, as before the first call and after disposal; the next call then
    // animates in either direction.
    std::optional<bool> IsFocused;
};

// The menu uses the search below twice: to decide whether its arrow shows, and to find where a
// click on the arrow should scroll.
class CollectionBannerWidgetsPool
    : public WidgetPool<CollectionBannerWidget, ICollectionBannerUIModel, ICollectionBannerWidgetEventsListener> {
public:
    /// The first banner with a reward to claim that lies wholly below the viewport, if any.
    Ref<CollectionBannerWidget> GetHiddenBannerWithAlert(const RectTransform& viewport) const;
};

} // namespace game
