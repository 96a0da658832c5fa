/*
 * Sets out what a card can ask about its order, apart from where the answers come from. The faces
 * and the pool work with the interface, while OrderWidgetUIModel answers from the slot and the
 * injected services. The link between the two is the slot's id: the pool finds cards by it, and
 * the model finds its slot by it.
 */
#pragma once

#include "game/features/orders/ui/OrdersUISettings.h"

namespace game {

class IAssetProvider;
class IOrderBoosterSystem;
class IOrderRewardWidgetUIModel;
class IOrderSlotController;
class IOrderSystem;
class IProgressBarLabelModel;
class IResourcesUIService;
class IResourceUIModel;
class OrderBoostersUseCases;
class OrderUseCases;

/// What an order's card shows.
class IOrderWidgetUIModel : public virtual Object {
public:
    // Each value has a face in OrderStates.h. A new one needs a face there, a name in ENUM_NAMES
    // below and a branch in State().
    enum class eState { AVAILABLE, WORKING, COMPLETED, HIDDEN };

    /// The id of its slot.
    virtual std::string OrderId() const = 0;
    virtual eState State() const = 0;
    virtual eOrderType OrderType() const = 0;
    virtual List<Ref<IOrderRewardWidgetUIModel>> Rewards() const = 0;
    virtual int StarsCost() const = 0;
    /// In seconds.
    virtual float OrderTotalTime() const = 0;
    virtual Ref<IProgressBarLabelModel> WorkingProgressBarModel() const = 0;
    virtual std::string DialogText() const = 0;
    virtual Color DialogColor() const = 0;
    virtual Ref<Sprite> CharacterBackground() const = 0;
    virtual Ref<Sprite> CharacterIcon() const = 0;
    // The price in gems to end the work at once.
    virtual Ref<IResourceUIModel> CostCompleteOrder() const = 0;
    virtual bool HasSpeedBoosterActive() const = 0;
    // Has a meaning for the player only while HasSpeedBoosterActive() is true.
    virtual float SpeedBoosterMultiplier() const = 0;
};
ENUM_NAMES(IOrderWidgetUIModel::eState, AVAILABLE, WORKING, COMPLETED, HIDDEN);

/// Whichever order a slot holds now.
class OrderWidgetUIModel : public IOrderWidgetUIModel {
public:
    static void Describe(Type<OrderWidgetUIModel>& type);

    // Only keeps the id. The slot is first looked up when a getter needs it.
    explicit OrderWidgetUIModel(std::string orderId) : _orderId(std::move(orderId)) {}

    // Needs no slot, so the pool can compare ids without a lookup in the order system.
    std::string OrderId() const override { return _orderId; }
    eState State() const override;
    eOrderType OrderType() const override;
    List<Ref<IOrderRewardWidgetUIModel>> Rewards() const override;
    int StarsCost() const override;
    float OrderTotalTime() const override;
    Ref<IProgressBarLabelModel> WorkingProgressBarModel() const override;
    std::string DialogText() const override;
    Color DialogColor() const override;
    Ref<Sprite> CharacterBackground() const override;
    Ref<Sprite> CharacterIcon() const override;
    Ref<IResourceUIModel> CostCompleteOrder() const override;
    bool HasSpeedBoosterActive() const override;
    float SpeedBoosterMultiplier() const override;

private:
    Ref<IOrderSlotController> Slot() const;

    Inject<Container> _container;
    Inject<OrdersUISettings> _settings;
    Inject<IOrderSystem> _orderSystem;
    Inject<IAssetProvider> _assetProvider;
    Inject<OrderUseCases> _orderUseCases;
    Inject<IOrderBoosterSystem> _boosterSystem;
    Inject<OrderBoostersUseCases> _boostersUseCases;
    Inject<IResourcesUIService> _resourcesUIService;
    // Set once, so a model stays with its slot for life, while the order in that slot may change.
    std::string _orderId;
};

} // namespace game
