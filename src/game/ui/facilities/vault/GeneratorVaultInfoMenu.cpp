/*
 * Supplies the vault's info menu with a model and opens the menu. The service creates a new model
 * on each call. The method that shows the menu is a member of GalvoraUISystem, defined here beside
 * what it opens.
 */
#include "game/ui/facilities/vault/GeneratorVaultInfoMenu.h"

#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/installers/UIServices.h"

namespace game::ui {

class GeneratorVaultInfoMenuUIModel : public IGeneratorVaultInfoMenuUIModel {};

class GeneratorVaultInfoMenuUIService : public IGeneratorVaultInfoMenuUIService {
public:
    Ref<IGeneratorVaultInfoMenuUIModel> GetMenuUIModel() override { return New<GeneratorVaultInfoMenuUIModel>(); }
};

BIND_UI_SERVICE(IGeneratorVaultInfoMenuUIService, GeneratorVaultInfoMenuUIService);

DESCRIBE(GeneratorVaultInfoMenu) {
    INJECT(_uiService);
}

void GalvoraUISystem::ShowGeneratorVaultInfoMenu() {
    ShowMenu(GetMenu<GeneratorVaultInfoMenu>());
}

} // namespace game::ui
