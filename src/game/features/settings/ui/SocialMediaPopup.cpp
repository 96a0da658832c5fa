/*
 * Lists the social pages from the settings as pooled buttons, and opens a page's address when its
 * button is clicked. The click travels from the widget to the popup, its listener, which reads the
 * address from the widget's own model. The buttons are built once, on initialisation, and go back
 * on disposal.
 */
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
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_settings, _buttonsParent);
}

void PopupsSystem::ShowSocialMediaPopup() {
    ShowPopup(_uiSystem->GetMenu<SocialMediaPopup>());
}

void SocialMediaPopup::InitializeInternal() {
    PopupMenu::InitializeInternal();
    for (const SocialMediaModel& page : _settings->socialMediaModels) {
        SocialMediaWidget& button = _buttons.Take(*_gameplayPool, "SocialMediaWidget", *_buttonsParent);
        // Data and listener go in before the refresh and the first click, since RefreshInternal
        // reads _model and OnClicked calls _listener. The model holds its own copy of the page.
        button.SetData(New<SocialMediaWidgetModel>(page));
        button.SetListener(this);
        button.Refresh();
    }
}

void SocialMediaPopup::DisposeInternal() {
    PopupMenu::DisposeInternal();
    // The widgets are borrowed from the gameplay pool, so the popup has to give them back.
    _buttons.ReturnAll();
}

void SocialMediaPopup::OnSocialMediaWidgetClicked(const ISocialMediaWidgetModel& model) {
    platform::Device::OpenUrl(model.Url());
}

} // namespace game
