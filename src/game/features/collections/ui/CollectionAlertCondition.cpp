/*
 * Shows the badge while at least one collection's reward can be claimed; the final reward does not
 * count.
 */
#include "game/features/collections/ui/CollectionAlertCondition.h"

#include "game/features/collections/ICollectionsSystem.h"

namespace game {

DESCRIBE(CollectionAlertCondition) {
    INJECT(_collectionsSystem);
}

bool CollectionAlertCondition::ShouldBadgeBeVisible() {
    return _collectionsSystem->CanClaimAnyReward();
}

} // namespace game
