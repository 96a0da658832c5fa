/*
 * Picks the score curve for a kind of rival and binds the settings asset as a ready instance, so
 * that services can have it injected.
 */
#include "game/features/rotating_events/ranking/FakeRankingSettings.h"

#include "engine/scene/Assets.h"
#include "game/features/rotating_events/ranking/FakeRankingStaticModel.h"

namespace game {

DESCRIBE(BotSetting) {
    FIELDS(id, curve);
}

DESCRIBE(FakeRankingSettings) {
    FIELDS(bots);
}

// Two searches: the first only settles whether the kind's own id or "default" is used.
BotSetting FakeRankingSettings::FindBotSetting(const std::string& botId) const {
    const bool hasOwn = bots.Any([&](const BotSetting& bot) { return bot.id == botId; });
    const std::string id = hasOwn ? botId : FakeRankingConstants::DEFAULT_SETTINGS;
    return bots.FindOrDefault([&](const BotSetting& bot) { return bot.id == id; });
}

void FakeRankingSettingsInstaller::InstallBindings(Container& container) {
    container.BindInstance(Assets::Settings<FakeRankingSettings>());
}

} // namespace game
