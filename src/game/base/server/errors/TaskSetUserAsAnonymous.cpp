/*
 * Tells the scene's `ErrorCaptureManager` that the player is unknown, then completes; without a
 * manager it completes all the same.
 */
#include "game/base/server/errors/TaskSetUserAsAnonymous.h"

#include "engine/scene/Scene.h"
#include "game/base/server/errors/ErrorCaptureManager.h"

namespace game {

REGISTER(TaskSetUserAsAnonymous);

void TaskSetUserAsAnonymous::DoStart() {
    if (const Ref<ErrorCaptureManager> manager = Scenes::FindComponent<ErrorCaptureManager>()) {
        manager->NotifyUserAnonymous();
    }
    Complete();
}

} // namespace game
