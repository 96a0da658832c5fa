#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}
namespace game {

class IQuestRelatedRotatingEventUIService;
class ITokenGeneratorSlotSystem;

/// A slot for a token ride, which the park may not have yet.
class ILegendaryAssignSlotWidgetUIModel : public virtual Object {
public:
    enum class eState { ASSIGNED, FREE, LOCKED, SWAP };

    virtual std::string SlotId() const = 0;
    virtual eState State() const = 0;

    // Of its ride: none and 0 without one.
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual int Level() const = 0;

    // The evolution that brings a locked slot.
    virtual std::string LockCondition() const = 0;
    virtual Ref<Sprite> LockConditionIcon() const = 0;

    virtual bool IsInsideEventIsland() const = 0;
};
ENUM_NAMES(ILegendaryAssignSlotWidgetUIModel::eState, ASSIGNED, FREE, LOCKED, SWAP);

/// The row of the slots.
class ILegendaryAssignWidgetUIModel : public virtual Object {
public:
    virtual List<Ref<ILegendaryAssignSlotWidgetUIModel>> Slots() const = 0;
};

/// Lists the park's slots, and then as locked those that later evolutions bring.
class LegendaryAssignWidgetUIModel : public ILegendaryAssignWidgetUIModel {
public:
    /// What a slot with a ride offers.
    enum class eMode { REMOVE, SWAP };

    static void Describe(Type<LegendaryAssignWidgetUIModel>& type);

    explicit LegendaryAssignWidgetUIModel(eMode mode) : _mode(mode) {}

    List<Ref<ILegendaryAssignSlotWidgetUIModel>> Slots() const override;

private:
    Inject<Container> _container;
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    eMode _mode;
};

} // namespace game
