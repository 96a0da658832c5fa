/*
 * Answers an added perk amount with a log line of the perk's id and the amount its model then
 * holds.
 */
#include "game/features/managers_event/perks/PerksEventsEmitter.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/managers_event/perks/PerkBaseController.h"

namespace game {

void PerksEventsEmitter::OnPerkAmountAdded(IPerkController& perk) {
    Debug::LogFormat("#PERKS# Added perk {0} amount: {1}", perk.Model()->Id(), perk.Model()->Amount());
}

} // namespace game
