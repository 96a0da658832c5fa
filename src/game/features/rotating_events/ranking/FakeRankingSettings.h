#pragma once

#include "engine/tween/Curve.h"
#include "game/Game.h"

namespace game {

/// How one kind of rival spreads its score over the event.
struct BotSetting {
    static void Describe(Type<BotSetting>& type);

    std::string id;
    Curve curve; ///< The share of its final score, by the share of the event that has passed.
};

/// The curves of all kinds of rivals.
class FakeRankingSettings : public virtual Object {
public:
    static void Describe(Type<FakeRankingSettings>& type);

    /// That of the kind, or else the "default" one.
    BotSetting FindBotSetting(const std::string& botId) const;

    List<BotSetting> bots;
};

/// Binds them.
struct FakeRankingSettingsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
