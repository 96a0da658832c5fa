/*
 * Runs the dialog popup: it fades in with its current message box, replaces lines, passes taps on
 * to the box and reports lines and closing through events. Showing, hiding and changing a line
 * share `_showSequence`, and each first completes the one before it, so that its callbacks are not
 * lost. While such a change is under way `_isChangingVisibility` makes the popup ignore taps. The
 * typing itself runs in the box's own sequence and can be tapped to its end. Initialize() comes
 * before all else, as it picks the box the other methods use.
 */
#include "game/features/tutorials/dialogs/DialogPopup.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Button.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/tutorials/dialogs/DialogMessageWidget.h"
#include "game/features/tutorials/dialogs/DialogPopupCharactersContent.h"
#include "game/features/tutorials/dialogs/DialogPopupExtraImageContent.h"
#include "game/ui/menus/Menu.h"

namespace game {

namespace {

constexpr float FadeSeconds = 0.15f;
constexpr float LineFadeSeconds = 0.2f;

} // namespace

DESCRIBE(DialogPopup) {
    FIELDS(_canvasGroup, _lineContainer, _backgroundButton, _messageWidgets, _charactersContent, _extraImageContent,
           _defaultBoxType, onLineDismissed, onClose, onLineFinishedDisplaying);
}

void DialogPopup::Initialize() {
    // Killed without being completed, so that callbacks of an earlier use do not run during the
    // reset.
    _showSequence.Kill();
    for (const Ref<DialogMessageWidget>& box : _messageWidgets) {
        box->Initialize();
    }
    SetMessageWidget(_defaultBoxType);
    _charactersContent->Initialize();
    ClearAndDeactivate();
}

void DialogPopup::Dispose() {
    _extraImageContent->Dispose();
    _charactersContent->Dispose();
    for (const Ref<DialogMessageWidget>& box : _messageWidgets) {
        box->Dispose();
    }
}

void DialogPopup::SubscribeToEvents() {
    // The exchange returns the old value, so the click handler is added once however often this is
    // called.
    if (!std::exchange(_isSubscribedToEvents, true)) {
        _backgroundButton->onClick.Add({this, &DialogPopup::OnContinueButtonClicked});
    }
}

void DialogPopup::UnSubscribeToEvents() {
    _isSubscribedToEvents = false;
    _backgroundButton->onClick.Remove({this, &DialogPopup::OnContinueButtonClicked});
}

void DialogPopup::Show(const Action<>& onComplete) {
    // A popup that is hiding still counts as visible until OnHidden(), hence the second test:
    // showing it then has to start over.
    if (_isVisible && !_isHiding) {
        onComplete();
        return;
    }
    // Must come before the flags are set. Completing the old sequence may run OnHidden(), which
    // clears them and deactivates the node.
    const Sequence sequence = RestartSequence();
    _isHiding = false;
    _isChangingVisibility = true;
    GetNode().SetActive(true);
    _canvasGroup->SetAlpha(0);

    // The callback comes last: if it shows a message at once, the flag which that sets is not
    // cleared again here.
    const auto onShown = [this, onComplete] {
        _isVisible = true;
        _isChangingVisibility = false;
        SubscribeToEvents();
        onComplete();
    };
    sequence.Append(Tweens::Fade(*_canvasGroup, 1, FadeSeconds))
        .Append(_currentMessageWidget->Show())
        .OnComplete({this, onShown});
}

void DialogPopup::Hide(const Action<>& onFinished) {
    const Sequence sequence = RestartSequence();
    _isHiding = true;
    _isChangingVisibility = true;
    // The box's exit and the fade run together. OnHidden() follows, so `onClose` is raised before
    // `onFinished` is called.
    sequence.Append(_currentMessageWidget->Hide())
        .Join(Tweens::Fade(*_canvasGroup, 0, FadeSeconds))
        .AppendCallback({this, &DialogPopup::OnHidden})
        .OnComplete(onFinished);
}

void DialogPopup::ShowMessage(const DialogMessageData& message, const Title& title) {
    const Sequence sequence = RestartSequence();
    SetColors(message.colorCode);
    _isChangingVisibility = true;
    // A line still in view fades out first, which takes 0.2 seconds; when the container is already
    // transparent, the new line begins without that wait.
    if (_lineContainer->Alpha() > 0) {
        sequence.Append(Tweens::Fade(*_lineContainer, 0, LineFadeSeconds));
    }
    // Message and title are captured by copy, since the callback can run after the caller's
    // objects are gone. The line starts typing as the container fades in, and the end of typing is
    // not awaited, so taps count again once the fade is over.
    const auto type = [this, message, title] {
        _currentMessageWidget->ShowLine(message, title, message.textSpeed())
            .OnComplete({this, [this] { onLineFinishedDisplaying.Invoke(); }});
    };
    sequence.AppendCallback({this, type})
        .Append(Tweens::Fade(*_lineContainer, 1, LineFadeSeconds))
        .AppendCallback({this, [this] { _isChangingVisibility = false; }});
}

void DialogPopup::ShowMessage(const DialogMessageData& message, const Title& title, DialogBoxData boxData) {
    // The box is chosen first, because the colours and the line go to whichever box is current.
    SetDialogBoxData(boxData);
    ShowMessage(message, title);
}

void DialogPopup::ShowCharacter(const DialogCharacterData& character) {
    _charactersContent->ShowCharacter(character);
}

void DialogPopup::HideCharacter(const std::string& characterId, eCharacterAlignment exitPoint) {
    _charactersContent->HideCharacter(characterId, exitPoint);
}

void DialogPopup::ShowExtraImage(const Ref<Sprite>& sprite) {
    _extraImageContent->ShowExtraImage(sprite);
}

void DialogPopup::ShowExtraImage(const std::string& imageName) {
    _extraImageContent->ShowExtraImage(imageName);
}

void DialogPopup::HideExtraImage() {
    _extraImageContent->HideExtraImage();
}

void DialogPopup::SetDialogBoxData(DialogBoxData boxData) {
    _backgroundButton->GetNode().SetActive(boxData.boxType == 0);
    SetMessageWidget(boxData.boxType);
}

void DialogPopup::SetDialogBoxOffset(Vec2 offset) {
    _currentMessageWidget->SetOffset(offset);
}

void DialogPopup::SetColors(const std::string& colorCode) {
    _currentMessageWidget->SetColors(colorCode);
}

Sequence DialogPopup::RestartSequence() {
    // Completing with callbacks lets an interrupted Show() or Hide() reach its final state and
    // notify its caller before the next change begins.
    _showSequence.Complete(Callbacks::Run);
    _showSequence.Kill();
    _showSequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    return _showSequence;
}

void DialogPopup::SetMessageWidget(int index) {
    if (_messageWidgets.IsEmpty()) {
        Debug::LogError("Error.No character message widgets defined. Assign a least one in DialogPopup.");
        return;
    }
    // An index out of range falls back to the nearest box: with three boxes, 5 gives the last and
    // -1 the first.
    _currentMessageWidget = _messageWidgets[Clamp(index, 0, _messageWidgets.Count() - 1)];
    _canvasGroup->SetIsInteractable(_currentMessageWidget->IsInteractable());
    _canvasGroup->SetBlocksRaycasts(_currentMessageWidget->IsInteractable());
}

void DialogPopup::OnContinueButtonClicked() {
    if (!_isChangingVisibility) {
        // A tap during typing completes the line, and `onLineDismissed` is raised only by a tap
        // after that.
        _currentMessageWidget->Continue({this, [this] { onLineDismissed.Invoke(); }});
    }
}

void DialogPopup::OnHidden() {
    // Undoes any offset, so that the next dialog in this box starts from its original place.
    _currentMessageWidget->ResetOriginalPosition();
    ClearAndDeactivate();
    // Raised after the reset, so a listener that opens the popup again finds it hidden and its
    // flags cleared.
    onClose.Invoke();
}

void DialogPopup::ClearAndDeactivate() {
    _isHiding = false;
    _isVisible = false;
    _isChangingVisibility = false;
    _charactersContent->ClearAll();
    // The picture's animator starts over with the popup, and would never report the end of what it was playing.
    _extraImageContent->Initialize();
    GetNode().SetActive(false);
    UnSubscribeToEvents();
}

} // namespace game
