#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class ITokenGeneratorSlotSystem;

/// A ride that could fill a slot.
class IBuildSpecialRideWidgetModel : public virtual ISpecialRideUIModel {
public:
    enum class eState { AVAILABLE, NOT_AVAILABLE, ASSIGNED };

    virtual bool IsAssigned() const = 0;
    bool IsAvailable() const { return Level() > 0 && !IsAssigned(); }
    eState State() const;
};
ENUM_NAMES(IBuildSpecialRideWidgetModel::eState, AVAILABLE, NOT_AVAILABLE, ASSIGNED);

class BuildSpecialRideWidgetModel : public IBuildSpecialRideWidgetModel, public SpecialRideUIModel {
public:
    static void Describe(Type<BuildSpecialRideWidgetModel>& type);

    using SpecialRideUIModel::SpecialRideUIModel;

    bool IsAssigned() const override;

private:
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
};

class IBuildSpecialRideWidgetEventsListener : public virtual Object {
public:
    virtual void OnInfoButtonClicked(const std::string& rideId) = 0;
    virtual void OnSelectButtonClicked(const std::string& rideId) = 0;
};

/// Its card.
class BuildSpecialRideWidget
    : public WidgetWithListenedStates<IBuildSpecialRideWidgetModel, IBuildSpecialRideWidgetEventsListener> {};

class BuildSpecialRideWidgetsPool
    : public WidgetPool<BuildSpecialRideWidget, IBuildSpecialRideWidgetModel, IBuildSpecialRideWidgetEventsListener> {};

} // namespace game
