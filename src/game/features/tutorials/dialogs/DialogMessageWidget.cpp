/*
 * Shows a message box, types its line, and then fades in an arrow unless the narrator speaks. The
 * entrance and exit are returned as sequences for the caller to queue, while the line runs in one
 * that is also kept here so that Continue() can finish it early. `_isPlayingLine` separates typing
 * from waiting, and so decides whether a tap completes the line or dismisses it. Initialize() must
 * run before an offset is set, since it records the position that offsets start from.
 */
#include "game/features/tutorials/dialogs/DialogMessageWidget.h"

#include "engine/animation/ClipPlayer.h"
#include "engine/audio/AudioClip.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/core/Text.h"
#include "engine/core/locale/Format.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/features/tutorials/dialogs/DialogAnimation.h"
#include "game/features/tutorials/dialogs/DialogTitleWidget.h"
#include "game/ui/menus/Menu.h"

#include <regex>

namespace game {

namespace {

constexpr float MessageShowSeconds = 0.25f;
constexpr float ArrowSeconds = 0.2f;
constexpr float HiddenMessageScale = 0.5f;

/// In characters, of which one may take several bytes.
int LengthOf(std::string_view text) {
    // In UTF-8 the bytes that continue a character have 10 as their top bits, so only the others
    // are counted. An accented e takes two bytes, C3 A9, of which A9 is skipped, and the length is
    // 1.
    const auto startsCharacter = [](unsigned char byte) { return (byte & 0xC0) != 0x80; };
    return static_cast<int>(std::ranges::count_if(text, startsCharacter));
}

} // namespace

DESCRIBE(DialogMessageWidget) {
    INJECT(_colorLibrary);
    FIELDS(canvasGroup, _rectTransform, _messageLabel, _backgroundImage, _arrowImage, _arrowAnim, _arrowCanvasGroup,
           _isInteractable);
    OPTIONAL_FIELDS(_titleWidget, _animation, _soundPlayer, _appearSoundClip, _disappearSoundClip, _textLoopClip);
}

void DialogMessageWidget::Initialize() {
    // Only the first call records the position. A later one would otherwise take a shifted box as
    // the original: with y at 100 and an offset of 20, it would store 120.
    _originalPosition = _originalPosition.value_or(_rectTransform->AnchoredPosition());
    HideInstantly();
    if (_titleWidget) {
        _titleWidget->Initialize();
    }
}

void DialogMessageWidget::Dispose() {
    if (_titleWidget) {
        _titleWidget->Dispose();
    }
    _lineSequence.Kill();
}

Sequence DialogMessageWidget::Show() {
    ClearLine();
    const Sequence sequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    if (_animation) {
        sequence.Append(_animation->Show());
    } else {
        // Without an animation the fade and the scale follow each other, for 0.5 seconds in all.
        // They start from the state that HideInstantly() leaves.
        sequence.AppendCallback({this, [this] { GetNode().SetActive(true); }})
            .Append(Tweens::Fade(*canvasGroup, 1, MessageShowSeconds))
            .Append(Tweens::Scale(GetNode(), 1.0f, MessageShowSeconds).SetEase(Ease::InSine));
    }
    // The sound is part of the sequence, so it waits for its turn when the caller has queued
    // something before the box.
    return sequence.PrependCallback({this, [this] { PlaySound(_appearSoundClip); }});
}

Sequence DialogMessageWidget::Hide() {
    HideTitle();
    PlaySound(_disappearSoundClip);
    const Sequence sequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    // Without an animation the sequence is empty and the box itself does not change; the fade of
    // the popup around it takes it out of sight.
    return _animation ? sequence.Append(_animation->Hide()) : sequence;
}

void DialogMessageWidget::HideInstantly() {
    GetNode().SetActive(false);
    GetNode().SetLocalScale(Vec3(HiddenMessageScale));
    canvasGroup->SetAlpha(0);
}

Sequence DialogMessageWidget::ShowLine(const DialogMessageData& message, const std::optional<DialogTitleData>& title,
                                       float textSpeed) {
    if (title && _titleWidget) {
        _titleWidget->Show(*title);
    } else {
        HideTitle();
    }
    // The last line's end would bring its arrow back.
    Continue();
    _lineSequence.Kill();

    const std::string text = message.Message();
    _messageLabel->SetText(text);
    _arrowCanvasGroup->SetAlpha(0);
    // Dividing characters by characters a second gives seconds: 60 plain characters at a speed of
    // 30 take 2 seconds.
    _lineSequence = ShowLineSequence(text, static_cast<float>(LengthOf(text)) / textSpeed);
    // The arrow is appended after typing has ended, so a tap during its fade already dismisses the
    // line.
    if (message.colorCode != DialogMessageData::NARRATOR_COLOR_CODE) {
        const auto bobArrow = [this] { _arrowAnim->Play(); };
        _lineSequence.Append(Tweens::Fade(*_arrowCanvasGroup, 1, ArrowSeconds)).AppendCallback({this, bobArrow});
    }
    return _lineSequence;
}

Sequence DialogMessageWidget::ShowLineSequence(const std::string& text, float duration) {
    // Hides the new text at once, as it is already set on the label and would show in full until
    // the first step of the reveal.
    _messageLabel->SetVisibleCharacters(0);
    // Set before the sequence plays, so that a Continue() right after this call still completes
    // the line.
    _isPlayingLine = true;
    const auto reveal = [this](int count) { _messageLabel->SetVisibleCharacters(count); };
    const auto onTyped = [this] {
        _isPlayingLine = false;
        SetIsTypingAudible(false);
    };
    return NewSequence()
        .SetId(UIConstants::SequenceId)
        .SetLink(*this)
        .AppendCallback({this, [this] { SetIsTypingAudible(true); }})
        .Append(Tweens::Between(*this, 0, LengthOf(RemoveBBCodeTags(text)), duration, reveal).SetEase(Ease::Linear))
        .AppendCallback({this, onTyped});
}

void DialogMessageWidget::Continue(const Action<>& onLineDismissed) {
    // The flag alone is not enough, because killing a sequence in mid-line leaves it set.
    // Completing with callbacks lets `onTyped` clear the flag and stop the typing sound, and tells
    // whoever listens for the end of the line.
    if (_isPlayingLine && _lineSequence.IsActive()) {
        _lineSequence.Complete(Callbacks::Run);
    } else {
        onLineDismissed();
    }
}

void DialogMessageWidget::ClearLine() {
    _messageLabel->SetText("");
}

void DialogMessageWidget::HideTitle() {
    if (_titleWidget) {
        _titleWidget->Hide();
    }
}

void DialogMessageWidget::SetColors(const std::string& colorCode) {
    // The code becomes part of the key: "NARRATOR" looks up "dialog_background_NARRATOR" here and
    // "dialog_message_NARRATOR" below.
    _backgroundImage->SetColor(_colorLibrary->GetAssociatedColor(Format(COLOR_BACKGROUND_FORMAT, colorCode)));
    _messageLabel->SetColor(_colorLibrary->GetAssociatedColor(Format(COLOR_MESSAGE_FORMAT, colorCode)));
}

void DialogMessageWidget::SetOffset(Vec2 offset) {
    // Offsets count from the recorded position and do not add up: setting 20 twice leaves the box
    // 20 away. Before Initialize() there is no such position and value() throws.
    _rectTransform->SetAnchoredPosition(_originalPosition.value() + offset);
}

std::string DialogMessageWidget::RemoveBBCodeTags(const std::string& text) {
    // Compiled once and reused. "<b>Hi</b> <color=#ff00aa>you</color>" becomes "Hi you".
    static const std::regex tag(R"(</?[bi]>|<color=#[a-h\d]*>|</color>)");
    return std::regex_replace(text, tag, "");
}

void DialogMessageWidget::SetIsTypingAudible(bool isAudible) {
    // Both the player and the loop clip are optional, and a box without either types in silence.
    if (!_soundPlayer || !_textLoopClip) {
        return;
    }
    if (isAudible) {
        _soundPlayer->clip = _textLoopClip;
        _soundPlayer->Play();
    } else {
        _soundPlayer->Stop();
    }
}

void DialogMessageWidget::PlaySound(const Ref<AudioClip>& clip) {
    if (_soundPlayer && clip) {
        _soundPlayer->PlayOneShot(clip);
    }
}

} // namespace game
