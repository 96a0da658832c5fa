#include "game/park/generators/views/Table.h"

namespace game {

DESCRIBE(Table) {
    FIELDS(entryPoint, chairs, index);
    OPTIONAL_FIELDS(food, ambientSound);
    METHODS(Use, Free);
}

void Table::SetAudible(bool isAudible) {
    if (ambientSound) {
        ambientSound->SetActive(isAudible);
    }
}

} // namespace game
