/*
 * Opens the menu about vaults and supplies its model. In PreShow the menu asks the injected
 * service for a model, and each request makes a new one, so no state passes from one showing to
 * the next.
 */
#include "game/park/ui/vault/GeneratorVaultInfoMenu.h"

#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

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

} // namespace game
