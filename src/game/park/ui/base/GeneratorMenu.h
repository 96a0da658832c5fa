#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
struct Gesture;
}

namespace game {

class FilteredInputModule;
class ICameraMenuUIService;
class ParallaxEffect;

/// The menu of one building. While it is open the HUD is hidden, and the camera stands on the building. A tap on the
/// park beside it closes it.
class GeneratorMenu : public MarketMenu {
public:
    static void Describe(Type<GeneratorMenu>& type);

    /// Binds it to the building in that zone, and flies the camera there.
    void SetData(const std::string& generatorId);

    bool HideCameraOnShow() const override { return false; }

protected:
    virtual void SetDataInternal(const std::string& generatorId) = 0;

    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PreHide() override;

    Inject<ICameraMenuUIService> _cameraMenuUIService;
    float _defaultCameraCenterzoom = 0.65f; ///< For a building without a zoom point.

private:
    void ExpectImpatience();
    void OnTouch(const Gesture&);
    void OnTap(const Gesture& tap);

    Inject<FilteredInputModule> _input;
    Ref<ParallaxEffect> _parallaxEffect;
    double _impatientUntil = 0; ///< Until then a tap still means what came before.
};

} // namespace game
