#pragma once

#include "game/features/minigames/ducks/DucksPersistentData.h"

namespace game {

class DuckSlotView;

/// One duck and the value that it hides.
class IDuckSlotModel : public virtual Object {
public:
    virtual int SlotIndex() const = 0;
    virtual eDuckSlotState State() const = 0;
    virtual int RealValue() const = 0;
    /// What was last fired at it; 0 while it is covered.
    virtual int TriedValue() const = 0;
    virtual List<Color> ColorsAvailable() const = 0;
};

class DuckSlotModel : public IDuckSlotModel {
public:
    int SlotIndex() const override { return slotIndex; }
    eDuckSlotState State() const override { return state; }
    int RealValue() const override { return realValue; }
    int TriedValue() const override { return triedValue; }
    List<Color> ColorsAvailable() const override;

    int slotIndex = 0;
    eDuckSlotState state = eDuckSlotState::Covered;
    int realValue = 0;
    int triedValue = 0;
};

/// Hears the player's touches on the ducks.
class IDucksSlotEventsEmitter : public virtual Object {
public:
    virtual void OnSlotSelected(int slotIndex) = 0;
    virtual void OnSlotUnselected(int slotIndex) = 0;
    virtual void OnSlotShooted(int slotIndex) = 0;
};

/// A duck of a line.
class DuckSlotController : public virtual Object {
public:
    DuckSlotController(Ref<DuckSlotModel> model, Ref<DuckSlotView> view, IDucksSlotEventsEmitter& slotEmitter);

    const IDuckSlotModel& Model() const;
    DuckSlotView& View() const;
    bool CanBeDiscovered() const;

    /// Answers whether that was its value. The view shows it once the shot has landed.
    bool Discover(int predictedValue);
    void Cover();

    DuckSlotPersistentData GeneratePersistentData() const;
    void LoadPersistentData(const DuckSlotPersistentData& record);
    std::string ToString() const;

private:
    Ref<DuckSlotModel> _model;
    Ref<DuckSlotView> _view;
};

} // namespace game
