#include "game/modules/shared/ui_settings/GeneralUISettingsInstaller.h"

#include "engine/scene/Assets.h"
#include "game/modules/shared/ui_settings/BonusesUISettings.h"
#include "game/modules/shared/ui_settings/CollectionsUISettings.h"
#include "game/modules/shared/ui_settings/GachaponUISettings.h"
#include "game/modules/shared/ui_settings/MinigamesUISettings.h"
#include "game/modules/shared/ui_settings/PremiumBonusesUISettings.h"
#include "game/modules/shared/ui_settings/ResourcesUISettings.h"
#include "game/ui/core/looks/NewIslandMenuUISettings.h"
#include "game/ui/core/looks/OrdersUISettings.h"
#include "game/ui/core/looks/RankingUISettings.h"
#include "game/ui/core/looks/RewardsMenuUISettings.h"
#include "game/ui/core/looks/SeasonPassUISettings.h"
#include "game/ui/core/looks/SelectableTokenColorUISettings.h"
#include "game/ui/core/looks/WorldMapUISettings.h"
#include "game/ui/facilities/generators/GeneratorUISettings.h"

namespace game::modules {

void GeneralUISettingsInstaller::InstallBindings(Container& container) {
    container.BindInstance(Assets::Settings<ResourcesUISettings>());
    container.BindInstance(Assets::Settings<GachaponUISettings>());
    container.BindInstance(Assets::Settings<BonusesUISettings>());
    container.BindInstance(Assets::Settings<PremiumBonusesUISettings>());
    container.BindInstance(Assets::Settings<CollectionsUISettings>());
    container.BindInstance(Assets::Settings<MinigamesUISettings>());
    container.BindInstance(Assets::Settings<GeneratorStatsUISettings>());
    container.BindInstance(Assets::Settings<GeneratorUpgradesUISettings>());
    container.BindInstance(Assets::Settings<NewIslandMenuUISettings>());
    container.BindInstance(Assets::Settings<OrdersUISettings>());
    container.BindInstance(Assets::Settings<RankingUISettings>());
    container.BindInstance(Assets::Settings<RewardsMenuUISettings>());
    container.BindInstance(Assets::Settings<SeasonPassUISettings>());
    container.BindInstance(Assets::Settings<SelectableTokenColorUISettings>());
    container.BindInstance(Assets::Settings<WorldMapUISettings>());
}

} // namespace game::modules
