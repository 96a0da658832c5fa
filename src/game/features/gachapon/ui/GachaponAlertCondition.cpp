#include "game/features/gachapon/ui/GachaponAlertCondition.h"

#include "game/features/gachapon/IGachaponService.h"

namespace game {

DESCRIBE(GachaponAlertCondition) {
    INJECT(_gachaponService);
}

int GachaponAlertCondition::GetAlertAmount() {
    return _gachaponService->GachaponTickets();
}

} // namespace game
