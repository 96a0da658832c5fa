#include "game/park/visitors/parking/ParkingUsageDisplayer.h"

#include "engine/core/locale/Format.h"
#include "engine/render/text/WorldLabel.h"

namespace game {

DESCRIBE(ParkingUsageDisplayer) {
    FIELDS(label);
}

void ParkingUsageDisplayer::Refresh() {
    label->SetText(Format("{0:N0}", Model()->VisuallyAvailableSlots()));
}

} // namespace game
