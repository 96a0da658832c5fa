#pragma once

#include "game/features/minigames/ducks/DuckSlotController.h"
#include "game/features/minigames/ducks/DucksPersistentData.h"

namespace game {

class DuckLineView;
class SceneObjectPool;

/// A row of ducks, from left to right.
class IDuckLineModel : public virtual Object {
public:
    virtual const List<Ref<DuckSlotController>>& SlotControllers() const = 0;
};

class DuckLineModel : public IDuckLineModel {
public:
    const List<Ref<DuckSlotController>>& SlotControllers() const override;

    List<Ref<DuckSlotController>> slotControllers;
};

/// The line in play, or an earlier attempt on its shelf.
class DuckLineController : public virtual Object {
public:
    static void Describe(Type<DuckLineController>& type);

    DuckLineController(Ref<DuckLineView> view, IDucksSlotEventsEmitter& slotEmitter);

    /// Hides the values from 0 up in a random order.
    void LoadLevel(int numberOfSlots);
    void LoadLevel(const DuckLinePersistentData& record);
    /// Gives its views back to the pool.
    void Dispose();

    const List<Ref<DuckSlotController>>& Slots() const;
    /// An index beyond either end gives that end.
    DuckSlotController& SlotAt(int index) const;
    int NumberOfSlots() const;
    bool IsAllDiscovered() const;
    bool IsAnyDiscovered() const;
    bool AllSucceed() const;

    void CoverFailed();
    /// The values that are still to be found, in ascending order.
    List<int> GetRealValuesUncovered() const;

    DuckLinePersistentData GeneratePersistentData() const;
    std::string ToString() const;

private:
    DuckSlotController& CreateSlot(int value);
    int CountOf(eDuckSlotState state) const;

    Inject<SceneObjectPool> _gameplayPool;
    Ref<DuckLineModel> _model;
    Ref<DuckLineView> _view;
    Weak<IDucksSlotEventsEmitter> _slotEmitter;
};

} // namespace game
