#pragma once

#include "game/Game.h"

namespace game {

class CoreServerSettings;
class GameVariableModel;

/// Fetches the pictures of image variables, and keeps each in the data folder so that it is downloaded only once.
class GameVariableImageHelper : public Component {
public:
    static void Describe(Type<GameVariableImageHelper>& type);

    /// Gives the variable its image, from the kept file if there is one. On failure the variable stays without.
    Routine Download(Ref<GameVariableModel> variable);

    /// The same, always from the server.
    Routine DownloadImage(Ref<GameVariableModel> variable);

private:
    Inject<CoreServerSettings> _serverSettings;
};

} // namespace game
