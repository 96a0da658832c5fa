/*
 * Declares the menu in which a player types or accepts a nick, together with the states that a
 * nick can be in. The local check yields a state, and SetAsValidNick turns it into what the player
 * sees.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Button;
class InputField;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class INickMenuUIModel;
class INickMenuUIService;

/// Asks a guest for the name that the rankings will show, and suggests some. Whoever closes it is asked again later.
class NickMenu : public MarketMenu {
public:
    static void Describe(Type<NickMenu>& type);

    // IsValidNick yields the first three. SERVER_ERROR comes from the menu service, after a nick
    // that passed the local check was refused.
    enum class eNickState { VALID, CHARACTERS_ERROR, INVALID_PATTERN, SERVER_ERROR };

    bool HideCameraOnShow() const override { return false; }
    // Left empty so that the Android back button does nothing in this menu.
    void OnAndroidBackButtonClicked() override {}

    eNickState IsValidNick(const std::string& nick) const;
    void SetAsValidNick(eNickState state);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PostHide() override;

private:
    void SetInfoMessage(eNickState state);
    void Confirm();
    void OnEnterPressed();
    void ResetInputText();

    Inject<INickMenuUIService> _menuService;
    Ref<InputField> _nickInputField;
    Ref<Button> _suggestButton;
    Ref<Label> _infoLabel;
    Ref<GalvoraButton> _confirmButton;
    Color _validNameColor;
    Color _notValidNameColor;
    Color _validInfoColor;
    Color _notValidInfoColor;
    // Both limits are inclusive and count UTF-16 units, not bytes.
    int _minCharacters = 3;
    int _maxCharacters = 14;
    // Unset until PreShow, and fetched again at each showing.
    Ref<INickMenuUIModel> Model;
};

} // namespace game
