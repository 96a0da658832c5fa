#pragma once

#include "game/Game.h"

namespace engine {
class Label;
class RectTransform;
} // namespace engine

namespace game {

enum class ScreenOrientation { Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight };
ENUM_NAMES(ScreenOrientation, Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight);

/// The safe area of a device that is held one way.
struct OrientationData {
    static void Describe(Type<OrientationData>& type);

    ScreenOrientation orientation = ScreenOrientation::Portrait;
    Rect SafeArea{};
};

/// A device's safe areas, for trying layouts against.
class SimulatedDeviceData : public virtual Object {
public:
    static void Describe(Type<SimulatedDeviceData>& type);

    const OrientationData& Portrait() const { return orientationData[0]; }
    const OrientationData& PortraitUpsideDown() const { return orientationData[1]; }
    const OrientationData& LandscapeLeft() const { return orientationData[2]; }
    const OrientationData& LandscapeRight() const { return orientationData[3]; }

    std::string deviceName;
    Array<OrientationData> orientationData{{ScreenOrientation::Portrait},
                                           {ScreenOrientation::PortraitUpsideDown},
                                           {ScreenOrientation::LandscapeLeft},
                                           {ScreenOrientation::LandscapeRight}};
    std::string notes;
};

/// Keeps its rectangle, whose parent covers the screen, clear of notches. Unlike `SafeAreaRect` it can reach the top
/// and bottom edges all the same, mirror the notch to stay centred, and keep a further distance.
class SafeAreaFitter : public Component {
public:
    static void Describe(Type<SafeAreaFitter>& type);

    /// In pixels, with the ignored edges added.
    Rect SafeArea() const;

    /// Told from the screen's shape and, lying down, the side of its notch.
    ScreenOrientation Orientation() const;
    bool IsPortraitScreen() const;

    void FitToSafeArea();

protected:
    void OnCreate() override;
    virtual void OnScreenChanged() { FitToSafeArea(); }

private:
    Rect WithMirroredNotch(const Rect& area) const;
    void ShowDebugText() const;

    bool _ensureNotchSymmetry = false;
    bool _ignoreVerticalSafeArea = false; ///< Allows the next two.
    bool _ignoreTopSafeArea = true;
    bool _ignoreBottomSafeArea = true;
    bool _applyOffset = false;
    Vec2 _offset{0}; ///< Pixels.
    Ref<Node> _debugInfo;
    Ref<Label> _debugLabel;
};

} // namespace game
