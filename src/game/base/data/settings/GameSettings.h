#pragma once

#include "game/Game.h"

namespace game {

/// The app's name, version and store pages, and a few switches for the whole game.
class GameSettings : public virtual Object {
public:
    static void Describe(Type<GameSettings>& type);

    std::string APP_NAME = "Game template";
    float APP_VERSION = 0.1f;
    std::string URL_APPSTORE;
    std::string URL_GOOGLE_PLAY;
    std::string GOOGLE_SENDER_ID;
    bool DISABLE_LOGS = false;
    bool TUTORIAL_DISABLED = false;
    bool DISABLE_REBUILD_WAREHOUSES_IN_QUESTS = false;
    int CLANS_CACHE_EXPIRATION_TIME = 60; ///< In seconds.
    Color NOTIFICATION_ICON_BACKGROUND_COLOR = Color::Rgb(0x000000);
    bool DISABLE_MIGRATION_TASK = false;
};

} // namespace game
