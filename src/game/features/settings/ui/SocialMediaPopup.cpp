#include "game/features/settings/ui/SocialMediaPopup.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/device/Device.h"

namespace game {

DESCRIBE(SocialMediaModel) {
    FIELDS(socialIcon, socialName, socialUrl);
}

DESCRIBE(SocialMediaSettings) {
    FIELDS(socialMediaModels);
}

DESCRIBE(SocialMediaWidget) {
    FIELDS(_icon, _nameLabel);
    METHODS(OnClicked);
}

void SocialMediaWidget::RefreshInternal() {
    _icon->SetSprite(_model->Icon());
    _nameLabel->SetText(_model->Name());
}

DESCRIBE(SocialMediaPopup) {
    FIELDS(_settings, _buttonPrefab, _buttonsParent);
}

void PopupsSystem::ShowSocialMediaPopup() {
    ShowPopup(_uiSystem->GetMenu<SocialMediaPopup>());
}

void SocialMediaPopup::InitializeInternal() {
    PopupMenu::InitializeInternal();
    for (const SocialMediaModel& page : _settings->socialMediaModels) {
        const Ref<SocialMediaWidget> button = _buttons.Add(Instantiate(_buttonPrefab, _buttonsParent, _container));
        button->SetData(New<SocialMediaWidgetModel>(page));
        button->SetListener(this);
        button->Initialize();
        button->Refresh();
    }
}

void SocialMediaPopup::DisposeInternal() {
    PopupMenu::DisposeInternal();
    for (const Ref<SocialMediaWidget>& button : std::exchange(_buttons, {})) {
        button->Dispose();
        Destroy(button->GetNode());
    }
}

void SocialMediaPopup::OnSocialMediaWidgetClicked(const ISocialMediaWidgetModel& model) {
    platform::Device::OpenUrl(model.Url());
}

} // namespace game
