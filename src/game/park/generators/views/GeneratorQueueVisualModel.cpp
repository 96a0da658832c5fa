#include "game/park/generators/views/GeneratorQueueVisualModel.h"

#include "game/park/generators/views/TemplateSearch.h"

namespace game {

DESCRIBE(GeneratorQueueVisualModel) {
    OPTIONAL_FIELDS(queueContainer, queuePoints, ticketPosition, leaveCabinPosition);
}

void GeneratorQueueVisualModel::RefreshReferences() {
    queuePoints = queueContainer ? queueContainer->Children() : WithoutMissing(queuePoints);
    FillIfMissing(ticketPosition, GetNode().Find("TicketPosition"));
}

} // namespace game
