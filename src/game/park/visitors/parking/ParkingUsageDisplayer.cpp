/*
 * Writes the number of visually free places on a label and picks its color. The owner must set
 * canGrow before a refresh, which reads it.
 */
#include "game/park/visitors/parking/ParkingUsageDisplayer.h"

#include "engine/core/locale/Format.h"
#include "engine/render/text/WorldLabel.h"

namespace game {

DESCRIBE(ParkingUsageDisplayer) {
    FIELDS(label, _freeColor, _fullColor);
}

void ParkingUsageDisplayer::Refresh() {
    const int places = Model()->VisuallyAvailableSlots();
    label->SetText(Format("{0:N0}", places));
    label->SetColor(places == 0 && canGrow ? _fullColor : _freeColor);
}

} // namespace game
