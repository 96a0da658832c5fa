#include "game/modules/shared/ui_settings/GeneralUISettingsInstaller.h"

#include "engine/scene/Assets.h"
#include "game/modules/shared/ui_settings/BonusesUISettings.h"
#include "game/modules/shared/ui_settings/CollectionsUISettings.h"
#include "game/modules/shared/ui_settings/GachaponUISettings.h"
#include "game/modules/shared/ui_settings/MinigamesUISettings.h"
#include "game/modules/shared/ui_settings/PremiumBonusesUISettings.h"
#include "game/modules/shared/ui_settings/ResourcesUISettings.h"

namespace game::modules {

void GeneralUISettingsInstaller::InstallBindings(Container& container) {
    container.BindInstance(Assets::Settings<ResourcesUISettings>());
    container.BindInstance(Assets::Settings<GachaponUISettings>());
    container.BindInstance(Assets::Settings<BonusesUISettings>());
    container.BindInstance(Assets::Settings<PremiumBonusesUISettings>());
    container.BindInstance(Assets::Settings<CollectionsUISettings>());
    container.BindInstance(Assets::Settings<MinigamesUISettings>());
}

} // namespace game::modules
