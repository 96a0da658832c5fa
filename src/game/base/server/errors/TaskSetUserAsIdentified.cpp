/*
 * Tells the scene's `ErrorCaptureManager` that the player is known, then completes; without a
 * manager it completes all the same.
 */
#include "game/base/server/errors/TaskSetUserAsIdentified.h"

#include "engine/scene/Scene.h"
#include "game/base/server/errors/ErrorCaptureManager.h"

namespace game {

REGISTER(TaskSetUserAsIdentified);

void TaskSetUserAsIdentified::DoStart() {
    if (const Ref<ErrorCaptureManager> manager = Scenes::FindComponent<ErrorCaptureManager>()) {
        manager->NotifyUserIdentified();
    }
    Complete();
}

} // namespace game
