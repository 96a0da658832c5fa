// The dialog service, which the rest of the game knows by its interface.

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/tutorials/dialogs/DialogPopup.h"
#include "game/features/tutorials/dialogs/IDialogService.h"

namespace game {

namespace {

// Forwards requests to the popup and keeps state of its own beside it: the data of the characters
// on show, by id, and the action for the current line. The popup's events come back to
// `OnPopupClosed` and `OnLineDismissed`, which are connected from `Initialize` until `Dispose`.
class DialogService : public IDialogService {
public:
    // The injection is optional, so that a scene without a popup can still create the service and
    // get the error from `Initialize`. The forwarding methods need a popup.
    static void Describe(Type<DialogService>& type) { INJECT_OPTIONAL(_dialogPopup); }

    bool IsVisible() const override { return _dialogPopup->IsVisible() || _dialogPopup->IsChangingVisibility(); }

    void Initialize() override {
        _activeCharacters.Clear();
        if (!_dialogPopup) {
            Debug::LogError("No dialog popup 'binded'. Configure it in the game scene.");
            return;
        }
        _dialogPopup->Initialize();
        // `std::exchange` sets the flag and returns its old value, so a second `Initialize` adds
        // no second pair of handlers. With two pairs, one dismissed line would run its callback
        // twice.
        if (!std::exchange(_isSubscribedToEvents, true)) {
            _dialogPopup->OnClose().Add({this, &DialogService::OnPopupClosed});
            _dialogPopup->OnLineDismissed().Add({this, &DialogService::OnLineDismissed});
        }
    }

    void Tick(float deltaTime) override {}

    void Dispose() override {
        _activeCharacters.Clear();
        _onDialogLineDismissed = nullptr;
        // The flag is cleared even when the popup has gone. The popup is only touched if the
        // service had subscribed and the reference still holds.
        if (std::exchange(_isSubscribedToEvents, false) && _dialogPopup) {
            _dialogPopup->OnClose().RemoveAllOf(this);
            _dialogPopup->OnLineDismissed().RemoveAllOf(this);
            _dialogPopup->Dispose();
        }
    }

    void FinishCurrentDialog() override {
        if (_listener) {
            _listener->OnDialogFinished();
        }
    }

    void Show(const Action<>& onComplete) override { _dialogPopup->Show(onComplete); }
    void Hide(const Action<>& onComplete) override { _dialogPopup->Hide(onComplete); }

    void SetBoxData(DialogBoxData boxData) override { _dialogPopup->SetDialogBoxData(boxData); }
    void SetBoxOffset(Vec2 offset) override { _dialogPopup->SetDialogBoxOffset(offset); }
    void SetColors(const std::string& colorCode) override { _dialogPopup->SetColors(colorCode); }
    void ShowExtraImage(const std::string& imageName) override { _dialogPopup->ShowExtraImage(imageName); }
    void HideExtraImage() override { _dialogPopup->HideExtraImage(); }

    void ShowMessage(const DialogMessageData& message, const Title& title, const Action<>& onLineDispatched) override {
        // Stored before the popup hears of the message, so that a dismissal during that call
        // already finds this line's callback and not the one before.
        _onDialogLineDismissed = onLineDispatched.Weakly();
        _dialogPopup->ShowMessage(message, title);
    }

    void ShowMessage(const DialogMessageData& message, const Title& title, DialogBoxData boxData,
                     const Action<>& onLineDispatched) override {
        _onDialogLineDismissed = onLineDispatched.Weakly();
        _dialogPopup->ShowMessage(message, title, boxData);
    }

    std::optional<DialogCharacterData> GetActiveCharacterData(const std::string& characterId) const override {
        // An id that is not active gives `nullopt`. Otherwise the caller gets a copy, and changing
        // it leaves the record here as it was.
        const DialogCharacterData* data = _activeCharacters.Find(characterId);
        return data ? std::optional(*data) : std::nullopt;
    }

    void ShowCharacter(const DialogCharacterData& data) override {
        _dialogPopup->SetColors(data.colorCode);
        // The portrait waits until the popup reports that it is shown. The callback captures
        // `data` by value, since the caller's reference may be gone by then.
        _dialogPopup->Show({this, [this, data] { _dialogPopup->ShowCharacter(data); }});
        // Recorded without waiting for the popup, so `GetActiveCharacterData` can already answer
        // while it is still opening.
        _activeCharacters.Set(data.characterId, data);
    }

    void HideCharacter(const std::string& characterId, eCharacterAlignment exitPoint) override {
        _dialogPopup->HideCharacter(characterId, exitPoint);
        _activeCharacters.Remove(characterId);
    }

private:
    void OnPopupClosed() { _onDialogClosed(); }

    void OnLineDismissed() { _onDialogLineDismissed(); }

    Inject<IDialogPopup> _dialogPopup;
    Weak<IDialogEventsListener> _listener;
    Action<> _onDialogLineDismissed;
    Action<> _onDialogClosed;
    Map<std::string, DialogCharacterData> _activeCharacters;
    bool _isSubscribedToEvents = false;
};
REGISTER(DialogService);

} // namespace

// Binds the same popup instance under its class and its interface. The service injects the
// interface, so without that binding it would have no popup.
void DialogInstaller::InstallBindings(Container& container, DialogPopup& popup) {
    container.Bind<DialogPopup, IDialogPopup>().ToInstance(popup);
    container.Bind<IDialogService>().To<DialogService>();
}

} // namespace game
