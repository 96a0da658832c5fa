#pragma once

#include "game/features/shop/IShopUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class BuyButtonBasic;
class GeneratorManagersUISettings;
class ManagerSpinUIModel;
class PremiumMarketButton;

class ISpinShopWidgetEventsListener : public virtual Object {
public:
    virtual void OnBuyButtonClicked(const std::string& spinId) = 0;
    virtual void OnVideoButtonClicked(const std::string& spinId) = 0;
};

/// A spin and its price.
class SpinShopWidget : public BaseWidgetOf<ISpinUIModel, ISpinShopWidgetEventsListener> {
public:
    static void Describe(Type<SpinShopWidget>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;
    virtual void OnBuyButtonClicked() { _listener->OnBuyButtonClicked(_model->Id()); }
    virtual void OnBuyWithoutResourcesButtonClicked() {}

    Ref<PremiumMarketButton> _videoButton;

private:
    Ref<Image> _icon;
    Ref<BuyButtonBasic> _buyButton;
};

/// A pack of managers' cards: for gems, for a video, or waiting for its next video.
class ManagerShopWidget : public SpinShopWidget {
public:
    static void Describe(Type<ManagerShopWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;
    void OnBuyWithoutResourcesButtonClicked() override { OnBuyButtonClicked(); }

private:
    ManagerSpinUIModel& Pack() const;

    Inject<GeneratorManagersUISettings> _generatorManagersUISettings;
    Ref<Label> _nameLabel;
    Ref<Node> _buyContent;
    Ref<Node> _videoContent;
    Ref<Node> _videoRefreshContent;
    Ref<Label> _timeLabel;
    List<Ref<Label>> _counterLabels;
};

class SpinShopWidgetsPool : public WidgetPool<SpinShopWidget, ISpinUIModel, ISpinShopWidgetEventsListener> {};

} // namespace game
