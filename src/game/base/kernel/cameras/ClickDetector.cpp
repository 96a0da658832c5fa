/*
 * Raises `OnClicked` for a collider press when no input module is current or the current one
 * allows this node.
 */
#include "game/base/kernel/cameras/ClickDetector.h"

#include "engine/ui/events/EventSystem.h"

namespace game {

DESCRIBE(ClickDetector) {
    FIELDS(OnClicked);
}

void ClickDetector::OnColliderClick() {
    const Ref<InputModule> filter = EventSystem::CurrentModule();
    if (!filter || filter->Allows(GetNode(), InputModule::Step::Press)) {
        OnClicked.Invoke();
    }
}

} // namespace game
