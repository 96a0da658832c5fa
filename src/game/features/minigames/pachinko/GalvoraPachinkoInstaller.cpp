#include "game/features/minigames/pachinko/GalvoraPachinkoInstaller.h"

#include "engine/scene/Assets.h"
#include "game/features/minigames/pachinko/PachinkoMinigameController.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/board/BoardsTemplatesService.h"

namespace game {

void GalvoraPachinkoInstaller::InstallBindings(Container& container) {
    container.Bind<PachinkoUseCases>();
    container.BindInstance(Assets::Load<PachinkoMinigameController::Settings>("PachinkoMinigameSettings"));
    container.BindInstance(Assets::Load<BoardsTemplatesService::Settings>("PachinkoBoardsSettings"));
}

} // namespace game
