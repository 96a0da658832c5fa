/*
 * States and level come from asking the UI service with _id at the time of the call, so a level
 * gained since then shows at the next refresh without a new model.
 */
#include "game/features/managers/ui/GeneratorManagerAutomatizationUIModels.h"

#include "engine/core/locale/Localization.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"

namespace game {

IGeneratorManagerAutomatizationArrowWidgetUIModel::eState
GeneratorManagerAutomatizationArrowWidgetUIModel::State() const {
    return _service->HasAutomationUnlocked(_id) ? eState::ACTIVE : eState::DISABLED;
}

IGeneratorManagerAutomatizationWidgetUIModel::eState GeneratorManagerAutomatizationWidgetUIModel::State() const {
    return _service->HasAutomationUnlocked(_id) ? eState::ACTIVE : eState::DISABLED;
}

Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel>
GeneratorManagerAutomatizationWidgetUIModel::ArrowWidgetModel() const {
    // The arrow model gets the same id and makes the same test as State() above, so the two agree.
    return _container->Create<GeneratorManagerAutomatizationArrowWidgetUIModel>(_id);
}

std::string GeneratorManagerAutomatizationWidgetUIModel::AtLevelText() const {
    return Localization::GetFormatted("UI_AUTOMATION_AT_LVL_FORMAT", _service->GetManagerAutomationUnlockLevel(_id));
}

} // namespace game
