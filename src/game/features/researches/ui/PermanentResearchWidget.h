#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class ButtonPriceReactive;
class IAssetProvider;
class IMessageBus;
class IPermanentResearchWidgetModel;

/// Hears that the player wants a research's next level.
class IPermanentResearchesEventsListener : public virtual Object {
public:
    virtual void OnUpgradeButtonClick(const IPermanentResearchWidgetModel& model) = 0;
};

/// The row of a permanent research. It is grey until its first level is bought.
class PermanentResearchWidget : public BaseWidget {
public:
    static void Describe(Type<PermanentResearchWidget>& type);

    void SetData(const Ref<IPermanentResearchWidgetModel>& model,
                 const Ref<IPermanentResearchesEventsListener>& listener);
    void Refresh();
    bool IsActive() const;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

private:
    void RefreshVisuals();
    void RefreshState();
    void OnUpgradeButtonClicked();

    Inject<IAssetProvider> _assetProvider;
    Inject<IMessageBus> _messageBus;

    Ref<Image> _background;
    Ref<Image> _icon;
    Ref<Image> _arrow;
    Ref<Label> _nameLabel;
    Ref<Label> _levelLabel;
    Ref<Label> _descriptionLabel;
    Ref<Label> _currentValueLabel;
    Ref<Label> _nextValueLabel;
    Ref<Node> _levelGroup;
    Ref<Node> _bonusInfoGroup;
    Ref<ButtonPriceReactive> _upgradeButton;

    Ref<IPermanentResearchWidgetModel> _model;
    Weak<IPermanentResearchesEventsListener> _listener;
};

} // namespace game
