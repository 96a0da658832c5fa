/*
 * Provides the figures for the popup that offers another round and performs its two choices,
 * playing on or leaving. The service finds the event for a minigame and builds a model on it; the
 * model then reads prices, tries, rewards and progress from the event's controller and the
 * injected services. PlayAgain works on the minigame being played, not on the id that the popup
 * was opened with.
 */
#include "game/features/minigames/ui/MinigamePlayAgainMenuUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/tickets/MinigamesTicketsUseCases.h"
#include "game/features/minigames/ui/MinigameProgressBarWidget.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(MinigamePlayAgainMenuUIModel) {
    INJECT(_container, _uiService, _resourcesUIService, _ticketsUseCases);
}

MinigamePlayAgainMenuUIModel::MinigamePlayAgainMenuUIModel(Ref<MinigameEventController> event)
    : _event(std::move(event)) {}

std::string MinigamePlayAgainMenuUIModel::MinigameId() const {
    return _event->MinigameController()->Id();
}

Ref<Sprite> MinigamePlayAgainMenuUIModel::Illustration() const {
    return _uiService->GetMinigameIllustration(_event->MinigameController()->TemplateId());
}

Ref<IResourceUIModel> MinigamePlayAgainMenuUIModel::Cost() const {
    // The price is always one general ticket; Tries shows what that one ticket yields.
    return _resourcesUIService->GetResourceUIModel(eResource::MINIGAMES_TICKETS, 1);
}

Ref<IResourceUIModel> MinigamePlayAgainMenuUIModel::Tries() const {
    // The minigame's static model names its own currency, and the conversion rate becomes the
    // amount shown. At a rate of three, one general ticket is displayed as three tries.
    const std::string currency = _event->MinigameController()->Model()->StaticModel()->ResourceCostType();
    return _resourcesUIService->GetResourceUIModel(ResourceUtils::ToResource(currency),
                                                   _ticketsUseCases->GetConversionRate(currency));
}

Ref<IMinigameRewardsUIModel> MinigamePlayAgainMenuUIModel::Rewards() const {
    return _container->Create<MinigameRewardsUIModel>(_event);
}

double MinigamePlayAgainMenuUIModel::CurrentProgressAmount() const {
    // Passes the same flag as MaxProgressAmount. The two must stay alike, or the labels on either
    // side of the slash could describe different goals.
    return _uiService->GetCurrentProgressToNextGoal(*_event->Model(), false);
}

double MinigamePlayAgainMenuUIModel::MaxProgressAmount() const {
    return _uiService->GetRequiredProgressToNextGoal(*_event->Model(), false);
}

Ref<IProgressBarLabelModel> MinigamePlayAgainMenuUIModel::ProgressBarModel() const {
    return _container->Create<MinigameProgressBarUIModel>(_event);
}

DESCRIBE(MinigamePlayAgainMenuUIService) {
    INJECT(_container, _uiSystem, _minigamesSystem, _ticketsUseCases, _eventUseCases);
}

Ref<IMinigamePlayAgainMenuUIModel> MinigamePlayAgainMenuUIService::GetMenuUIModel(const std::string& minigameId) const {
    const Ref<MinigameEventController> event = _eventUseCases->GetWeekdayEventControllerForMinigame(minigameId);
    // The model's getters use the event without testing it, so a missing event has to stop here.
    // The menu accepts the null and skips its refresh.
    if (!event) {
        Debug::LogError("Could not find weekday event for minigame id: " + minigameId);
        return nullptr;
    }
    return _container->Create<MinigamePlayAgainMenuUIModel>(event);
}

void MinigamePlayAgainMenuUIService::ShowMissingResourcesMenu(const std::string& minigameId) {
    _uiSystem->ShowMinigameMissingResourcesMenu(minigameId);
}

void MinigamePlayAgainMenuUIService::ExitMinigame() {
    // The second hide waits for the first to finish. Started together, both could find this popup
    // on top and leave the minigame's menu open.
    _uiSystem->HideTopMostMenu({this, [this] { _uiSystem->HideTopMostMenu(); }});
}

void MinigamePlayAgainMenuUIService::PlayAgain() {
    // With no minigame being played, no ticket is converted, but the popup still closes.
    if (const Ref<IMinigameController> minigame = _minigamesSystem->PlayingMinigame()) {
        _ticketsUseCases->TryConvertGeneralTicket(minigame->Model()->StaticModel()->ResourceCostType());
        // Told after the conversion, so that the minigame reacts to its tickets as they stand
        // afterwards.
        minigame->OnResourceConverted();
    }
    _uiSystem->HideTopMostMenu();
}

BIND_UI_SERVICE(IMinigamePlayAgainMenuUIService, MinigamePlayAgainMenuUIService);

} // namespace game
