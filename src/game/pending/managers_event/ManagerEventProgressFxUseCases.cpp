// Not built yet: nothing flies.
#include "game/features/managers_event/ManagerEventProgressFxUseCases.h"

namespace game {

void ManagerEventProgressFxUseCases::ShowEventProgressFx(const ManagerEventPointsData& points) {}

} // namespace game
