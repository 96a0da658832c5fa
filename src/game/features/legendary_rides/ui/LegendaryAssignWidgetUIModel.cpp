/*
 * Builds the row of slot models, first those the park has and then locked ones up to the maximum.
 * A model of the first kind reads a slot controller and is free, assigned or offered for a swap,
 * depending on its ride and the row's mode. One of the second kind knows only its number, from
 * which it derives its id and looks up the evolution that unlocks it. Both are created through the
 * container, because they hold injected services.
 */
#include "game/features/legendary_rides/ui/LegendaryAssignWidgetUIModel.h"

#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelToken.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"

namespace game {

/// A slot that the park has.
class LegendaryAssignSlotWidgetUIModel : public ILegendaryAssignSlotWidgetUIModel {
public:
    using eMode = LegendaryAssignWidgetUIModel::eMode;

    static void Describe(Type<LegendaryAssignSlotWidgetUIModel>& type);

    // The mode comes from the row and is the same for all slots in it; it matters only once a ride
    // is assigned.
    LegendaryAssignSlotWidgetUIModel(const Ref<ITokenGeneratorSlotController>& slot, eMode mode)
        : _slot(slot), _mode(mode) {}

    std::string SlotId() const override { return _slot->Id(); }
    eState State() const override;
    Ref<Sprite> RideIcon() const override;
    int Level() const override;
    std::string LockCondition() const override { return "Arrive to Viruz Izod"; }
    Ref<Sprite> LockConditionIcon() const override { return nullptr; }
    // Depends on the current island and not on the slot, so it is the same for both kinds of slot
    // model.
    bool IsInsideEventIsland() const override { return _marketSystem->IsCurrentIslandEventIsland(); }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Ref<ITokenGeneratorSlotController> _slot;
    eMode _mode;
};

DESCRIBE(LegendaryAssignSlotWidgetUIModel) {
    INJECT(_marketSystem, _slotSystem, _rotatingEventUIService);
}

ILegendaryAssignSlotWidgetUIModel::eState LegendaryAssignSlotWidgetUIModel::State() const {
    // Tested before the mode, so an empty slot is FREE even in a row made for swapping.
    if (!_slot->HasGeneratorAssigned()) {
        return eState::FREE;
    }
    return _mode == eMode::SWAP ? eState::SWAP : eState::ASSIGNED;
}

Ref<Sprite> LegendaryAssignSlotWidgetUIModel::RideIcon() const {
    // The generator id is used only when a ride is assigned; a free slot has no icon.
    return _slot->HasGeneratorAssigned() ? _rotatingEventUIService->GetEventRideSprite(_slot->GeneratorId()) : nullptr;
}

int LegendaryAssignSlotWidgetUIModel::Level() const {
    // A free slot has level 0 and stops here, before its generator is looked up.
    if (!_slot->HasGeneratorAssigned()) {
        return 0;
    }
    // The slot knows only the generator's id, so the level is read from the controller the slot
    // system finds for it. The result is used directly, so an assigned id must be one that system
    // knows.
    return _slotSystem->FindGeneratorControllerToken(_slot->GeneratorId())->Model()->Level();
}

/// A slot that a later evolution brings. Slots count from 1.
class LockedLegendaryAssignSlotWidgetUIModel : public ILegendaryAssignSlotWidgetUIModel {
public:
    static void Describe(Type<LockedLegendaryAssignSlotWidgetUIModel>& type);

    explicit LockedLegendaryAssignSlotWidgetUIModel(int slotIndex) : _slotIndex(slotIndex) {}

    // Built from the number, as there is no slot controller to ask: number 3 gives "TOKEN_3".
    std::string SlotId() const override { return "TOKEN_" + std::to_string(_slotIndex); }
    eState State() const override { return eState::LOCKED; }
    Ref<Sprite> RideIcon() const override { return nullptr; }
    int Level() const override { return 0; }
    std::string LockCondition() const override;
    Ref<Sprite> LockConditionIcon() const override;
    bool IsInsideEventIsland() const override { return _marketSystem->IsCurrentIslandEventIsland(); }

private:
    /// Empty when no evolution has this many slots.
    Ref<MarketEvolutionModel> UnlockingEvolution() const;

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Inject<IEvolutionUIService> _evolutionUIService;
    // Counted from 1 and fixed at creation; the id and the unlocking evolution both follow from
    // it.
    int _slotIndex;
};

DESCRIBE(LockedLegendaryAssignSlotWidgetUIModel) {
    INJECT(_marketSystem, _staticModelProvider, _rotatingEventUIService, _evolutionUIService);
}

Ref<MarketEvolutionModel> LockedLegendaryAssignSlotWidgetUIModel::UnlockingEvolution() const {
    // An empty id means that no evolution unlocks this slot, and then the static models are not
    // searched.
    const std::string evolutionId = _rotatingEventUIService->GetEvolutionForSlotIndexUnlock(_slotIndex);
    return evolutionId.empty() ? nullptr : _staticModelProvider->GetMarketEvolutionFor(evolutionId);
}

std::string LockedLegendaryAssignSlotWidgetUIModel::LockCondition() const {
    const Ref<MarketEvolutionModel> evolution = UnlockingEvolution();
    // The evolution is named by its island together with its index on it. Without an evolution the
    // text is empty.
    return evolution ? _evolutionUIService->GetEvolutionName(evolution->islandId, evolution->evolutionIndex) : "";
}

Ref<Sprite> LockedLegendaryAssignSlotWidgetUIModel::LockConditionIcon() const {
    const Ref<MarketEvolutionModel> evolution = UnlockingEvolution();
    // Goes through the same lookup as the text, so name and icon belong to the same evolution, and
    // both are missing together.
    return evolution ? _evolutionUIService->GetEvolutionIcon(evolution->islandId, evolution->evolutionIndex) : nullptr;
}

DESCRIBE(LegendaryAssignWidgetUIModel) {
    INJECT(_container, _slotSystem, _rotatingEventUIService);
}

// Makes new models on every call, so callers that need the same object twice must keep the list.
List<Ref<ILegendaryAssignSlotWidgetUIModel>> LegendaryAssignWidgetUIModel::Slots() const {
    List<Ref<ILegendaryAssignSlotWidgetUIModel>> slots;
    // Keeps the order of the slot system's controllers, and lists them all even if there are more
    // than the maximum.
    for (const Ref<ITokenGeneratorSlotController>& slot : _slotSystem->Controllers()) {
        slots.Add(_container->Create<LegendaryAssignSlotWidgetUIModel>(slot, _mode));
    }
    // Fills up to the maximum. With 2 slots in the park and a maximum of 4, it adds locked slots 3
    // and 4 and stops at a count of 4. With 4 or more in the park it adds none.
    while (slots.Count() < _rotatingEventUIService->GetMaxTokenSlots()) {
        // The count is taken before the new slot is added, so one more than it is the new slot's
        // number, counted from 1.
        slots.Add(_container->Create<LockedLegendaryAssignSlotWidgetUIModel>(slots.Count() + 1));
    }
    return slots;
}

} // namespace game
