/*
 * Plays the tutorial host's lines: slides the dialog in, types the text out and slides the dialog
 * away again. Show and Hide drive _sequence, while the typing runs in _lineSequence, so a line can
 * be completed without touching the movement. Three flags tie the two together: a tap is ignored
 * while visibility changes, completes a line that is being typed, and otherwise raises
 * OnLineDismissed. What follows a line is left to the listeners of the events.
 */
#include "game/features/tutorials/TutorialDialog.h"

#include "engine/render/RenderTexture.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/RawImage.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/tutorials/TutorialsController.h"
#include "game/features/tutorials/dialogs/DialogCharacterDisplayer.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/localization/TextLocalize.h"
#include "game/ui/menus/Menu.h"

namespace game {

namespace {

constexpr float StepSeconds = 0.2f;
constexpr float SlideDistance = 100;

// Where the two start their way in: the shade from below, and the box from above.
constexpr Vec2 BackgroundStart{0, -100};
constexpr Vec2 MessageStart{0, 194};

/// One figure plays both.
const char* MapCharacterToId(TutorialDialog::Character) {
    return TutorialsController::DEFAULT_CHARACTER_ID;
}

} // namespace

DESCRIBE(TutorialDialog) {
    INJECT(_audioSystem, _assetProvider);
    FIELDS(_charactersPerSecond, _backgroundContainer, _messageContainer, _characterContainer, _lineContainer,
           _backgroundButton, _messageLabel, _characterName, _messageIcon, _label, OnLineDismissed, OnClose,
           OnLineFinishedDisplaying);
    // Without these two the dialog still shows its text, only without the figure.
    OPTIONAL_FIELDS(_baseCharacter3DDisplayer, _baseCharacter3DImage);
}

void TutorialDialog::OnStart() {
    SubscribeToEvents();
    Initialize3DCharacter();
}

void TutorialDialog::SubscribeToEvents() {
    // Removing the handler first keeps it from being added twice, which would make one tap count
    // as two.
    UnSubscribeToEvents();
    _backgroundButton->onClick.Add({this, &TutorialDialog::OnContinueButtonClicked});
}

void TutorialDialog::UnSubscribeToEvents() {
    _backgroundButton->onClick.Remove({this, &TutorialDialog::OnContinueButtonClicked});
}

void TutorialDialog::Initialize3DCharacter() {
    // The search includes inactive nodes, as the figure may be switched off at this point.
    if (!_baseCharacter3DDisplayer) {
        _baseCharacter3DDisplayer = GetNode().GetComponentInChildren<DialogCharacterDisplayer>(Inactive::Include);
    }
    if (_baseCharacter3DDisplayer && _baseCharacter3DImage) {
        _baseCharacter3DDisplayer->Initialize();
        _baseCharacter3DImage->SetTexture(_baseCharacter3DDisplayer->RenderTexture());
    }
}

void TutorialDialog::Show(const std::string& messageKey, const std::string& sheet, const std::string& messageIcon,
                          Character character, Face face) {
    // Has to come before _isVisible is read below. Finishing the running sequence also runs its
    // callbacks: an interrupted Hide ends up hidden, and an interrupted Show ends up visible.
    const Sequence sequence = RestartSequence();
    _currentCharacter = character;
    _isChangingVisibility = true;
    _audioSystem->Play("dialog_widget", AudioSystem::eCategory::UI);
    ShowName();

    // These run later from the sequence, so they capture the arguments by copy.
    const auto speak = [this, messageKey, sheet, face] {
        PlayCharacterAudio(face);
        _isChangingVisibility = false;
        _isVisible = true;
        ShowLine(messageKey, sheet);
    };
    const auto dress = [this, messageIcon, face] {
        ShowIcon(messageIcon);
        ShowCharacterVisual(face);
    };
    if (_isVisible) {
        // The new line is set between the two fades. The fade in takes 0 seconds, so the box is
        // back at once and the typing is seen from its first letter.
        sequence.Append(UIAnimations::FadeOut(*_lineContainer, StepSeconds))
            .AppendCallback({this, dress})
            .AppendCallback({this, speak})
            .Append(UIAnimations::FadeIn(*_lineContainer, 0));
    } else {
        // The node must be active before dress runs, because ShowCharacterVisual does nothing
        // while the image is inactive in the hierarchy.
        GetNode().SetActive(true);
        _characterContainer->GetNode().SetActive(true);
        dress();
        sequence.Append(SlideIn()).AppendCallback({this, speak});
    }
}

void TutorialDialog::ShowLine(const std::string& messageKey, const std::string& sheet) {
    // A line still being typed is completed with its callbacks, so its OnLineFinishedDisplaying
    // comes before the new text is set.
    _lineSequence.Complete(Callbacks::Run);
    _messageLabel->key = messageKey;
    _messageLabel->sheet = sheet;
    _messageLabel->Localize();
    _label->SetVisibleCharacters(0);
    _isPlayingLine = true;

    // Counted after Localize, so it is the length of the translated text. At 30 characters per
    // second, a line of 60 takes 2 seconds. The speed must not be 0, as it is the divisor.
    const int length = _label->CharacterCount();
    const float seconds = static_cast<float>(length) / static_cast<float>(_charactersPerSecond);
    const auto reveal = [this](int count) { _label->SetVisibleCharacters(count); };
    const auto onTyped = [this] {
        // Cleared before the event, so a listener that starts another line at once does not have
        // its flag overwritten.
        _isPlayingLine = false;
        OnLineFinishedDisplaying.Invoke();
    };
    _lineSequence = NewSequence()
                        .SetId(UIConstants::SequenceId)
                        .SetLink(*this)
                        .Append(Tweens::Between(*this, 0, length, seconds, reveal).SetEase(Ease::Linear))
                        .AppendCallback({this, onTyped});
}

void TutorialDialog::ShowCharacterVisual(Face face) {
    if (_baseCharacter3DDisplayer && _baseCharacter3DImage && _baseCharacter3DImage->GetNode().IsActiveInHierarchy()) {
        _baseCharacter3DDisplayer->Show(
            {MapCharacterToId(_currentCharacter), MapFaceToExpression(face), /*focus=*/true});
    }
}

// In both ways HideInstantly runs first and raises OnClose, and onFinished follows.
void TutorialDialog::Hide(const Action<>& onFinished, bool instantly) {
    const Sequence sequence = RestartSequence();
    if (instantly) {
        HideInstantly();
        onFinished();
        return;
    }
    _isChangingVisibility = true;
    // The three steps of 0.2 seconds run one after another, so the way out takes about 0.6
    // seconds.
    sequence.Append(UIAnimations::FadeOut(*_characterContainer, StepSeconds))
        .Append(UIAnimations::HideVerticalOut(*_messageContainer, StepSeconds, -SlideDistance))
        .Append(UIAnimations::HideVerticalOut(*_backgroundContainer, StepSeconds, -SlideDistance, false))
        .AppendCallback({this, &TutorialDialog::HideInstantly})
        .OnComplete(onFinished);
}

void TutorialDialog::HideInstantly() {
    _isChangingVisibility = false;
    _isVisible = false;
    _isPlayingLine = false;
    // Killed and not completed, so a line that is cut off does not report that it has finished.
    _lineSequence.Kill();
    if (_baseCharacter3DDisplayer) {
        _baseCharacter3DDisplayer->Hide();
    }
    _characterContainer->SetAlpha(0);
    _characterContainer->SetBlocksRaycasts(false);
    for (const Ref<CanvasGroup>& group : {_messageContainer, _backgroundContainer}) {
        group->SetIsInteractable(false);
        group->SetAlpha(0);
    }
    _label->SetVisibleCharacters(0);
    GetNode().SetActive(false);
    // Comes last, so listeners find the flags cleared and the node inactive. It is raised on each
    // call, even if the dialog was hidden already.
    OnClose.Invoke();
}

void TutorialDialog::OnContinueButtonClicked() {
    if (_isChangingVisibility) {
        return;
    }
    if (_isPlayingLine) {
        // Completing the sequence also runs onTyped, which clears _isPlayingLine, so the next tap
        // reaches OnLineDismissed.
        _lineSequence.Complete(Callbacks::Run);
    } else {
        OnLineDismissed.Invoke();
    }
}

const char* TutorialDialog::MapFaceToExpression(Face face) {
    switch (face) {
    case Face::Face2:
        return "FACE_HAND_UP";
    case Face::Face3:
        return "FACE_VICTORY";
    case Face::Face4:
        return "FACE_WORRIED";
    case Face::Face5:
        return "FACE_THINKING";
    // Face1 ends up here.
    default:
        return "FACE_CROSSED_ARMS";
    }
}

// Brings the running sequence to its end state, callbacks included, before it makes a new one. If
// it were only killed, _isChangingVisibility could stay true and taps would go on being ignored.
Sequence TutorialDialog::RestartSequence() {
    _sequence.Complete(Callbacks::Run);
    _sequence.Kill();
    _sequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    return _sequence;
}

Sequence TutorialDialog::SlideIn() {
    // Both positions are set on each way in, so it does not matter where the last Hide left the
    // containers.
    _backgroundContainer->GetComponent<RectTransform>()->SetAnchoredPosition(BackgroundStart);
    _messageContainer->GetComponent<RectTransform>()->SetAnchoredPosition(MessageStart);
    return NewSequence()
        .Append(UIAnimations::ShowVerticalIn(*_backgroundContainer, StepSeconds, SlideDistance))
        .Append(UIAnimations::ShowVerticalIn(*_messageContainer, StepSeconds, -SlideDistance))
        .AppendInterval(StepSeconds)
        .Append(UIAnimations::FadeIn(*_characterContainer, StepSeconds));
}

void TutorialDialog::ShowIcon(const std::string& messageIcon) {
    // An empty name, or one for which no sprite is found, switches the icon's node off.
    const Ref<Sprite> sprite = messageIcon.empty() ? nullptr : _assetProvider->ProvideResourceByName(messageIcon);
    _messageIcon->GetNode().SetActive(static_cast<bool>(sprite));
    if (sprite) {
        _messageIcon->SetSprite(sprite);
    }
}

void TutorialDialog::ShowName() {
    _characterName->key = _currentCharacter == Character::Event ? TutorialsController::EVENT_CHARACTER_KEY
                                                                : TutorialsController::BASE_CHARACTER_KEY;
    _characterName->sheet = TutorialsController::CHARACTER_SHEET;
    _characterName->Localize();
}

void TutorialDialog::PlayCharacterAudio(Face face) {
    // Only these two faces have a voice; the others stay silent.
    if (face == Face::Face4 || face == Face::Face5) {
        _audioSystem->Play(face == Face::Face4 ? "voice_tuto_3" : "voice_tuto_5", AudioSystem::eCategory::UI);
    }
}

} // namespace game
