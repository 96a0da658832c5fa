#pragma once

#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace engine {
class Label;
}

namespace game {

class GalvoraButton;
class IResourcesUIService;
class IResourceUIModel;

/// What the player lacks for a purchase.
class IMissingResourcesPopupUIModel : public virtual Object {
public:
    virtual List<Ref<IResourceUIModel>> MissingResources() const = 0;

    /// The key of the sentence that the amounts go into.
    virtual std::string KeyFormatLocalization() const = 0;
};

class IMissingResourcesPopupWidgetEventsListener : public virtual Object {
public:
    virtual void OnMissingResourcesButtonClicked() = 0;
};

/// Tells the player which resource is missing, and offers to get more of it.
class MissingResourcesPopupWidget
    : public InfoPopupWidget<IMissingResourcesPopupUIModel, IMissingResourcesPopupWidgetEventsListener> {
public:
    static void Describe(Type<MissingResourcesPopupWidget>& type);

    using InfoPopupWidget::SetData;

    /// Takes the whole cost; it shows what is lacking of that.
    void SetData(const Ref<IResourceUIModel>& resource, const std::string& localizationFormatKey);
    void SetInteractable(bool interactable);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void PreShow() override { SetInteractable(false); }
    void PostShow() override { SetInteractable(true); }
    void PreHide() override { SetInteractable(false); }

private:
    void OnMissingResourcesButtonClicked();

    Inject<IResourcesUIService> _resourcesUIService;
    Ref<Label> _titleLabel;
    Ref<Label> _infoLabel;
    Ref<GalvoraButton> _missingResourcesButton;
    Ref<GalvoraButton> _closeButton;
    Color _resourceAmountColor;
};

} // namespace game
