#pragma once

#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"

namespace game {

class IRotatingEventQuestsSystem;

/// What the models of an event's screens read from. They keep nothing of their own.
class RotatingEventUIModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventUIModel>& type);

protected:
    RotatingEventBaseController& CurrentEvent() const { return *_rotatingEventsService->eventController(); }
    std::string CurrentRideId() const { return _uiService->GetCurrentEventTokenGeneratorId(); }
    Ref<Sprite> SpriteNamed(const std::string& name) const;

    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventQuestsSystem> _questsSystem;
    Inject<IQuestRelatedRotatingEventUIService> _uiService;
};

} // namespace game
