/*
 * Shows a ride as it stood before a gain of tokens, then animates it to its present state. SetData
 * stores the model and calls Refresh, which resets the nodes to the old level. PostShow then
 * builds one sequence: a wait, the bar fills, a celebration if the level rose, and last the
 * continue button. Skipping completes that same sequence, so both ways lead to the same end state.
 */
#include "game/features/legendary_rides/ui/older/SpecialRideTokensMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {
namespace {

constexpr float LevelTagSeconds = 0.15f;
// Serves both as the scale from which nodes pop up and as the one to which the bar shrinks before
// it is hidden.
constexpr float SmallestScale = 0.01f;

} // namespace

DESCRIBE(SpecialRideTokensMenu) {
    INJECT(_menuService);
    FIELDS(_levelTag, _levelLabel, _rideNameLabel, _rideImage, _levelUpMessage, _levelUpLabel, _levelUpParticles,
           _levelUpRays, _progressBarMessageLabel);
    FIELDS(isSkipEnable, startDelay, progressBarFillDuration, progressBarHideDuration, progressBarHideEase,
           raySequenceDuration, rayShowEase, levelUpEffectsDelay, levelUpMessageShowDuration, levelUpMessageShowEase,
           continueButtonDelay, continueButtonSequenceDuration, continueButtonShowEase);
    PARTS(_progressBarWidget, _continueButton, _skipButton, _parallax);
}

void GalvoraUISystem::ShowSpecialRideTokensMenu(const std::string& rideId, int lastTokensReceived) {
    SpecialRideTokensMenu& menu = GetMenu<SpecialRideTokensMenu>();
    // Data goes in before the menu is shown, since PostShow builds the sequence from the model.
    menu.SetData(rideId, lastTokensReceived);
    ShowMenu(menu);
}

void SpecialRideTokensMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_continueButton->onClick, {this, &SpecialRideTokensMenu::Continue});
    Listen(_skipButton->onClick, {this, &SpecialRideTokensMenu::SkipSequence});
}

void SpecialRideTokensMenu::SetData(const std::string& rideId, int lastTokensReceived) {
    SetData(_menuService->GetSpecialRideTokensMenuModel(rideId, lastTokensReceived));
}

void SpecialRideTokensMenu::SetData(const Ref<ISpecialRideTokensMenuModel>& model) {
    _model = model;
    Refresh();
}

void SpecialRideTokensMenu::Refresh() {
    // A sequence still running would go on changing the nodes that are reset below, so it is
    // stopped first.
    _sequence.Kill();
    for (const Ref<Node>& later :
         {_levelUpParticles, _levelUpRays, _levelUpMessage, Ref<Node>(_continueButton->GetNode())}) {
        later->SetActive(false);
    }
    RefreshRide();
    RefreshProgressBar();
}

void SpecialRideTokensMenu::RefreshRide() {
    const int oldLevel = _model->OldLevel();
    // At level 0 there is no level to show. The tag appears later, when AppendBarFill pops it up
    // for level 1.
    _levelTag->SetActive(oldLevel > 0);
    _levelLabel->SetText(NumberUtils::ToReadableLevel(oldLevel));
    _rideNameLabel->SetText(_model->RideName());
    _rideImage->SetSprite(_model->RideIllustration());
    // Reaching level 1 means the ride has just been unlocked, so the text differs from that of
    // later levels. It is set even without a gain, but its parent message is shown only by
    // AppendCelebration.
    _levelUpLabel->SetText(_model->NewLevel() == 1
                               ? Localization::Get("UI_UNCLOCKED")
                               : Localization::GetFormatted("UI_SPECIAL_RIDE_LEVEL_UNLOCKED", _model->NewLevel()));
}

void SpecialRideTokensMenu::RefreshProgressBar() {
    const int oldLevel = _model->OldLevel();
    _progressBarMessageLabel->SetText(
        Localization::Get(oldLevel > 0 ? "UI_SPECIAL_RIDE_TOKENS_UPGRADE" : "UI_SPECIAL_RIDE_TOKENS_UNLOCK"));
    _progressBarMessageLabel->GetNode().SetActive(!_model->NewLevelIsMaxLevel());

    // An earlier celebration may have left the bar shrunk and inactive, so both are undone here.
    _progressBarWidget->GetNode().SetActive(true);
    _progressBarWidget->GetNode().SetLocalScale(Vec3(1));
    _progressBarWidget->SetIcon(_model->RideIcon());
    // The list has one entry for each level that can be left. With 3 entries, old levels 0 to 2
    // have a target to show, while level 3 has none and the bar is drawn as maxed.
    if (oldLevel < _model->MaxTokensPerLevel().Count()) {
        _progressBarWidget->SetProgress(_model->OldTokentsAmount(), _model->OldMaxTokensAmount());
    } else {
        _progressBarWidget->SetAsMaxed();
    }
}

