/*
 * Gives each pass its fixed icon, name and, for the season passes, background and description.
 * Nothing depends on a prize: sprites are fetched by name through the shared base, and texts come
 * from localization keys.
 */
#include "game/features/rewards/ui/models/PassRewardUIModels.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"

namespace game {

DESCRIBE(PassRewardUIModel) {
    // The provider is injected here once, for the passes derived from this class.
    INJECT(_assetProvider);
}

Ref<Sprite> PassRewardUIModel::SpriteNamed(const std::string& name) const {
    // Looked up on each call and not kept, so a pass model holds no sprite of its own.
    return _assetProvider->ProvideResourceByName(name);
}

Ref<Sprite> SeasonPassPremiumRewardUIModel::Icon() const {
    return SpriteNamed("icon_premium_season_pass");
}

std::string SeasonPassPremiumRewardUIModel::Name() const {
    return Localization::Get("UI_TICKET_PREMIUM_PASS");
}

// The tab picture is separate from the icon, and each season pass has its own.
Ref<Sprite> SeasonPassPremiumRewardUIModel::BackgroundSprite() const {
    return SpriteNamed("tab_premium_season_pass");
}

std::string SeasonPassPremiumRewardUIModel::Description() const {
    return Localization::Get("UI_SEASON_PASS_PREMIUM_PURCHASED_ALT");
}

Ref<Sprite> SeasonPassEliteRewardUIModel::Icon() const {
    return SpriteNamed("icon_elite_season_pass");
}

std::string SeasonPassEliteRewardUIModel::Name() const {
    return Localization::Get("UI_TICKET_ELITE_PASS");
}

Ref<Sprite> SeasonPassEliteRewardUIModel::BackgroundSprite() const {
    return SpriteNamed("tab_elite_season_pass");
}

std::string SeasonPassEliteRewardUIModel::Description() const {
    // Premium and elite differ in their keys and sprite names only, so a change to one usually has
    // a counterpart in the other.
    return Localization::Get("UI_SEASON_PASS_ELITE_PURCHASED");
}

Ref<Sprite> RotatingEventPassRewardUIModel::Icon() const {
    // Independent of which event is running, as the name is fixed.
    return SpriteNamed("icon_rotating_event_premium_pass");
}

std::string RotatingEventPassRewardUIModel::Name() const {
    return Localization::Get("UI_EVENT_PASS_TITLE");
}

} // namespace game
