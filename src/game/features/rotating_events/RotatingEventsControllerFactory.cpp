/*
 * Builds a playable event in two steps: a model is filled from the tables, then a controller that
 * suits its type is created and initialised with it. Anything that makes the model unusable ends
 * as a null result, so callers have to test for it before they use the controller.
 */
#include "game/features/rotating_events/RotatingEventsControllerFactory.h"

#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsStaticModelService.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"

namespace game {

DESCRIBE(RotatingEventsControllerFactory) {
    INJECT(_container, _tables, _staticModelProvider);
}

Ref<RotatingEventBaseController>
RotatingEventsControllerFactory::Create(const std::string& templateId,
                                        const Ref<RotatingEventDynamicModel>& dynamicModel) const {
    const Ref<RotatingEventModel> model = CreateModel(templateId);
    if (!model) {
        return nullptr;
    }
    // The server's data has to be in the model before Initialize receives it below.
    model->data = dynamicModel;

    Ref<RotatingEventBaseController> controller;
    // Only QUEST gets the quest controller. Any other type that parses shares the classic one, but
    // the starting money further down is for CLASSIC alone.
    if (model->Type == eRotatingEventType::QUEST) {
        controller = _container->Create<QuestRotatingEventController>();
    } else {
        controller = _container->Create<ClassicRotatingEventController>();
    }
    controller->Initialize(model);
    if (model->Type == eRotatingEventType::CLASSIC) {
        controller->Progress->SetProgress(InitialMoney(model->staticModel->islandID));
    }
    // In RotatingEventsProgressSubController, SetProgress tells the listener and SetGoals does
    // not, so swapping the two would change the percentage that is reported.
    controller->Progress->SetGoals(model->staticModel->rewardGoals);
    return controller;
}

Ref<RotatingEventModel> RotatingEventsControllerFactory::CreateModel(const std::string& templateId) const {
    const Ref<RotatingEventStaticModel> event = _tables->Find(templateId);
    // An unknown template and an unknown type both end as an empty optional, so one test covers
    // the two.
    const auto eventType = event ? ParseEnum<eRotatingEventType>(event->type) : std::nullopt;
    if (!eventType) {
        return nullptr;
    }

    const Ref<RotatingEventModel> model = New<RotatingEventModel>();
    model->staticModel = event;
    model->Type = *eventType;
    model->rewards = FindRewards(event->rewards);
    model->rewardsPremium = FindRewards(event->rewardsPremium);
    if (!event->rewardToAdvertise.empty()) {
        model->rewardToAdvertise = _tables->FindReward(event->rewardToAdvertise);
    }
    // FindRewards stops early, so a shorter list betrays an unknown id: with a, b and c where b is
    // unknown, 1 is compared with 3 and there is no model. An event without free rewards is
    // refused too. The premium list is not compared and may be shorter.
    const bool hasAllFreeRewards = !event->rewards.IsEmpty() && model->rewards.Count() == event->rewards.Count();
    return hasAllFreeRewards ? model : nullptr;
}

List<Ref<RotatingEventRewardStaticModel>>
RotatingEventsControllerFactory::FindRewards(const List<std::string>& ids) const {
    List<Ref<RotatingEventRewardStaticModel>> rewards;
    for (const std::string& id : ids) {
        const Ref<RotatingEventRewardStaticModel> reward = _tables->FindReward(id);
        if (!reward) {
            // Stopping keeps reward i at the place of id i. Skipping the id would move the later
            // rewards one place forward.
            break;
        }
        rewards.Add(reward);
    }
    return rewards;
}

double RotatingEventsControllerFactory::InitialMoney(const std::string& islandId) const {
    const Ref<IslandStaticModel> island = _staticModelProvider->GetIslandStaticModel(islandId);
    // An island that is not in the tables falls back to the general starting money.
    return island ? island->initial_money : MarketConfigurationStaticModel::Tuning().initialMoney;
}

} // namespace game
