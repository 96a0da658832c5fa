/*
 * Declares what a ride card shows and reports. The model interface leaves the facts to its
 * subclass and derives availability and state from them; the subclass forwards to a ride model and
 * asks the slot system only whether the ride is assigned. Clicks leave through the listener with
 * the ride's id, and the pool ties the widget, model and listener types together.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class ITokenGeneratorSlotSystem;

/// A ride that could fill a slot.
class IBuildSpecialRideWidgetModel : public virtual Object {
public:
    // ENUM_NAMES below lists the same names, so a new state has to be added there too, and needs a
    // branch in State and a state class.
    enum class eState { AVAILABLE, NOT_AVAILABLE, ASSIGNED };

    virtual std::string RideId() const = 0;
    virtual std::string RideName() const = 0;
    virtual Ref<Sprite> RideIllustration() const = 0;
    virtual int Level() const = 0;
    virtual bool IsAssigned() const = 0;
    // Level 0 means locked, so such a ride is never available.
    bool IsAvailable() const { return Level() > 0 && !IsAssigned(); }
    eState State() const;

    // Its tokens: their icon, and how many it has of those that its next level takes.
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual int CurrentTokensAmount() const = 0;
    virtual int MaxTokensAmount() const = 0;
    virtual bool IsMaxed() const = 0;
};
ENUM_NAMES(IBuildSpecialRideWidgetModel::eState, AVAILABLE, NOT_AVAILABLE, ASSIGNED);

/// One of the tables' rides.
class BuildSpecialRideWidgetModel : public IBuildSpecialRideWidgetModel {
public:
    static void Describe(Type<BuildSpecialRideWidgetModel>& type);

    explicit BuildSpecialRideWidgetModel(const Ref<ISpecialRideUIModel>& ride) : _ride(ride) {}

    std::string RideId() const override { return _ride->RideId(); }
    std::string RideName() const override { return _ride->RideName(); }
    // The names shift here: the ride model's RideIcon is the illustration, and its TokenIcon
    // becomes RideIcon.
    Ref<Sprite> RideIllustration() const override { return _ride->RideIcon(); }
    int Level() const override { return _ride->Level(); }
    bool IsAssigned() const override;
    Ref<Sprite> RideIcon() const override { return _ride->TokenIcon(); }
    int CurrentTokensAmount() const override { return _ride->TokensCurrentLevel(); }
    // At the last level this repeats the cost of the step before, so check IsMaxed before showing
    // it as a goal.
    int MaxTokensAmount() const override { return _ride->TotalTokensCurrentLevel(); }
    bool IsMaxed() const override { return _ride->IsAtMaxLevel(); }

private:
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Ref<ISpecialRideUIModel> _ride;
};

class IBuildSpecialRideWidgetEventsListener : public virtual Object {
public:
    virtual void OnInfoButtonClicked(const std::string& rideId) = 0;
    // Carries no slot, since the card does not know it; the menu adds the slot id that it keeps.
    virtual void OnSelectButtonClicked(const std::string& rideId) = 0;
};

/// Its card.
class BuildSpecialRideWidget
    : public WidgetWithListenedStates<IBuildSpecialRideWidgetModel, IBuildSpecialRideWidgetEventsListener> {};

class BuildSpecialRideWidgetsPool
    : public WidgetPool<BuildSpecialRideWidget, IBuildSpecialRideWidgetModel, IBuildSpecialRideWidgetEventsListener> {};

} // namespace game
