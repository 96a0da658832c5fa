/*
 * Declares the settings screen on top of MarketMenu's life cycle: the controls are prepared once
 * on initialisation, filled before showing and on gaining focus, and the background moves with the
 * ticks. The handlers act through the injected systems or open popups. UiSystem and _audioSystem,
 * which they also use, come from the base class.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class BackgroundParallax;
class CallBase;
class CallFactory;
class CheckboxButton;
class GameSettings;
class IAuthenticationSystem;
class IHelpSystem;
class LanguageSettingsWidget;
class MarketButton;
class RestartManager;
class SaveModeConverter;
class UserModel;

/// Music, sounds, language, the sign-in and the ways to support. It reads them all afresh whenever it is on top.
class SettingsMenu : public MarketMenu {
public:
    static void Describe(Type<SettingsMenu>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void GainFocusInternal() override;
    void TickInternal(float deltaTime) override;

private:
    // Covers the two narrower refreshes below as well, which the audio and sign-in handlers call
    // alone.
    void RefreshControls();
    void RefreshSocialStatus();
    void RefreshAudioCheckboxes();

    void OnMusicCheckboxClick();
    void OnSoundCheckboxClick();
    void OnPlayerIDButtonClicked();
    void OnContactButtonClick();
    void OnMigrateButtonClicked();
    void OnSocialMediaButtonClicked();

    // Signing in, and linking the account to the park.
    void OnSocialConnectButtonClick();
    void LogOut();
    void OnSignedIn();
    void CheckLink();
    void OnLinkCheckFailed(CallBase& call);
    // Gives the sign-in and linking messages one shared title. An empty onClose means that nothing
    // follows the message.
    void ShowMessage(const char* key, const Action<>& onClose = {});

    Inject<GameSettings> _gameSettings;
    Inject<UserModel> _userModel;
    Inject<IAuthenticationSystem> _authenticationSystem;
    Inject<CallFactory> _callFactory;
    Inject<RestartManager> _restartManager;
    Inject<SaveModeConverter> _saveModeConverter;
    Inject<IHelpSystem> _helpSystem;

    Ref<Node> _migrationWidget;
    Ref<Node> _signInRow;
    Ref<Node> _socialMediaButton;
    Ref<Label> _nickLabel;
    Ref<Image> _socialIcon;
    Ref<Label> _socialDescriptionLabel;
    // Checked while the player is signed in, so a click on it means log out when checked and sign
    // in when not.
    Ref<CheckboxButton> _socialConnectButton;
    Ref<Label> _versionLabel;
    Ref<Label> _idLabel;
    Ref<CheckboxButton> _musicCheckbox;
    Ref<CheckboxButton> _sfxCheckbox;
    // Runs itself: the menu registers it as a part, but neither fills nor refreshes it.
    Ref<LanguageSettingsWidget> _languageSettingsWidget;
    Ref<MarketButton> _userIdButton;
    Ref<BackgroundParallax> _parallax;
};

} // namespace game
