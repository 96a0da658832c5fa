#pragma once

#include "game/features/tutorials/dialogs/DialogData.h"

namespace game {

class DialogPopup;

/// Hears how a conversation goes.
class IDialogEventsListener : public virtual Object {
public:
    virtual void OnDialogFinished() = 0;
    virtual void OnDialogStepReached() = 0;
};

/// Lets characters talk to the player: `Show`, `ShowCharacter` for each of them, and `ShowMessage`, whose callback
/// shows the next line or hides the dialog. The tutorials have a dialog of their own.
class IDialogService : public virtual Object {
public:
    using Title = std::optional<DialogTitleData>;

    /// Also while it comes or goes.
    virtual bool IsVisible() const = 0;

    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    virtual void FinishCurrentDialog() = 0;
    virtual void Show(const Action<>& onComplete = {}) = 0;
    virtual void Hide(const Action<>& onComplete = {}) = 0;

    virtual void SetBoxData(DialogBoxData boxData) = 0;
    virtual void SetBoxOffset(Vec2 offset) = 0;
    virtual void SetColors(const std::string& colorCode) = 0;
    virtual void ShowExtraImage(const std::string& imageName) = 0;
    virtual void HideExtraImage() = 0;

    /// Calls back each time that the player dismisses the line.
    virtual void ShowMessage(const DialogMessageData& message, const Title& title,
                             const Action<>& onLineDispatched) = 0;
    virtual void ShowMessage(const DialogMessageData& message, const Title& title, DialogBoxData boxData,
                             const Action<>& onLineDispatched) = 0;

    virtual std::optional<DialogCharacterData> GetActiveCharacterData(const std::string& characterId) const = 0;
    /// Shows the dialog first, if need be.
    virtual void ShowCharacter(const DialogCharacterData& data) = 0;
    virtual void HideCharacter(const std::string& characterId, eCharacterAlignment exitPoint) = 0;
};

/// Binds the dialogs to the scene's popup.
struct DialogInstaller {
    static void InstallBindings(Container& container, DialogPopup& popup);
};

} // namespace game
