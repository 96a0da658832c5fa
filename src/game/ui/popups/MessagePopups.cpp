/*
 * Fills and shows the message popups and a few relatives. Each Show method of PopupsSystem gets
 * its menu from the UI system, puts in the texts and callbacks where the popup has them, and then
 * passes it to ShowPopup. Message and choice popups take keys, while GenericPopup takes finished
 * text. The quantities popup also leaves a mark in the preferences, which CanShowQuantitiesPopup
 * reads.
 */
#include "game/ui/popups/MessagePopups.h"

#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

constexpr const char* QuantitiesShownKey = "QUANTITIES_POPUP_SHOWN";
constexpr const char* ErrorSound = "ui_error";

void ShowKey(Label& label, const std::string& key) {
    // An empty key blanks the label, so no earlier text stays on it.
    if (key.empty()) {
        label.SetText({});
    } else {
        label.SetKey(key);
    }
}

} // namespace

DESCRIBE(MessagePopup) {
    FIELDS(_titleLabel, _descriptionLabel);
}

void MessagePopup::SetTitleKey(const std::string& key) {
    ShowKey(*_titleLabel, key);
}

void MessagePopup::SetDescriptionKey(const std::string& key) {
    ShowKey(*_descriptionLabel, key);
}

REGISTER(LabelPopup);

Sequence PopupsSystem::ShowLabelPopup(const std::string& title, const std::string& description,
                                      const Action<>& onClose) {
    LabelPopup& popup = _uiSystem->GetMenu<LabelPopup>();
    popup.SetTitleKey(title);
    popup.SetDescriptionKey(description);
    // Set on every call, so a popup that is used again cannot run the callback of an earlier
    // caller.
    popup.OnClose = onClose;
    return ShowPopup(popup);
}

Sequence PopupsSystem::ShowErrorPopup() {
    _uiSystem->GetMenu<LabelPopup>().PlayErrorSound();
    return ShowLabelPopup("ERROR_TITLE", "ERROR_DESCRIPTION");
}

void LabelPopup::PlayErrorSound() {
    _audioSystem->Play(ErrorSound);
}

void LabelPopup::OnAndroidBackButtonClicked() {
    // The base class goes first here; BinaryChoicePopup does it the other way round.
    MessagePopup::OnAndroidBackButtonClicked();
    OnClose();
}

REGISTER(GenericPopup);

void PopupsSystem::ShowGenericPopup(const std::string& title, const std::string& description, const Action<>& onClose) {
    GenericPopup& popup = _uiSystem->GetMenu<GenericPopup>();
    popup.SetData(title, description);
    popup.OnClose = onClose;
    ShowPopup(popup);
}

void GenericPopup::SetData(const std::string& title, const std::string& message) {
    _titleLabel->SetText(title);
    _descriptionLabel->SetText(message);
}

DESCRIBE(BinaryChoicePopup) {
    FIELDS(_acceptButton);
}

void PopupsSystem::ShowBinaryChoicePopup(const std::string& titleKey, const std::string& descriptionKey,
                                         const Action<>& onAccept, const Action<>& onCancel) {
    BinaryChoicePopup& popup = _uiSystem->GetMenu<BinaryChoicePopup>();
    popup.SetTitleKey(titleKey);
    popup.SetDescriptionKey(descriptionKey);
    popup.OnAccept = onAccept;
    popup.OnCancel = onCancel;
    ShowPopup(popup);
}

void BinaryChoicePopup::SubscribeToEventsInternal() {
    MessagePopup::SubscribeToEventsInternal();
    // Only the accept button is wired here. Cancelling comes through the back key.
    Listen(_acceptButton->onClick, {this, &BinaryChoicePopup::OnAcceptButtonClicked});
}

void BinaryChoicePopup::OnAcceptButtonClicked() {
    // Set before the callback, so that OnAccept already sees the answer. Nothing here closes the
    // popup.
    HasAccepted = true;
    OnAccept();
}

void BinaryChoicePopup::OnAndroidBackButtonClicked() {
    HasAccepted = false;
    // Runs before the base class handles the key, with HasAccepted already false.
    OnCancel();
    MessagePopup::OnAndroidBackButtonClicked();
}

REGISTER(WaitingServerResponsePopup);

Sequence PopupsSystem::ShowWaitingServerResponsePopup() {
    return ShowPopup(_uiSystem->GetMenu<WaitingServerResponsePopup>());
}

bool PopupsSystem::IsWaitingServerResponsePopupCurrent() const {
    // The cast gives nothing when another kind of popup is current, which makes the answer false.
    return static_cast<bool>(CurrentPopup().As<WaitingServerResponsePopup>());
}

REGISTER(QuantitiesPopup);

bool PopupsSystem::CanShowQuantitiesPopup() const {
    return !QuantitiesPopup::HasBeenShownBefore();
}

PopupMenu& PopupsSystem::ShowQuantitiesPopup() {
    QuantitiesPopup& popup = _uiSystem->GetMenu<QuantitiesPopup>();
    ShowPopup(popup);
    // The showing is recorded as soon as ShowPopup returns, without regard to how the player
    // closes it. The method does not look at the mark itself, so callers ask
    // CanShowQuantitiesPopup first.
    QuantitiesPopup::MarkAsShown();
    return popup;
}

bool QuantitiesPopup::HasBeenShownBefore() {
    return platform::Preferences::GetInt(QuantitiesShownKey) == 1;
}

void QuantitiesPopup::MarkAsShown() {
    platform::Preferences::SetInt(QuantitiesShownKey, 1);
}

} // namespace game
