#pragma once

#include "game/Game.h"

namespace game {

/// Flies the park's camera to a building and back. A default zoom serves a building that has none of its own.
class ICameraMenuUIService : public virtual Object {
public:
    /// Does nothing for a zone without a view. After several flights, the way back is to the zoom before the first.
    virtual void CenterCameraOnGenerator(const std::string& generatorId, float defaultCameraZoom) = 0;
    /// Does nothing unless it has flown somewhere.
    virtual void ResetCenterCamera() = 0;
    /// Frames a building anew, after its looks have changed.
    virtual void RefreshCamera(const std::string& generatorId, float defaultCenterzoom) = 0;
    virtual void CenterCameraOnOfficeBuilding(float defaultCameraZoom) = 0;
};

} // namespace game
