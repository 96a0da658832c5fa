/*
 * Drives the nick menu: each change of the text is checked locally, and the outcome sets the
 * colours, the message and whether the confirm button shows. PreShow fetches the model with the
 * refused patterns, so it has to run before a nick of acceptable length is checked. Confirming
 * hands the text to the menu service, which comes back through SetAsValidNick if the nick is
 * refused. The UI system's methods at the end open the menu, either on demand or only for a guest
 * on an event island.
 */
#include "game/features/rotating_events/nick/NickMenu.h"

#include "engine/core/Text.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/InputField.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserController.h"
#include "game/features/rotating_events/nick/NickMenuUIModel.h"
#include "game/features/rotating_events/nick/NickMenuUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

namespace {

// Compared exactly, case included, to tell a player who has not yet chosen a name.
constexpr const char* GuestNick = "guest";

/// The length that the server counts: a character outside the basic plane, such as an emoji, is two.
int Utf16LengthOf(const std::string& text) {
    int length = 0;
    for (const unsigned char byte : text) {
        // UTF-8 continuation bytes look like 10xxxxxx and add nothing, so only the first byte of a
        // character counts. "é" (C3 A9) gives 1 + 0 = 1.
        const bool startsCharacter = (byte & 0xC0) != 0x80;
        // A first byte from F0 up opens a four-byte character, which takes a surrogate pair in
        // UTF-16. An emoji such as F0 9F 98 80 gives 2 + 0 + 0 + 0 = 2, so seven of them fill a
        // limit of 14.
        const bool startsFourBytes = byte >= 0xF0;
        length += startsCharacter + startsFourBytes;
    }
    return length;
}

} // namespace

DESCRIBE(NickMenu) {
    INJECT(_menuService);
    FIELDS(_nickInputField, _suggestButton, _infoLabel, _validNameColor, _notValidNameColor, _validInfoColor,
           _notValidInfoColor, _minCharacters, _maxCharacters);
    PARTS(_confirmButton);
}

NickMenu::eNickState NickMenu::IsValidNick(const std::string& nick) const {
    // Spaces at the ends do not count towards the length: " ab " measures 2 and is too short when
    // the minimum is 3. The length is tested first, so Model is not touched for an empty or
    // overlong text.
    const int length = Utf16LengthOf(Trim(nick));
    if (length < _minCharacters || length > _maxCharacters) {
        return eNickState::CHARACTERS_ERROR;
    }
    std::string invalidPattern;
    return Model->IsValidNick(nick, invalidPattern) ? eNickState::VALID : eNickState::INVALID_PATTERN;
}

void NickMenu::SetAsValidNick(eNickState state) {
    const bool isValid = state == eNickState::VALID;
    SetInfoMessage(state);
    _nickInputField->TextLabel().SetColor(isValid ? _validNameColor : _notValidNameColor);
    _infoLabel->SetColor(isValid ? _validInfoColor : _notValidInfoColor);
    // OnEnterPressed reads this active flag as the verdict on the current text, so the button must
    // follow the state here. After SERVER_ERROR it stays hidden until a change of the text brings
    // a new check.
    _confirmButton->GetNode().SetActive(isValid);
    _infoLabel->GetNode().SetActive(!isValid);
    if (state == eNickState::SERVER_ERROR) {
        _nickInputField->Focus(); // Another name can be typed at once.
    }
}

void NickMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    SetAsValidNick(eNickState::CHARACTERS_ERROR);
}

void NickMenu::DisposeInternal() {
    MarketMenu::DisposeInternal();
    ResetInputText();
}

void NickMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_nickInputField->onValueChanged,
           {this, [this](const std::string& nick) { SetAsValidNick(IsValidNick(nick)); }});
    Listen(_suggestButton->onClick, {this, [this] { _nickInputField->SetText(_menuService->SuggestNick()); }});
    Listen(_confirmButton->onClick, {this, &NickMenu::Confirm});
    Listen(_nickInputField->onSubmit, {this, &NickMenu::OnEnterPressed});
}

void NickMenu::PreShow() {
    Model = _menuService->GetMenuUIModel();
}

void NickMenu::PostShow() {
    MarketMenu::PostShow();
    _nickInputField->Focus();
}

void NickMenu::PostHide() {
    MarketMenu::PostHide();
    ResetInputText();
}

void NickMenu::SetInfoMessage(eNickState state) {
    if (state == eNickState::CHARACTERS_ERROR) {
        _infoLabel->SetText(Localization::GetFormatted("UI_NICK_LENGTH", _minCharacters, _maxCharacters));
    } else {
        // A refused pattern and a refusal by the server share one message.
        _infoLabel->SetText(state == eNickState::VALID ? "" : Localization::Get("UI_INVALID_NICK"));
    }
}

void NickMenu::Confirm() {
    _menuService->SetNick(_nickInputField->Text());
}

/// The key stands for the button, and where there is none the player types on.
void NickMenu::OnEnterPressed() {
    if (_confirmButton->GetNode().IsActiveSelf()) {
        Confirm();
    } else {
        _nickInputField->Focus();
    }
}

void NickMenu::ResetInputText() {
    // The change event is bypassed, so the state is set by hand on the next line. Without that,
    // the confirm button could stay visible over an empty field.
    _nickInputField->SetTextWithoutNotify("");
    SetAsValidNick(eNickState::CHARACTERS_ERROR);
}

void GalvoraUISystem::ShowNickMenu() {
    ShowMenu(GetMenu<NickMenu>());
}

void GalvoraUISystem::TryShowNickMenu() {
    // The user controller is resolved only once the island test has passed.
    if (_marketSystem->IsCurrentIslandEventIsland() && _container->Resolve<UserController>()->GetNick() == GuestNick) {
        ShowNickMenu();
    }
}

} // namespace game
