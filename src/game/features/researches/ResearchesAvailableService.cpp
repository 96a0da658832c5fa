/*
 * Decides whether researches are open by combining a server variable with the player's goals. The
 * variable is tested first, so the goals are not looked up while it is off.
 */
#include "game/features/researches/ResearchesAvailableService.h"

#include "game/features/researches/ResearchStaticModelsRepository.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(ResearchesAvailableService) {
    INJECT(_dynamicModel, _marketSystem, _repository);
}

bool ResearchesAvailableService::IsAvailable() const {
    return IsSwitchedOn() && AreGoalsReached();
}

bool ResearchesAvailableService::IsSwitchedOn() const {
    const std::string json = Trim(_dynamicModel->GetVariableString(RESEARCH_AVAILABLE_ID));
    // Case is ignored, so True and "TRUE" both count; an empty text or 1 means off.
    return EqualsIgnoreCase(json, "true") || EqualsIgnoreCase(json, "\"true\"");
}

bool ResearchesAvailableService::AreGoalsReached() const {
    const Ref<IResearchesSettingStaticModel> settings = _repository->GetSettingsStaticModel(DEFAULT_SETTINGS_ID);
    // Without a settings row there are no goals to meet.
    return !settings || _marketSystem->UserMeetRequirements(settings->GoalParameters(), settings->GoalValues());
}

} // namespace game
