/*
 * Draws up to three random perks that the player may still take, and hands the chosen one to the
 * perks system. A selection is generated, may be re-rolled, and is emptied by choosing from it.
 */
#include "game/features/managers_event/perks/PerkSelectionService.h"

#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/perks/PerkStaticModel.h"
#include "game/features/managers_event/perks/PerksRepository.h"

namespace game {

DESCRIBE(PerkSelectionService) {
    INJECT(_perksSystem, _repository);
}

void PerkSelectionService::ReRoll(int maxTier) {
    GenerateSelection(maxTier);
    // Must come after GenerateSelection, which allows a re-roll again.
    _canReRoll = false;
}

void PerkSelectionService::GenerateSelection(int maxTier) {
    _canReRoll = true;
    _perksToSelect.Clear();
    auto candidates =
        _repository->GetPerksStaticModels().Where([&](const auto& perk) { return IsAllowed(*perk, maxTier); });
    while (_perksToSelect.Count() < MAX_SELECTION_AMOUNT && !candidates.IsEmpty()) {
        // Each pick leaves the candidates, so no candidate is drawn twice, and the offer is
        // shorter when fewer than three are allowed.
        _perksToSelect.Add(candidates.TakeAt(Random::Range(0, candidates.Count()))->Id());
    }
}

void PerkSelectionService::SelectPerk(int index) {
    if (HasPerksToSelect()) {
        SelectPerk(_perksToSelect[std::clamp(index, 0, _perksToSelect.Count() - 1)]);
    }
}

void PerkSelectionService::SelectPerk(const std::string& perkId) {
    if (_perksToSelect.Contains(perkId)) {
        _perksSystem->Find(perkId)->AddAmount();
        // Cleared last, since perkId may refer to an entry of this very list when the choice was
        // made by index.
        _perksToSelect.Clear();
    }
}

bool PerkSelectionService::IsAllowed(const IPerkStaticModel& perk, int maxTier) const {
    // Blocking goes one way: holding a blocker bars this perk, but this perk bars the other only
    // if that one lists it.
    const bool isBlocked = perk.Blockers().Any([this](const std::string& id) { return AmountHeld(id) > 0; });
    return AmountHeld(perk.Id()) < perk.MaxAmount() && perk.Tier() <= maxTier && !isBlocked;
}

int PerkSelectionService::AmountHeld(const std::string& perkId) const {
    const Ref<IPerkController> perk = _perksSystem->Find(perkId);
    // An id that the system does not know counts as not held, so it blocks nothing.
    return perk ? perk->Model()->Amount() : 0;
}

} // namespace game
