#pragma once

#include "engine/tween/Tween.h"
#include "game/features/tutorials/dialogs/DialogData.h"

namespace engine {
class AudioClip;
class AudioPlayer;
class CanvasGroup;
class ClipPlayer;
class Image;
class Label;
class RectTransform;
} // namespace engine

namespace game {

class DialogAnimation;
class DialogTitleWidget;
class IColorLibrary;

/// A message box that types its line letter by letter, and then shows an arrow that asks for a tap.
class DialogMessageWidget : public Component {
public:
    static constexpr const char* COLOR_BACKGROUND_FORMAT = "dialog_background_{0}";
    static constexpr const char* COLOR_MESSAGE_FORMAT = "dialog_message_{0}";

    static void Describe(Type<DialogMessageWidget>& type);

    void Initialize();
    void Dispose();
    /// Whether the popup takes taps while it uses this box.
    bool IsInteractable() const { return _isInteractable; }

    Sequence Show();
    Sequence Hide();
    void HideInstantly();

    /// `textSpeed` is in characters a second.
    Sequence ShowLine(const DialogMessageData& message, const std::optional<DialogTitleData>& title, float textSpeed);
    /// Completes the line that is being typed, or else calls back.
    void Continue(const Action<>& onLineDismissed = {});
    void ClearLine();
    void HideTitle();

    void SetColors(const std::string& colorCode);
    void SetOffset(Vec2 offset);
    void ResetOriginalPosition() { SetOffset(Vec2(0)); }

    /// Takes out bold, italics and colours in lower case. Any other tag stays.
    static std::string RemoveBBCodeTags(const std::string& text);

private:
    Sequence ShowLineSequence(const std::string& text, float duration);
    void SetIsTypingAudible(bool isAudible);
    void PlaySound(const Ref<AudioClip>& clip);

    Inject<IColorLibrary> _colorLibrary;
    Ref<DialogTitleWidget> _titleWidget;
    Ref<CanvasGroup> canvasGroup;
    Ref<RectTransform> _rectTransform;
    Ref<Label> _messageLabel;
    Ref<Image> _backgroundImage;
    Ref<Image> _arrowImage;
    Ref<ClipPlayer> _arrowAnim;
    Ref<CanvasGroup> _arrowCanvasGroup;
    bool _isInteractable = true;
    Ref<DialogAnimation> _animation;
    Ref<AudioPlayer> _soundPlayer;
    Ref<AudioClip> _appearSoundClip;
    Ref<AudioClip> _disappearSoundClip;
    Ref<AudioClip> _textLoopClip;

    Sequence _lineSequence;
    bool _isPlayingLine = false;
    std::optional<Vec2> _originalPosition;
};

} // namespace game
