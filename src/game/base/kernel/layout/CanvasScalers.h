#pragma once

#include "engine/ui/Canvas.h"
#include "game/Game.h"

namespace game {

/// Chooses once, when there is a camera, whether a canvas scales with the screen's width or with its height.
class CanvasMatchChooser : public Component {
protected:
    static constexpr float MatchWidth = 0;
    static constexpr float MatchHeight = 1;

    void OnEnable() override;
    virtual void Adjust() = 0;

private:
    Routine SetUp();

    bool _isSetup = false;
};

/// By width on phones, and by height on tablets.
class iPadCanvasScaler : public CanvasMatchChooser {
public:
    static void Describe(Type<iPadCanvasScaler>& type);

    static bool IsiPhoneX() { return HasScreen(1125, 2436); }
    static bool IsGalaxy9() { return HasScreen(1440, 2960); }
    static bool IsiPadPro12() { return HasScreen(2048, 2732); }
    static bool IsiPadPro11() { return HasScreen(1668, 2388); }
    static bool IsiPadAir2() { return HasScreen(1536, 2048); }
    static bool IsiPadAir5() { return HasScreen(1640, 2360); }
    static bool IsAndroidTablet() { return HasScreen(1600, 2560); }
    static bool IsMobileAspectRatio();
    static bool IsTabletAspectRatio() { return !IsMobileAspectRatio(); }

    void AdjustForMobile() { canvasScaler->SetMatchWidthOrHeight(MatchWidth); }
    void AdjustForTablet() { canvasScaler->SetMatchWidthOrHeight(MatchHeight); }

private:
    static bool HasScreen(int width, int height);
    void Adjust() override;

    Ref<CanvasScaler> canvasScaler;
};

/// By width on very narrow phones, and otherwise by height.
class NarrowPhoneCanvasScaler : public CanvasMatchChooser {
public:
    static void Describe(Type<NarrowPhoneCanvasScaler>& type);

    void AdjustForNarrowPhone() { _canvasScaler->SetMatchWidthOrHeight(MatchWidth); }
    void AdjustForNormalPhone() { _canvasScaler->SetMatchWidthOrHeight(MatchHeight); }

private:
    void Adjust() override;

    Ref<CanvasScaler> _canvasScaler;
};

} // namespace game
