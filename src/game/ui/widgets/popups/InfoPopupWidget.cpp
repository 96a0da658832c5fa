/*
 * Shows and hides a popup as one sequence at a time, with a phase that tells what a new request
 * has to do. Each show or hide kills the running sequence, builds another from callbacks and
 * tweens, and advances it a little at once, so that the phase and the opening hooks are up to date
 * when the call returns. Placement is separate: `KeepPlace` runs on each tick and moves a visible
 * popup after its node or after a changed offset. `InitializePopup` has to come first, as it finds
 * the parts that the rest uses.
 */
#include "game/ui/widgets/popups/InfoPopupWidget.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

namespace {

/// Enough for a sequence to run the callbacks that it opens with.
constexpr float FirstStepSeconds = 0.0001f;

} // namespace

DESCRIBE(InfoPopup) {
    OPTIONAL_FIELDS(_screenOffsetPos, _elementToPosition, _shouldFollow, _visibilityAnimation, _secondsToRead);
}

void InfoPopup::InitializePopup() {
    _fadeGroup = PopupNode().GetComponent<CanvasGroup>();
    if (_visibilityAnimation) {
        _visibilityAnimation->Initialize();
    }
    if (!_elementToPosition) {
        _elementToPosition = PopupNode().GetComponent<RectTransform>();
    }
    _lastAppliedScreenOffsetPos = _screenOffsetPos;
    _showPoint = nullptr;
    _lastPosition.reset();
    // A popup whose node starts out active counts as shown, so `Show` only moves it until it has
    // been hidden once.
    _phase = PopupNode().IsActiveSelf() ? Phase::Shown : Phase::Hidden;
    if (!IsVisible() && !_visibilityAnimation) {
        ApplyLook(false); // So that it grows the first time too.
    }
}

void InfoPopup::DisposePopup() {
    if (_visibilityAnimation) {
        _visibilityAnimation->Dispose();
    }
}

Sequence InfoPopup::Show() {
    return Show(PopupNode().Position());
}

Sequence InfoPopup::Show(const Ref<Node>& showPoint, std::optional<Vec2> screenOffsetPos) {
    _showPoint = showPoint;
    return Show(showPoint->Position(), screenOffsetPos);
}

Sequence InfoPopup::Show(Vec3 position, std::optional<Vec2> screenOffsetPos) {
    _sequence.Kill();
    // A show that is cut short is completed on the spot, `PostShow` included, and the new call
    // then only moves the popup. A hide that is cut short skips `EndHide`, and a full show
    // follows.
    if (_phase == Phase::Showing) {
        ApplyLook(true);
        EndShow();
    }
    // Set on every call, so showing a visible popup again restarts its reading time.
    _shownAt = Time::SinceStart();
    return StartNow(ShowCoreSequence(position, screenOffsetPos));
}

Sequence InfoPopup::ShowCoreSequence(Vec3 position, std::optional<Vec2> screenOffsetPos) {
    const auto place = [this, position, screenOffsetPos] { SetPosition(position, screenOffsetPos); };
    if (_phase == Phase::Shown) {
        return NewSequence().AppendCallback({this, place});
    }
    const auto begin = [this, place] {
        // The node is active before `PreShow` and the placing run, and the phase changes last.
        PopupNode().SetActive(true);
        PreShow();
        place();
        _phase = Phase::Showing;
    };
    return NewSequence()
        .AppendCallback({this, begin})
        .Append(ShowInternal())
        .AppendCallback({this, &InfoPopup::EndShow});
}

Sequence InfoPopup::ShowInternal() {
    if (_visibilityAnimation) {
        return _visibilityAnimation->Show();
    }
    const auto raiseToStartingScale = [this] {
        // Only raises the scale: a popup caught shrinking at 0.6 grows on from 0.6, while one at
        // 0.1 starts from 0.25.
        if (PopupNode().LocalScale().x < DEFAULT_SHOW_STARTING_SCALE) {
            PopupNode().SetLocalScale(Vec3(DEFAULT_SHOW_STARTING_SCALE));
        }
    };
    const Sequence sequence = NewSequence().AppendCallback({this, raiseToStartingScale});
    sequence.Append(Tweens::Scale(PopupNode(), 1.0f, DEFAULT_VISIBILITY_DURATION).SetEase(Ease::OutBack));
    return _fadeGroup ? sequence.Join(Tweens::Fade(*_fadeGroup, 1, DEFAULT_VISIBILITY_DURATION)) : sequence;
}

void InfoPopup::EndShow() {
    // The hook runs while the phase is still `Showing`, so `IsTransitioning` is true inside it.
    PostShow();
    _phase = Phase::Shown;
}

