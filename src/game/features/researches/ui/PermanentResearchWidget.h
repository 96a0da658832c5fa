#pragma once

#include "game/features/researches/ui/PermanentResearchWidgetModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class ButtonPriceReactive;
class IAssetProvider;

/// Hears that the player wants a research's next level.
class IPermanentResearchesEventsListener : public virtual Object {
public:
    virtual void OnUpgradeButtonClick(const IPermanentResearchWidgetModel& model) = 0;
};

/// The row of a permanent research. It is grey until its first level is bought.
class PermanentResearchWidget : public BaseWidgetOf<IPermanentResearchWidgetModel, IPermanentResearchesEventsListener> {
public:
    static void Describe(Type<PermanentResearchWidget>& type);

    bool IsActive() const { return _model->Level() > 0; }

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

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
};

} // namespace game
