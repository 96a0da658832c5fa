// Not built yet: what the menus show of the managers.

#include "game/features/managers/ui/IGeneratorManagersUIService.h"

#include "engine/core/locale/Localization.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationWidget.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

// Has no widget models and levels nothing up. The one answer that depends on its input is the
// manager's name, looked up in the localized texts.
class PendingGeneratorManagersUIService : public IGeneratorManagersUIService {
public:
    Ref<IGeneratorManagerWidgetModel> GetGeneratorManagerModel(const std::string&) override { return nullptr; }
    // Builds the text's key from the id in capitals: "bob" gives "BOB_NAME".
    std::string GetManagerName(const std::string& managerId) const override {
        const std::string key = ToUpper(managerId) + "_NAME";
        // Has() is asked first, so a missing text gives an empty string whatever Get() does with
        // an unknown key.
        return Localization::Has(key, "MANAGERS") ? Localization::Get(key, "MANAGERS") : std::string();
    }
    void LevelUpGeneratorManager(const std::string&) override {}
    int UpgradeableManagersCount(eGeneratorManagerRarity rarity) const override { return 0; }
};

} // namespace

BIND_UI_SERVICE(IGeneratorManagersUIService, PendingGeneratorManagersUIService);
REGISTER(GeneratorManagerAutomatizationWidget);

} // namespace game
