/*
 * Turns a minigame's event into the small models that the menu's widgets draw. The event and its
 * controller supply the ids and the cost type, and the container builds the widget models. The
 * rewards model is made once and shared, while the others are made anew at each call, so a caller
 * that wants a fresh one asks again.
 */
#include "game/features/minigames/ui/MinigameMenuUIModel.h"

#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/ui/MinigamePremiumBoostWidget.h"
#include "game/features/minigames/ui/MinigameProgressBarWidget.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/minigames/ui/SpecificTicketResourceWidget.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(MinigameMenuUIModel) {
    INJECT(_container, _uiService);
}

MinigameMenuUIModel::MinigameMenuUIModel(Ref<MinigameEventController> event) : _event(std::move(event)) {}

// Built here and not in the constructor, because _container is filled by injection, after
// construction.
void MinigameMenuUIModel::OnInject() {
    _rewards = _container->Create<MinigameRewardsUIModel>(_event);
}

std::string MinigameMenuUIModel::MinigameTemplateId() const {
    return _event->Model()->StaticModel()->Minigame();
}

// The controller's own id, which the menu passes on to launch the game; the template id above
// serves for the name and the info page.
std::string MinigameMenuUIModel::MinigameId() const {
    return _event->MinigameController()->Id();
}

std::string MinigameMenuUIModel::Name() const {
    return _uiService->GetName(MinigameTemplateId());
}

Ref<IProgressBarLabelModel> MinigameMenuUIModel::ProgresBarModel() const {
    return _container->Create<MinigameProgressBarUIModel>(_event);
}

Ref<IProgressBarLabelModel> MinigameMenuUIModel::ProgresBarResetModel() const {
    return _container->Create<MinigameProgressBarResetUIModel>(_event);
}

Ref<IMinigameRewardsUIModel> MinigameMenuUIModel::Rewards() const {
    return _rewards;
}

Ref<ITicketsTrackerWidgetUIModel> MinigameMenuUIModel::GeneralTicketsTracker() const {
    return _container->Create<TicketsTrackerWidgetUIModel>();
}

Ref<IResourceUIModel> MinigameMenuUIModel::SpecificTicketsResourceModel() const {
    // The minigame's cost type names the currency, so the widget shows the tickets this minigame
    // is paid with.
    const std::string currency = _event->MinigameController()->Model()->StaticModel()->ResourceCostType();
    return _container->Create<SpecificTicketResourceUIModel>(ResourceUtils::ToResource(currency));
}

Ref<IMinigamePremiumBoostWidgetUIModel> MinigameMenuUIModel::PremiumBoostModel() const {
    // Takes the same _rewards object that Rewards() hands out, so both widgets work from one
    // model.
    return _container->Create<MinigamePremiumBoostWidgetUIModel>(_event->MinigameController(), _rewards);
}

} // namespace game
