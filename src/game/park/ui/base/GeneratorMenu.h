#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

class ICameraMenuUIService;
class ParallaxEffect;

/// The menu of one building. While it is open the HUD is hidden, and the camera stands on the building.
class GeneratorMenu : public MarketMenu {
public:
    static void Describe(Type<GeneratorMenu>& type);

    /// Binds it to the building in that zone, and flies the camera there.
    void SetData(const std::string& generatorId);

    bool HideCameraOnShow() const override { return false; }

protected:
    virtual void SetDataInternal(const std::string& generatorId) = 0;

    void PreShow() override;
    void PreHide() override;

    Inject<ICameraMenuUIService> _cameraMenuUIService;
    float _defaultCameraCenterzoom = 0.65f; ///< For a building without a zoom point.

private:
    Ref<ParallaxEffect> _parallaxEffect;
};

} // namespace game
