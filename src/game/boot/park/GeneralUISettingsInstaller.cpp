/*
 * Fetches one settings object per type through Assets::Settings and binds it in the container as
 * an instance, so the menus that need these looks can have them injected instead of loading them.
 * InstallBindings is a single pass that keeps nothing for itself: each object goes straight from
 * the asset lookup into the container.
 */
#include "game/boot/park/GeneralUISettingsInstaller.h"

#include "engine/scene/Assets.h"
#include "game/features/collections/ui/CollectionsUISettings.h"
#include "game/features/evolution/ui/NewIslandMenuUISettings.h"
#include "game/features/gachapon/ui/GachaponUISettings.h"
#include "game/features/legendary_rides/ui/SelectableTokenColorUISettings.h"
#include "game/features/minigames/ui/MinigamesUISettings.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusesUISettings.h"
#include "game/features/orders/ui/OrdersUISettings.h"
#include "game/features/rewards/ui/RewardsMenuUISettings.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/features/season_pass/ui/SeasonPassUISettings.h"
#include "game/features/world_map/ui/WorldMapUISettings.h"
#include "game/park/bonuses/BonusesUISettings.h"
#include "game/park/ui/generators/GeneratorUISettings.h"
#include "game/ui/resources/ResourcesUISettings.h"

namespace game {

// No line reads a binding that another has made, so their order has no meaning here. The type
// argument alone picks what is fetched and bound; a further settings type needs a line of its own.
void GeneralUISettingsInstaller::InstallBindings(Container& container) {
    container.BindInstance(Assets::Settings<ResourcesUISettings>());
    container.BindInstance(Assets::Settings<GachaponUISettings>());
    container.BindInstance(Assets::Settings<BonusesUISettings>());
    container.BindInstance(Assets::Settings<PremiumBonusesUISettings>());
    container.BindInstance(Assets::Settings<CollectionsUISettings>());
    container.BindInstance(Assets::Settings<MinigamesUISettings>());
    container.BindInstance(Assets::Settings<RankingUISettings>());
    container.BindInstance(Assets::Settings<RewardsMenuUISettings>());
    // Generators have two settings types, one for stats and one for upgrades, and each is bound
    // separately.
    container.BindInstance(Assets::Settings<GeneratorStatsUISettings>());
    container.BindInstance(Assets::Settings<GeneratorUpgradesUISettings>());
    container.BindInstance(Assets::Settings<WorldMapUISettings>());
    container.BindInstance(Assets::Settings<NewIslandMenuUISettings>());
    container.BindInstance(Assets::Settings<SeasonPassUISettings>());
    container.BindInstance(Assets::Settings<OrdersUISettings>());
    container.BindInstance(Assets::Settings<SelectableTokenColorUISettings>());
}

} // namespace game
