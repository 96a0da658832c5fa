/*
 * Fills the settings screen from the game's systems and passes the player's clicks back to them.
 * The audio and sign-in controls are set from what those systems report, so a handler changes the
 * system first and then refreshes. Signing in starts a chain: OnSignedIn leads to CheckLink, whose
 * failure may lead to a CallUpdateLink, and a successful link ends in a restart. Popups tell the
 * player the outcome.
 */
#include "game/features/settings/ui/SettingsMenu.h"

#include "engine/scene/Assets.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/authentication/IAuthenticationSystem.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ErrorCodes.h"
#include "game/base/server/calls/UserCalls.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/base/services/support/IHelpSystem.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/features/settings/ui/LanguageSettingsWidget.h"
#include "game/features/settings/ui/SocialMediaPopup.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/tabs/CheckboxButton.h"
#include "game/ui/utils/Parallax.h"
#include "platform/device/Device.h"
#include "platform/device/Preferences.h"
#include "platform/kits/PlayerAccount.h"

namespace game {
namespace {

// Tints for the social icon, green while signed in and grey while not.
constexpr Color AuthenticatedColor = Color::Rgb(0x00C144);
constexpr Color NotAuthenticatedColor = Color::Rgb(0x575570);

constexpr const char* USER_ID_COPIED_TITLE_KEY = "UI_USER_ID_COPIED_TITLE";
constexpr const char* USER_ID_COPIED_DESC_KEY = "UI_USER_ID_COPIED_DESC";

// Sets the look from a given state, so callers pass what the system reports instead of flipping
// the box.
void RefreshCheckbox(CheckboxButton& checkbox, bool isOn) {
    checkbox.Show();
    if (isOn) {
        checkbox.Select();
    } else {
        checkbox.Deselect();
    }
}

} // namespace

DESCRIBE(SettingsMenu) {
    INJECT(_gameSettings, _userModel, _authenticationSystem, _callFactory, _restartManager, _saveModeConverter,
           _helpSystem);
    FIELDS(_migrationWidget, _signInRow, _socialMediaButton, _nickLabel, _socialIcon, _socialDescriptionLabel,
           _socialConnectButton, _versionLabel, _idLabel, _musicCheckbox, _sfxCheckbox, _userIdButton, _parallax);
    PARTS(_languageSettingsWidget);
    // These handlers have no Listen call in this class. OnPlayerIDButtonClicked isn't among them,
    // as SubscribeToEventsInternal connects it.
    METHODS(OnSocialConnectButtonClick, OnMusicCheckboxClick, OnSoundCheckboxClick, OnContactButtonClick,
            OnMigrateButtonClicked, OnSocialMediaButtonClicked);
}

void GalvoraUISystem::ShowSettingsMenu() {
    ShowMenu(GetMenu<SettingsMenu>());
}

void SettingsMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _parallax->Initialize();
    // Decided once: RefreshControls doesn't touch this entry, so a conversion that becomes
    // available later won't show until the menu is initialised again.
    _migrationWidget->SetActive(_saveModeConverter->HasConversionAvailable());
}

void SettingsMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_userIdButton->onClick, {this, &SettingsMenu::OnPlayerIDButtonClicked});
}

void SettingsMenu::PreShow() {
    RefreshControls();
}

// Focus can come back after a popup or another menu has changed what is shown here, so the refresh
// in PreShow isn't enough.
void SettingsMenu::GainFocusInternal() {
    RefreshControls();
}

void SettingsMenu::TickInternal(float deltaTime) {
    _parallax->Tick(deltaTime);
}

void SettingsMenu::RefreshControls() {
    _versionLabel->SetText("v" + ToText(_gameSettings->APP_VERSION));
    _idLabel->SetText(_userModel->id_user);
    // For the nick "guest" the label's whole node is hidden, though its text is still set.
    _nickLabel->GetNode().SetActive(_userModel->nick.Value() != "guest");
    _nickLabel->SetText(_userModel->nick.Value());
    _socialIcon->SetSpriteByName("icon_google_play");
    _socialDescriptionLabel->SetKey("UI_SETTINGS_MENU_SOCIAL_ANDROID_DESC");
    // Without a local player account there is nothing to sign in with, so the row is hidden.
    _signInRow->SetActive(platform::PlayerAccount::Local().Exists());
    _socialMediaButton->SetActive(!Assets::Settings<SocialMediaSettings>()->socialMediaModels.IsEmpty());
    RefreshSocialStatus();
    RefreshAudioCheckboxes();
}

// Also called alone after a sign-in or log-out, so that the icon's tint and the checkbox change
// together.
void SettingsMenu::RefreshSocialStatus() {
    const bool isSignedIn = _authenticationSystem->IsAuthenticated();
    _socialIcon->SetColor(isSignedIn ? AuthenticatedColor : NotAuthenticatedColor);
    RefreshCheckbox(*_socialConnectButton, isSignedIn);
}

