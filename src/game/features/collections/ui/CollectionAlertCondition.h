#pragma once

#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class ICollectionsSystem;

/// A completed collection has a reward.
class CollectionAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<CollectionAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<ICollectionsSystem> _collectionsSystem;
};

} // namespace game
