/*
 * Declares what a booster's card can ask for, and the model that answers from the order systems.
 * The model is made for one booster id and looks the rest up when asked. Both the time label and
 * the slider are derived from the same private TimeLeft, so they agree with each other.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IOrderBoosterStaticModel;
class IOrderBoosterSystem;
class IOrderSystem;
class IResourcesUIService;
class IResourceUIModel;
class OrderBoostersUseCases;

/// What a booster's card shows. Times are in seconds.
class IOrderPremiumBoosterWidgetUIModel : public virtual Object {
public:
    // Picks the face of the card; each value has its own state widget.
    enum class eState { PURCHASABLE, IN_PROGRESS, LOCKED };

    virtual std::string Id() const = 0;
    virtual eState State() const = 0;
    virtual std::string BoosterLabel() const = 0;
    virtual int Duration() const = 0;
    virtual int ActiveTimeLeft() const = 0;
    /// The part that is still to run.
    virtual float ActiveProgress() const = 0;
    virtual Ref<IResourceUIModel> Cost() const = 0;
    /// Why it cannot be bought now.
    virtual std::string LockInfo() const = 0;
};
ENUM_NAMES(IOrderPremiumBoosterWidgetUIModel::eState, PURCHASABLE, IN_PROGRESS, LOCKED);

class OrderPremiumBoosterWidgetUIModel : public IOrderPremiumBoosterWidgetUIModel {
public:
    static void Describe(Type<OrderPremiumBoosterWidgetUIModel>& type);

    explicit OrderPremiumBoosterWidgetUIModel(std::string id) : _id(std::move(id)) {}

    std::string Id() const override { return _id; }
    eState State() const override;
    std::string BoosterLabel() const override;
    int Duration() const override;
    int ActiveTimeLeft() const override { return ToInt(TimeLeft()); }
    // With 30 seconds left of 120 this is 0.25, and it is 0 when the booster is not running. The
    // duration is the rounded one and must not be zero.
    float ActiveProgress() const override { return TimeLeft() / static_cast<float>(Duration()); }
    Ref<IResourceUIModel> Cost() const override;
    std::string LockInfo() const override;

private:
    Ref<IOrderBoosterStaticModel> Booster() const;
    float TimeLeft() const;

    Inject<IOrderSystem> _orderSystem;
    Inject<IOrderBoosterSystem> _boosterSystem;
    Inject<OrderBoostersUseCases> _boostersUseCases;
    Inject<IResourcesUIService> _resourcesUIService;
    // The model's only data of its own; it is fixed at construction.
    std::string _id;
};

} // namespace game