void SettingsMenu::RefreshAudioCheckboxes() {
    RefreshCheckbox(*_musicCheckbox, AudioSystem::IsMusicEnabled());
    RefreshCheckbox(*_sfxCheckbox, AudioSystem::IsSoundEnabled());
}

void SettingsMenu::OnMusicCheckboxClick() {
    // The choice rests on the audio system's state, not on the checkbox. The refresh at the end
    // reads that state again, so the box shows what really applies.
    if (AudioSystem::IsMusicEnabled()) {
        _audioSystem->MuteMusic();
    } else {
        _audioSystem->UnmuteMusic();
    }
    RefreshAudioCheckboxes();
}

void SettingsMenu::OnSoundCheckboxClick() {
    if (AudioSystem::IsSoundEnabled()) {
        _audioSystem->MuteSound();
    } else {
        _audioSystem->UnmuteSound();
    }
    RefreshAudioCheckboxes();
}

void SettingsMenu::OnPlayerIDButtonClicked() {
    // Copies the label's text, so the clipboard gets just what the player sees.
    platform::Device::SetClipboard(_idLabel->Text());
    UiSystem->Popups->ShowLabelPopup(USER_ID_COPIED_TITLE_KEY, USER_ID_COPIED_DESC_KEY);
}

void SettingsMenu::OnContactButtonClick() {
    _helpSystem->ShowFAQS();
}

void SettingsMenu::OnMigrateButtonClicked() {
    UiSystem->Popups->ShowMigrationPopup();
}

void SettingsMenu::OnSocialMediaButtonClicked() {
    UiSystem->Popups->ShowSocialMediaPopup();
}

void SettingsMenu::OnSocialConnectButtonClick() {
    // One button serves both directions. Logging out asks first and is left to LogOut, the popup's
    // callback; signing in reports back through OnSignedIn or a failure message.
    if (_authenticationSystem->IsAuthenticated()) {
        UiSystem->Popups->ShowBinaryChoicePopup("UI_LOGOUT_ANDROID_TITLE", "UI_LOGOUT_ANDROID_DESCRIPTION",
                                                {this, &SettingsMenu::LogOut});
    } else {
        _authenticationSystem->Authenticate({this, &SettingsMenu::OnSignedIn},
                                            {this, [this] { ShowMessage("UI_SETTINGS_FAIL_SIGN_IN_MESSAGE"); }});
    }
}

void SettingsMenu::LogOut() {
    // The sign-off comes before the refresh, which asks the authentication system for its state.
    // The popup closed last is the question that led here.
    _authenticationSystem->SignOff();
    RefreshSocialStatus();
    UiSystem->Popups->HideCurrentPopup();
}

void SettingsMenu::OnSignedIn() {
    platform::Preferences::SetBool(IAuthenticationSystem::HasBeenAuthenticatedKey, true);
    RefreshSocialStatus();
    CheckLink();
}

// Asks the server whether the signed-in account already has a link. Success means that it has, so
// nothing is changed; an account without one arrives at OnLinkCheckFailed.
void SettingsMenu::CheckLink() {
    const Ref<CallCheckLink> call = _callFactory->Create<CallCheckLink>();
    call->SetId(_authenticationSystem->GetUserId());
    call->Call({this, [this] { ShowMessage("UI_SETTINGS_ALREADY_LINKED_MESSAGE"); }},
               {this, &SettingsMenu::OnLinkCheckFailed});
}

void SettingsMenu::OnLinkCheckFailed(CallBase& call) {
    // Only the error that says no link exists allows a new one. Another error leaves the question
    // open, so the method stops without linking and without a message.
    if (call.errorCode != ErrorCodes::SocialNetworkLinkDoesNotExist) {
        return;
    }
    const Ref<CallUpdateLink> link = _callFactory->Create<CallUpdateLink>();
    // The call joins two ids: SetIdUser takes the game's own, and SetId the one from the social
    // network.
    link->SetIdUser(_userModel->id_user);
    link->SetId(_authenticationSystem->GetUserId());
    link->SetSocialNetwork(_authenticationSystem->SocialNetworkName());
    const auto onLinked = [this] {
        // The restart is handed to the popup as its close action, not run here, so that the
        // message can be read first.
        ShowMessage("UI_SETTINGS_SUCCESS_LINKED_MESSAGE", {_restartManager, &RestartManager::Restart});
    };
    link->Call({this, onLinked}, {this, [this] { ShowMessage("UI_SETTINGS_FAIL_LINKED_MESSAGE"); }});
}

void SettingsMenu::ShowMessage(const char* key, const Action<>& onClose) {
    UiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", key, onClose);
}

} // namespace game
