#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Button;
class CanvasGroup;
class Image;
class Label;
class RawImage;
} // namespace engine

namespace game {

class AudioSystem;
class DialogCharacterDisplayer;
class IAssetProvider;
class TextLocalize;

/// The host who talks the player through a tutorial. A tap anywhere completes her line, and the next dismisses it.
class TutorialDialog : public Component {
public:
    enum class Face { Face1, Face2, Face3, Face4, Face5 };
    /// On an event's island she goes by another name.
    enum class Character { Base, Event };

    static constexpr const char* TapAreaName = "TutorialBackgroundButton";

    static void Describe(Type<TutorialDialog>& type);

    /// Slides in, or only changes the line when it is visible already. `messageIcon` may be empty.
    void Show(const std::string& messageKey, const std::string& sheet, const std::string& messageIcon,
              Character character, Face face);
    void ShowLine(const std::string& messageKey, const std::string& sheet);
    void ShowCharacterVisual(Face face);
    void Hide(const Action<>& onFinished, bool instantly);
    void HideInstantly();

    /// From the end of its way in until it is hidden.
    bool IsVisible() const { return _isVisible; }
    /// Taps are ignored meanwhile.
    bool IsChangingVisibility() const { return _isChangingVisibility; }
    void OnContinueButtonClicked();

    static const char* MapFaceToExpression(Face face);

    Event<> OnLineDismissed;
    Event<> OnClose;
    Event<> OnLineFinishedDisplaying;

private:
    void OnStart() override;
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    void Initialize3DCharacter();

    Sequence RestartSequence();
    Sequence SlideIn();
    void ShowIcon(const std::string& messageIcon);
    void ShowName();
    void PlayCharacterAudio(Face face);

    Inject<AudioSystem> _audioSystem;
    Inject<IAssetProvider> _assetProvider;

    int _charactersPerSecond = 30;
    Ref<CanvasGroup> _backgroundContainer;
    Ref<CanvasGroup> _messageContainer;
    Ref<CanvasGroup> _characterContainer;
    Ref<CanvasGroup> _lineContainer;
    Ref<Button> _backgroundButton;
    Ref<TextLocalize> _messageLabel;
    Ref<TextLocalize> _characterName;
    Ref<Image> _messageIcon;
    Ref<DialogCharacterDisplayer> _baseCharacter3DDisplayer;
    Ref<RawImage> _baseCharacter3DImage;
    Ref<Label> _label;

    Sequence _sequence;
    Sequence _lineSequence;
    Character _currentCharacter = Character::Base;
    bool _isVisible = false;
    bool _isPlayingLine = false;
    bool _isChangingVisibility = false;
};
ENUM_NAMES(TutorialDialog::Face, Face1, Face2, Face3, Face4, Face5);
ENUM_NAMES(TutorialDialog::Character, Base, Event);

} // namespace game
