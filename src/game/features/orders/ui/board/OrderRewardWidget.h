/*
 * Declares a reward's model, its widget and the pool that supplies such widgets. An order's card
 * gives the pool its list of reward models, and the pool shows widgets for them.
 */
#pragma once

#include "game/features/orders/IOrderStaticModel.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;
class IResourcesUIService;
class MarketGameStaticModel;

/// One reward on an order's card.
class IOrderRewardWidgetUIModel : public virtual Object {
public:
    // May be null when a spin or its view is not found.
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string AmountLabel() const = 0;
    virtual Color AmountColor() const = 0;
};

class OrderRewardWidgetUIModel : public IOrderRewardWidgetUIModel {
public:
    static void Describe(Type<OrderRewardWidgetUIModel>& type);

    explicit OrderRewardWidgetUIModel(const Ref<IOrderRewardStaticModel>& reward) : _reward(reward) {}

    Ref<Sprite> Icon() const override;
    std::string AmountLabel() const override;
    Color AmountColor() const override;

private:
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<IAssetProvider> _assetProvider;
    // Shared with the order's data, and read on each call instead of being copied into fields.
    Ref<IOrderRewardStaticModel> _reward;
};

/// A picture over its amount.
class OrderRewardWidget : public BaseWidgetOf<IOrderRewardWidgetUIModel> {
public:
    static void Describe(Type<OrderRewardWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    // Brings the event of each passing second, which makes the widget refresh itself.
    Inject<IMessageBus> _messageBus;
    Ref<Image> _rewardImage;
    Ref<Label> _rewardAmountLabel;
};

// A named type without additions, so that it can be registered and placed as a part of the order
// states.
class OrderRewardWidgetPool : public WidgetPool<OrderRewardWidget, IOrderRewardWidgetUIModel> {};

} // namespace game
