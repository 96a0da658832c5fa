// Only the scene names this class.

#include "game/features/tutorials/dialogs/IDialogService.h"

namespace game {

/// Lets a developer try the dialog popup out.
class DialogShortcuts : public Component {
public:
    static void Describe(Type<DialogShortcuts>& type);

    void ShowDialog() { _dialogService->Show(); }
    void HideDialog() { _dialogService->Hide(); }
    void ShowDemoCharacter() { _dialogService->ShowCharacter({_characterId, _expression, /*focus=*/true}); }
    void ShowDemoText() { _dialogService->ShowMessage({"TEST_TITLE", Sheet}, {{"TEST_MESSAGE", Sheet}}, {}); }

private:
    static constexpr const char* Sheet = "SHEET";

    Inject<IDialogService> _dialogService;
    std::string _characterId = "CELESTE";
    std::string _expression = "happy";
};

DESCRIBE(DialogShortcuts) {
    INJECT(_dialogService);
    FIELDS(_characterId, _expression);
    METHODS(ShowDialog, HideDialog, ShowDemoCharacter, ShowDemoText);
}

} // namespace game