Sequence InfoPopup::Hide() {
    if (_phase == Phase::Hidden || _phase == Phase::Hiding) {
        return _sequence;
    }
    const auto begin = [this] {
        _phase = Phase::Hiding;
        PreHide();
    };
    _sequence.Kill();
    // `StayUntilRead` is called while the sequence is being built, before `begin` sets the phase
    // to `Hiding`, so it can still see that a show was interrupted.
    return StartNow(NewSequence()
                        .AppendCallback({this, begin})
                        .Append(StayUntilRead())
                        .Append(HideInternal())
                        .AppendCallback({this, &InfoPopup::EndHide}));
}

Sequence InfoPopup::StayUntilRead() {
    const Sequence sequence = NewSequence();
    // Shown at 10 with 3 seconds to read and hidden at 11, it stays for 2 more.
    const float secondsLeft = static_cast<float>(_shownAt + _secondsToRead - Time::SinceStart());
    if (_secondsToRead <= 0 || secondsLeft <= 0) {
        return sequence;
    }
    // The killed show left the popup half grown, so the growing is added again before the wait.
    // Its length comes on top of the seconds left.
    if (_phase == Phase::Showing) {
        sequence.Append(ShowInternal());
    }
    return sequence.AppendInterval(secondsLeft);
}

Sequence InfoPopup::HideInternal() {
    if (_visibilityAnimation) {
        return _visibilityAnimation->Hide();
    }
    const Sequence sequence = NewSequence().Append(
        Tweens::Scale(PopupNode(), DEFAULT_SHOW_STARTING_SCALE, DEFAULT_VISIBILITY_DURATION).SetEase(Ease::OutCubic));
    if (_fadeGroup) {
        sequence.Join(Tweens::Fade(*_fadeGroup, 0, DEFAULT_VISIBILITY_DURATION).SetEase(Ease::OutCirc));
    }
    return sequence;
}

// Runs the hooks whatever the phase, and never passes through `Hiding`. The look is reset too, so
// that the next show has something to grow from.
void InfoPopup::HideInstantly() {
    _sequence.Kill();
    PreHide();
    ApplyLook(false);
    EndHide();
}

void InfoPopup::EndHide() {
    PostHide();
    // Only after `PostHide`, which therefore still finds the node active and the popup visible.
    PopupNode().SetActive(false);
    _showPoint = nullptr;
    _lastPosition.reset();
    _phase = Phase::Hidden;
}

// The animation alone, without any time that `Hide` waits for the popup to be read.
float InfoPopup::HideLength() const {
    return _visibilityAnimation ? _visibilityAnimation->LengthHideAnimation() : DEFAULT_VISIBILITY_DURATION;
}

Sequence InfoPopup::StartNow(const Sequence& sequence) {
    _sequence = sequence.SetLink(*this);
    sequence.Advance(FirstStepSeconds);
    return sequence;
}

void InfoPopup::ApplyLook(bool isShown) {
    if (!_visibilityAnimation) {
        PopupNode().SetLocalScale(Vec3(isShown ? 1 : DEFAULT_SHOW_STARTING_SCALE));
        if (_fadeGroup) {
            _fadeGroup->SetAlpha(isShown ? 1 : 0);
        }
    } else if (isShown) {
        _visibilityAnimation->ShowInstantly();
    } else {
        _visibilityAnimation->HideInstantly();
    }
}

void InfoPopup::SetPosition(const Ref<Node>& showPoint, std::optional<Vec2> screenOffsetPos) {
    _showPoint = showPoint;
    SetPosition(showPoint->Position(), screenOffsetPos);
}

void InfoPopup::SetPosition(Vec3 position, std::optional<Vec2> screenOffsetPos) {
    _lastPosition = position;
    // Its own offset is noted even when the caller passes another, so `KeepPlace` does not mistake
    // the caller's for a change.
    _lastAppliedScreenOffsetPos = _screenOffsetPos;
    _elementToPosition->GetNode().SetPosition(position);
    const Vec2 offset = screenOffsetPos.value_or(_screenOffsetPos);
    // Added to the place just set, so following a node does not pile up the offset tick after
    // tick.
    _elementToPosition->SetAnchoredPosition(_elementToPosition->AnchoredPosition() + offset);
}

void InfoPopup::KeepPlace() {
    if (!IsVisible()) {
        return;
    }
    // The node is held weakly; once it is gone, the popup stays at its last position.
    if (_shouldFollow && _showPoint) {
        SetPosition(Ref<Node>(_showPoint));
    } else if (_lastPosition && _screenOffsetPos != _lastAppliedScreenOffsetPos) {
        SetPosition(*_lastPosition);
    }
}

} // namespace game