void SpecialRideTokensMenu::PostShow() {
    MarketMenu::PostShow();
    StartSequence();
}

void SpecialRideTokensMenu::StartSequence() {
    _sequence = NewSequence().AppendInterval(startDelay);
    AppendBarFill();
    // Without a level gain the bar just fills further and the continue button follows.
    if (_model->NewLevel() != _model->OldLevel()) {
        AppendCelebration();
    }
    _sequence.AppendInterval(continueButtonDelay)
        .Append(PopUp(_continueButton->GetNode(), continueButtonSequenceDuration, continueButtonShowEase));
}

// Going from level 1 to 3 appends the fill of level 1, the tag with 2, the fill of level 2, the
// tag with 3 and the fill of level 3. With no gain the loop body is skipped and a single fill
// remains.
void SpecialRideTokensMenu::AppendBarFill() {
    AppendFillOf(_model->OldLevel());
    for (int level = _model->OldLevel() + 1; level <= _model->NewLevel(); ++level) {
        // The level is captured by value because the callback runs long after the loop has moved
        // on.
        const auto showLevel = [this, level] { _levelLabel->SetText(NumberUtils::ToReadableLevel(level)); };
        _sequence.AppendCallback({this, showLevel}).Append(PopUp(*_levelTag, LevelTagSeconds, Ease::OutBack));
        AppendFillOf(level);
    }
}

void SpecialRideTokensMenu::AppendFillOf(int level) {
    // Only the old level starts with tokens already in the bar. Levels reached during the sequence
    // start from 0.
    const int from = level == _model->OldLevel() ? _model->OldTokentsAmount() : 0;
    // A level below the new one has been completed, so its bar runs to the full amount. The new
    // level stops at the tokens now held, or turns to maxed if there is nothing further to reach.
    if (level < _model->NewLevel()) {
        const int full = _model->MaxTokensPerLevel()[level];
        AppendFill(from, full, full);
    } else if (_model->NewLevelIsMaxLevel()) {
        _sequence.AppendCallback({this, [this] { _progressBarWidget->SetAsMaxed(); }});
    } else {
        AppendFill(from, _model->NewTokentsAmount(), _model->NewMaxTokensAmount());
    }
}

// Time is scaled by the part of the bar that is covered, which keeps the speed even. With a
// duration of 0.75, going from 30 to 100 of 100 takes 0.7 * 0.75 = 0.525 seconds, and then 0 to 20
// of 200 takes 0.075.
void SpecialRideTokensMenu::AppendFill(int from, int to, int full) {
    // The model gives 0 as the maximum of a level without an entry, and the lower bound of 1 keeps
    // that from being a division by zero.
    const float share = static_cast<float>(to - from) / static_cast<float>(std::max(full, 1));
    _sequence.Append(_progressBarWidget->SetProgressAnimated(from, to, full, progressBarFillDuration * share));
}

void SpecialRideTokensMenu::AppendCelebration() {
    Node& bar = _progressBarWidget->GetNode();
    _sequence.AppendInterval(levelUpEffectsDelay)
        .AppendCallback({this, [this] { _levelUpParticles->SetActive(true); }})
        .Append(PopUp(*_levelUpRays, raySequenceDuration, rayShowEase))
        .Join(Tweens::Scale(bar, SmallestScale, progressBarHideDuration).SetEase(progressBarHideEase))
        .AppendCallback({this, [this] { _progressBarWidget->GetNode().SetActive(false); }})
        .Append(PopUp(*_levelUpMessage, levelUpMessageShowDuration, levelUpMessageShowEase));
}

// Activation happens inside the tween's setter, not while the sequence is being built, so the node
// stays hidden until its turn. The setter holds a reference, so the node must outlive the
// sequence.
Sequence SpecialRideTokensMenu::PopUp(Node& node, float seconds, Ease ease) const {
    const auto grow = [&node](float scale) {
        node.SetActive(true);
        node.SetLocalScale(Vec3(scale));
    };
    return NewSequence().Append(Tweens::Between(node, SmallestScale, 1.0f, seconds, grow).SetEase(ease));
}

void SpecialRideTokensMenu::SkipSequence() {
    if (isSkipEnable) {
        // Callbacks are run on completion because they carry part of the result: the level text,
        // the maxed bar, the particles and the hiding of the bar.
        _sequence.Complete(Callbacks::Run);
    }
}

void SpecialRideTokensMenu::Continue() {
    UiSystem->HideTopMostMenu();
}

void SpecialRideTokensMenu::OnAndroidBackButtonClicked() {
    // The first press during the animation skips it and the next one leaves the menu. If skipping
    // is disabled, a press during the animation does nothing.
    if (_sequence.IsPlaying()) {
        SkipSequence();
    } else {
        Continue();
    }
}

} // namespace game
