/*
 * Puts a conversation on the screen as a component that implements `IDialogPopup`, so that the
 * dialog service can drive it without knowing the widgets behind it. Message boxes, portraits and
 * the extra picture are parts of their own, held by reference, while flags and a tween sequence
 * belong to the popup as a whole. News goes back through three events and through the callbacks
 * passed to `Show` and `Hide`.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/tutorials/dialogs/IDialogPopup.h"

namespace engine {
// Forward declarations are enough here, since these classes are only named inside `Ref` members.
// `Sequence` is held by value, which is why the tween header is included in full.
class Button;
class CanvasGroup;
} // namespace engine

namespace game {

class DialogMessageWidget;
class DialogPopupCharactersContent;
class DialogPopupExtraImageContent;

/// Characters who talk to the player over a message box. One tap completes the line, and the next dismisses it.
class DialogPopup : public Component, public IDialogPopup {
public:
    static void Describe(Type<DialogPopup>& type);

    // The events are handed out by reference, so a subscriber adds itself to the popup's own event
    // and has to take itself off again, as `DialogService` does in its `Dispose`.
    Event<>& OnLineDismissed() override { return onLineDismissed; }
    Event<>& OnClose() override { return onClose; }
    Event<>& OnLineFinishedDisplaying() override { return onLineFinishedDisplaying; }
    bool IsVisible() const override { return _isVisible; }
    // Kept apart from `IsVisible`. `DialogService` joins the two with an "or", so that a popup on
    // its way in or out counts as visible there.
    bool IsChangingVisibility() const override { return _isChangingVisibility; }

    void Initialize() override;
    void Dispose() override;
    void SubscribeToEvents() override;
    void UnSubscribeToEvents() override;

    void Show(const Action<>& onComplete) override;
    void ShowMessage(const DialogMessageData& message, const Title& title) override;
    void ShowMessage(const DialogMessageData& message, const Title& title, DialogBoxData boxData) override;
    void ShowCharacter(const DialogCharacterData& character) override;
    void HideCharacter(const std::string& characterId, eCharacterAlignment exitPoint) override;
    void ShowExtraImage(const Ref<Sprite>& sprite) override;
    void ShowExtraImage(const std::string& imageName) override;
    void SetDialogBoxData(DialogBoxData boxData) override;
    void SetDialogBoxOffset(Vec2 offset) override;
    void SetColors(const std::string& colorCode) override;
    void HideExtraImage() override;
    void Hide(const Action<>& onFinished) override;

private:
    Sequence RestartSequence();
    void SetMessageWidget(int index);
    void OnContinueButtonClicked();
    void OnHidden();
    void ClearAndDeactivate();

    Ref<CanvasGroup> _canvasGroup;
    Ref<CanvasGroup> _lineContainer;
    Ref<Button> _backgroundButton;
    List<Ref<DialogMessageWidget>> _messageWidgets; ///< By box type.
    Ref<DialogPopupCharactersContent> _charactersContent;
    Ref<DialogPopupExtraImageContent> _extraImageContent;
    int _defaultBoxType = 0;
    Event<> onLineDismissed;
    Event<> onClose;
    Event<> onLineFinishedDisplaying;

    Ref<DialogMessageWidget> _currentMessageWidget;
    Sequence _showSequence;
    bool _isSubscribedToEvents = false;
    bool _isVisible = false;
    bool _isChangingVisibility = false;
    bool _isHiding = false;
};

} // namespace game
