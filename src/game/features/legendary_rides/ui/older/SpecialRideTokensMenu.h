/*
 * Declares the menu that replays a gain of tokens, with the timings of its animation. SetData puts
 * the ride in its old state, PostShow starts the sequence, and the skip and continue buttons end
 * the sequence or the menu. The Append methods add to the shared _sequence, so the order of their
 * calls is the order of play.
 */
#pragma once

#include "game/features/legendary_rides/ui/older/ISpecialRideTokensMenuService.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class ParallaxEffect;
class SpecialRideTokensBarWidget;

class ISpecialRideTokensMenuEventsListener : public virtual Object {
public:
    virtual void Continue() = 0;
};

/// Plays a gain of tokens: the bar fills level by level, and a new level is celebrated.
class SpecialRideTokensMenu : public MarketMenu, public ISpecialRideTokensMenuEventsListener {
public:
    static void Describe(Type<SpecialRideTokensMenu>& type);

    void SetData(const std::string& rideId, int lastTokensReceived);
    void SetData(const Ref<ISpecialRideTokensMenuModel>& model);

    /// Shows the ride as it was before.
    void Refresh() override;
    // Jumps to the end of the animation, but leaves the menu open. It has no effect while
    // isSkipEnable is false.
    void SkipSequence();
    void Continue() override;
    bool ShowsHeader() const override { return false; }
    void OnAndroidBackButtonClicked() override;

protected:
    void SubscribeToEventsInternal() override;
    void PostShow() override;

private:
    void RefreshRide();
    void RefreshProgressBar();

    void StartSequence();
    void AppendBarFill();
    // Moves the bar between two token counts, where full is the count that fills it.
    void AppendFill(int from, int to, int full);
    // Adds the fill for one level between the old and the new one, and picks its start and end
    // from the model.
    void AppendFillOf(int level);
    void AppendCelebration();

    /// Activates a node when its turn comes, and lets it grow to its size.
    Sequence PopUp(Node& node, float seconds, Ease ease) const;

    Inject<ISpecialRideTokensMenuService> _menuService;
    Ref<Node> _levelTag;
    Ref<Label> _levelLabel;
    Ref<Label> _rideNameLabel;
    Ref<Image> _rideImage;
    Ref<Node> _levelUpMessage;
    Ref<Label> _levelUpLabel;
    Ref<Node> _levelUpParticles;
    Ref<Node> _levelUpRays;
    Ref<Label> _progressBarMessageLabel;
    Ref<SpecialRideTokensBarWidget> _progressBarWidget;
    Ref<GalvoraButton> _continueButton;
    Ref<GalvoraButton> _skipButton;
    Ref<ParallaxEffect> _parallax;

    // Times are in seconds.
    bool isSkipEnable = true;
    float startDelay = 0.25f;
    // The time for a whole bar. A fill that covers half of it takes half as long.
    float progressBarFillDuration = 0.75f;
    float progressBarHideDuration = 0.25f;
    Ease progressBarHideEase = Ease::InBack;
    float raySequenceDuration = 0.25f;
    Ease rayShowEase = Ease::OutBack;
    // Waits between the end of the last fill and the start of the particles and rays.
    float levelUpEffectsDelay = 0.5f;
    float levelUpMessageShowDuration = 0.25f;
    Ease levelUpMessageShowEase = Ease::OutBack;
    float continueButtonDelay = 0.25f;
    float continueButtonSequenceDuration = 0.25f;
    Ease continueButtonShowEase = Ease::OutBack;

    Ref<ISpecialRideTokensMenuModel> _model;
    // Stopped by Refresh, built anew by StartSequence and completed by SkipSequence. While it
    // plays, the Android back button skips instead of leaving.
    Sequence _sequence;
};

} // namespace game
