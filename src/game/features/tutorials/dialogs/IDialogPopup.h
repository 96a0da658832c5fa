/*
 * Declares what a dialog popup offers to the code that drives it: set-up, visibility, messages,
 * portraits, an extra picture and the look of the box. Requests go in as calls, and news comes
 * back through events or the action passed along. `Title` is optional, so a message may come
 * without one.
 */
#pragma once

#include "game/features/tutorials/dialogs/DialogData.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

/// What the dialog service needs of the screen. Starting one of its animations first completes the one that runs.
class IDialogPopup : public virtual Object {
public:
    using Title = std::optional<DialogTitleData>;

    virtual Event<>& OnLineDismissed() = 0;
    virtual Event<>& OnClose() = 0;
    virtual Event<>& OnLineFinishedDisplaying() = 0;
    virtual bool IsVisible() const = 0;
    virtual bool IsChangingVisibility() const = 0;

    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void SubscribeToEvents() = 0;
    virtual void UnSubscribeToEvents() = 0;

    // `DialogService` calls this for each character and shows the portrait from `onComplete`. An
    // implementation must therefore run the action even when the popup is already visible, or a
    // second character would not appear.
    virtual void Show(const Action<>& onComplete) = 0;
    virtual void ShowMessage(const DialogMessageData& message, const Title& title) = 0;
    virtual void ShowMessage(const DialogMessageData& message, const Title& title, DialogBoxData boxData) = 0;
    virtual void ShowCharacter(const DialogCharacterData& character) = 0;
    virtual void HideCharacter(const std::string& characterId, eCharacterAlignment exitPoint) = 0;
    virtual void ShowExtraImage(const Ref<Sprite>& sprite) = 0;
    virtual void ShowExtraImage(const std::string& imageName) = 0;
    virtual void SetDialogBoxData(DialogBoxData boxData) = 0;
    virtual void SetDialogBoxOffset(Vec2 offset) = 0;
    virtual void SetColors(const std::string& colorCode) = 0;
    virtual void HideExtraImage() = 0;
    virtual void Hide(const Action<>& onFinished) = 0;
};

} // namespace game
