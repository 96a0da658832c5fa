/*
 * Fills a popup with the resources that a purchase lacks, and passes a press of its button on to
 * the listener. The button can be pressed only once the popup has fully grown: the show and hide
 * hooks of `InfoPopup` switch it off and on.
 */
#include "game/ui/widgets/popups/MissingResourcesPopupWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(MissingResourcesPopupWidget) {
    INJECT(_resourcesUIService);
    FIELDS(_titleLabel, _infoLabel, _resourceAmountColor);
    PARTS(_missingResourcesButton, _closeButton);
}

void MissingResourcesPopupWidget::SetData(const Ref<IResourceUIModel>& resource,
                                          const std::string& localizationFormatKey) {
    SetData(_resourcesUIService->GetPopupModel(resource, localizationFormatKey));
}

void MissingResourcesPopupWidget::SetInteractable(bool interactable) {
    _missingResourcesButton->SetInteractable(interactable);
}

void MissingResourcesPopupWidget::SubscribeToEventsInternal() {
    Listen(_missingResourcesButton->onClick, {this, &MissingResourcesPopupWidget::OnMissingResourcesButtonClicked});
    // The close button is not switched off by `SetInteractable`, so it can cut a show short.
    Listen(_closeButton->onClick, {this, &InfoPopup::Hide});
}

void MissingResourcesPopupWidget::RefreshInternal() {
    const List<Ref<IResourceUIModel>> missing = _model->MissingResources();
    // The title names just the first resource, while the text below covers them all. The list must
    // not be empty.
    const std::string resourceName = _resourcesUIService->GetResourceName(missing.First()->Resource());
    _titleLabel->SetText(Localization::GetFormatted("UI_NOT_ENOUGH_RESOURCES_TITLE_FORMAT", resourceName));
    _infoLabel->SetText(
        _resourcesUIService->GetResourcesText(missing, _model->KeyFormatLocalization(), "x", _resourceAmountColor));
}

void MissingResourcesPopupWidget::OnMissingResourcesButtonClicked() {
    // Hiding comes first, so `PreHide` has switched the button off before the listener runs, and a
    // show that the listener starts is not undone.
    Hide();
    _listener->OnMissingResourcesButtonClicked();
}

} // namespace game
