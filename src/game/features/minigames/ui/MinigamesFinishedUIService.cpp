/*
 * Builds the model that an end screen reads about a minigame's event, and unloads the minigame
 * when asked. GetUIModel hands the event's id to the container, which creates the model with its
 * injected systems. OnInject then looks the event up, and the getters read name, icon and progress
 * through it.
 */
#include "game/features/minigames/ui/MinigamesFinishedUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/minigames/ui/MinigamesUISettings.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(MinigamesFinishedUIModel) {
    INJECT(_weekdayEventsSystem, _uiService, _uiSettings);
}

MinigamesFinishedUIModel::MinigamesFinishedUIModel(std::string weekdayEventId)
    : _weekdayEventId(std::move(weekdayEventId)) {}

// The lookup waits until the injected system is there; the constructor can only keep the id.
void MinigamesFinishedUIModel::OnInject() {
    _event = _weekdayEventsSystem->Find(_weekdayEventId).As<MinigameEventController>();
}

Ref<Sprite> MinigamesFinishedUIModel::EventIcon() const {
    return _event ? _uiSettings->GetSettings(TemplateId())->cutIcon : nullptr;
}

std::string MinigamesFinishedUIModel::EventName() const {
    return _event ? _uiService->GetName(TemplateId()) : "";
}

bool MinigamesFinishedUIModel::IsEventCompleted() const {
    // Reaching the maximum is enough, and points beyond it count too: 120 of 100 is completed.
    return _event && _event->Model()->Progress() >= _event->Model()->MaxProgress();
}

// Needs _event, so the callers test it first.
std::string MinigamesFinishedUIModel::TemplateId() const {
    return _event->Model()->StaticModel()->Minigame();
}

DESCRIBE(MinigamesFinishedUIService) {
    INJECT(_container, _minigamesSystem);
}

Ref<IMinigamesFinishedUIModel> MinigamesFinishedUIService::GetUIModel(const std::string& weekdayEventId) const {
    return _container->Create<MinigamesFinishedUIModel>(weekdayEventId);
}

void MinigamesFinishedUIService::FinishMinigame() {
    StartRoutine(*this, _minigamesSystem->UnloadMinigame());
}

BIND_UI_SERVICE(IMinigamesFinishedUIService, MinigamesFinishedUIService);

} // namespace game
