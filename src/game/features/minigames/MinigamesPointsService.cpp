/*
 * Credits points to the weekday event tied to a minigame and starts their flight to the bar. The
 * event is looked up afresh on each call and the progress is kept there, so this class holds no
 * score. Progress is added before the effect starts, so the reward check at the start of the
 * flight already counts the new points.
 */
#include "game/features/minigames/MinigamesPointsService.h"

#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/MinigamesProgressParticlesUseCases.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/park/ui/world/IWorldToUIService.h"

namespace game {

DESCRIBE(MinigamesPointsService) {
    INJECT(_eventUseCases, _particles, _parkWorldToUI, _container);
}

double MinigamesPointsService::GetCurrentPoints(IMinigameController& minigame) const {
    const Ref<MinigameEventController> event = EventOf(minigame);
    return event ? event->Model()->Progress() : 0;
}

bool MinigamesPointsService::HasCompletedGamePoints(IMinigameController& minigame) const {
    const Ref<MinigameEventController> event = EventOf(minigame);
    // Reaching the maximum is enough: 50 of 50 counts as complete, 49 does not. Without an event
    // the answer is false.
    return event && event->Model()->Progress() >= event->Model()->MaxProgress();
}

void MinigamesPointsService::AddPoints(IMinigameController& minigame, double points, bool shouldShowEffects) {
    if (const Ref<MinigameEventController> event = EventOf(minigame); event && points > 0) {
        event->AddProgress(points);
    }
    if (shouldShowEffects) {
        ShowPointsEffects(minigame, points);
    }
}

void MinigamesPointsService::AddPointsFromOrigin(IMinigameController& minigame, double points, Node& origin,
                                                 bool shouldShowEffects) {
    // Effects are off here, or the points would fly twice, from the menu's pivot and from the
    // origin.
    AddPoints(minigame, points, false);
    if (shouldShowEffects && points > 0) {
        // A service registered under the template id takes precedence; the park's is the fallback.
        const Ref<IWorldToUIService> own = _container->TryResolve<IWorldToUIService>(minigame.TemplateId());
        _particles->AddProgressFromOrigin(points, minigame.TemplateId(), origin, own ? *own : *_parkWorldToUI);
    }
}

void MinigamesPointsService::ShowPointsEffects(IMinigameController& minigame, double points) {
    if (points > 0) {
        _particles->AddProgress(points, minigame.TemplateId());
    }
}

Ref<MinigameEventController> MinigamesPointsService::EventOf(IMinigameController& minigame) const {
    return _eventUseCases->GetWeekdayEventControllerForMinigame(minigame);
}

} // namespace game
