/*
 * Looks the manager up by id at each call and derives the fragment texts and the progress from
 * what it finds. The id has to belong to a manager the system knows, because the result of the
 * lookup is dereferenced at once.
 */
#include "game/features/managers/ui/GeneratorManagerUIModelBase.h"

#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(GeneratorManagerUIModelBase) {
    INJECT(_container, _service, _managersSystem, _useCases);
}

GeneratorManagerUIModelBase::GeneratorManagerUIModelBase(const Ref<IGeneratorManagerController>& manager)
    : _id(manager->Model()->StaticModel()->Id()) {}

const IGeneratorManagerModel& GeneratorManagerUIModelBase::Manager() const {
    return *_managersSystem->Find(_id)->Model();
}

std::string GeneratorManagerUIModelBase::FragmentsText() const {
    return NumberUtils::ToReadableValue(Manager().Fragments());
}

std::string GeneratorManagerUIModelBase::NeededFragmentsText() const {
    return NumberUtils::ToReadableValue(Manager().FragmentsLevelUpCost());
}

float GeneratorManagerUIModelBase::FragmentsProgress() const {
    // The casts keep the fraction: 3 fragments of 10 give 0.3, where whole numbers would give 0.
    // The ratio is not capped, so 15 of 10 give 1.5.
    return static_cast<float>(Manager().Fragments()) / static_cast<float>(Manager().FragmentsLevelUpCost());
}

} // namespace game
