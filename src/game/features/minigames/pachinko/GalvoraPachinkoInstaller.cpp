/*
 * Loads four settings assets and binds them, along with the pachinko's use cases, into the
 * container it is given.
 */
#include "game/features/minigames/pachinko/GalvoraPachinkoInstaller.h"

#include "engine/scene/Assets.h"
#include "game/features/minigames/pachinko/PachinkoMinigameController.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/balls/ControlConfigurationService.h"
#include "game/features/minigames/pachinko/board/BoardsTemplatesService.h"
#include "game/features/minigames/pachinko/slots/RewardsDataService.h"

namespace game {

namespace {

struct PachinkoSettingsInstaller {
    static void InstallBindings(Container& container) {
        // The assets are loaded by name while the bindings are made, so an asset that is renamed
        // must be renamed here too.
        container.BindInstance(Assets::Load<ControlConfigurationService::Settings>("PachinkoControlSettings"));
        container.BindInstance(Assets::Load<RewardsDataService::Settings>("PachinkoSlotsSettings"));
        container.BindInstance(Assets::Load<PachinkoMinigameController::Settings>("PachinkoMinigameSettings"));
        // PachinkoDifficultySubController asks for these settings by type, to learn how many
        // boards it can draw from.
        container.BindInstance(Assets::Load<BoardsTemplatesService::Settings>("PachinkoBoardsSettings"));
    }
};

} // namespace

void GalvoraPachinkoInstaller::InstallBindings(Container& container) {
    container.Install<PachinkoSettingsInstaller>();
    container.Bind<PachinkoUseCases>();
}

} // namespace game
