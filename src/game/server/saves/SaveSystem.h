#pragma once

#include "game/Game.h"

namespace game::server {

class MarketSaveModel;

/// Writes the park to the device and to the server.
class SaveSystem : public Component {
public:
    void Save(bool forceServer = false);
    void LocalSave();
    Ref<MarketSaveModel> LastLoadedSaveModel() const;
};

} // namespace game::server
