#pragma once

#include "game/Game.h"

namespace game::ui {

/// Flies the park's camera to a building and back.
class ICameraMenuUIService : public virtual Object {
public:
    /// `defaultCameraZoom` serves a building that has no zoom of its own.
    virtual void CenterCameraOnGenerator(const std::string& generatorId, float defaultCameraZoom) = 0;
};

} // namespace game::ui
