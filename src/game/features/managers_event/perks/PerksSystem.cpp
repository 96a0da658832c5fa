/*
 * Builds a controller for each record of the perk table and drives them as one group. Initialize
 * fills the map that the other methods read, so it has to come before a save is loaded. A save
 * holds the active perks with their amounts, and the ids on offer, which belong to the selection
 * service.
 */
#include "game/features/managers_event/perks/PerksSystem.h"

#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/perks/PerkControllerFactory.h"
#include "game/features/managers_event/perks/PerkSelectionService.h"
#include "game/features/managers_event/perks/PerkStaticModel.h"
#include "game/features/managers_event/perks/PerksRepository.h"

namespace game {

DESCRIBE(PerksSystem) {
    INJECT(_repository, _factory, _selectionService);
}

List<Ref<IPerkController>> PerksSystem::Perks() const {
    return _perks.Values();
}

List<Ref<IPerkController>> PerksSystem::ActivePerks() const {
    return Perks().Where([](const auto& perk) { return perk->Model()->IsActive(); });
}

void PerksSystem::Initialize() {
    // Lets Initialize run again: the old controllers are disposed before new ones take their ids.
    Dispose();
    for (const Ref<IPerkStaticModel>& staticModel : _repository->GetPerksStaticModels()) {
        _perks.Set(staticModel->Id(), _factory->CreateController(staticModel));
    }
    // A second pass, so that no perk starts while others are still missing from the map.
    for (const auto& [id, perk] : _perks) {
        perk->Initialize();
    }
}

void PerksSystem::Dispose() {
    for (const auto& [id, perk] : _perks) {
        perk->Dispose();
    }
    _perks.Clear();
}

void PerksSystem::Tick(float deltaTime) {
    for (const auto& [id, perk] : _perks) {
        perk->Tick(deltaTime);
    }
}

Ref<IPerkController> PerksSystem::Find(const std::string& perkId) const {
    return _perks.GetOr(perkId);
}

Ref<PerksSystemPersistentData> PerksSystem::GeneratePersistentData() const {
    const auto record = New<PerksSystemPersistentData>();
    for (const Ref<IPerkController>& perk : ActivePerks()) {
        record->perks.Add({perk->Model()->Id(), perk->Model()->Amount()});
    }
    record->perksToSelect = _selectionService->PerksToSelect();
    return record;
}

void PerksSystem::LoadPersistentData(const Ref<PerksSystemPersistentData>& record) {
    if (!record) {
        return;
    }
    for (const PerkPersistentData& saved : record->perks) {
        // A saved id that the table no longer has is skipped, and the rest still loads.
        if (const Ref<IPerkController> perk = Find(saved.id)) {
            perk->Model()->SetAmount(saved.amount);
        }
    }
    // Unknown ids are dropped here too, or a card could be offered for a perk without a
    // controller.
    _selectionService->LoadPersistentData(
        record->perksToSelect.Where([this](const std::string& id) { return _perks.Contains(id); }));
}

void PerksSystem::ResetPerks() {
    for (const auto& [id, perk] : _perks) {
        perk->Reset();
    }
}

} // namespace game
