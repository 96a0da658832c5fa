#pragma once

#include "game/features/managers_event/IManagersEventsService.h"

namespace game {

/// Lets the points of a special client fly to the event's card.
class ManagerEventProgressFxUseCases : public virtual Object {
public:
    void ShowEventProgressFx(const ManagerEventPointsData& points);
};

} // namespace game
