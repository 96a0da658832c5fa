#include "game/park/generators/views/TicketVisualModel.h"

#include "engine/physics/Collider.h"

namespace game {

DESCRIBE(TicketVisualModel) {
    OPTIONAL_FIELDS(checkoutWaitZone, checkoutsContainer, checkoutsPoints);
}

bool TicketVisualModel::HasCheckouts(const Node& container) {
    checkoutsPoints = container.Children();
    return !checkoutsPoints.IsEmpty();
}

Ref<Node> TicketVisualModel::GetCheckoutPoint(int index) const {
    return checkoutsPoints.HasIndex(index) ? checkoutsPoints[index] : nullptr;
}

} // namespace game
