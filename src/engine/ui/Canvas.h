#pragma once

#include "engine/ui/RectTransform.h"

namespace engine {

class Camera;

enum class CanvasMode {
    Screen, ///< Covers the screen. World positions on it are screen pixels, counted from the bottom left.
    World   ///< Stands in the world like any node, and is seen through a camera.
};
ENUM_NAMES(CanvasMode, Screen, World);

/// A surface that graphics are drawn on, in the order of the hierarchy. A canvas inside another is just part of that
/// one unless it overrides the sorting; while its component is disabled, nothing on it is drawn or pressed.
class Canvas : public RectComponent {
public:
    static void Describe(Type<Canvas>& type);

    /// The running canvases that sort by themselves, back to front: those in the world, then by layer and order.
    static List<Ref<Canvas>> InDrawingOrder();

    /// The outermost canvas on or above a node, or none.
    static Ref<Canvas> RootOf(const Node& node);
    bool IsRoot() const;

    /// Whether it is drawn in a turn of its own, rather than with the canvas around it.
    bool SortsItself() const { return _overridesSorting || IsRoot(); }
    bool OverridesSorting() const { return _overridesSorting; }
    void SetOverridesSorting(bool overrides) { _overridesSorting = overrides; }

    /// Layers go before orders. They are, back to front, "Background", "Default", "UI", "Popups", "Overlay" and any
    /// others by name.
    void SetSortingLayer(const std::string& layer) { _sortingLayer = layer; }
    int SortingOrder() const { return _sortingOrder; }
    void SetSortingOrder(int order) { _sortingOrder = order; }

    /// These are those of its root.
    CanvasMode Mode() const;
    float ScaleFactor() const; ///< Pixels for each unit.

    /// In the world, the camera that sees it; by default the main one. A screen canvas needs none, but keeps one that
    /// it is given lined up with itself, so that conversions through that camera hold.
    Ref<Camera> WorldCamera() const;
    void SetWorldCamera(const Ref<Camera>& camera);

    /// Whether its graphics can be pressed at all.
    bool ReceivesInput() const { return _receivesInput; }

    /// Lays a root screen canvas over the screen. It happens by itself when the screen changes.
    void FitToScreen();

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnParentChanged() override;

private:
    CanvasMode _mode = CanvasMode::Screen;
    std::string _sortingLayer = "Default";
    int _sortingOrder = 0;
    bool _overridesSorting = false;
    bool _receivesInput = true;
    Weak<Camera> _worldCamera;
};

/// Chooses how many pixels a unit of its canvas takes. Without one, a canvas always shows all of 1080 x 1920 units.
class CanvasScaler : public Component {
public:
    static constexpr Vec2 DesignSize{1080, 1920};

    static void Describe(Type<CanvasScaler>& type);

    /// The largest scale at which all of an area fits on the screen.
    static float ScaleToFit(Vec2 area, Vec2 screenSize);
    float ScaleFor(Vec2 screenSize) const;

    /// 0 scales by the screen's width and 1 by its height. Until it is set, the whole reference area is kept in view.
    float MatchWidthOrHeight() const { return _match.value_or(0); }
    void SetMatchWidthOrHeight(float match);

private:
    Vec2 _referenceResolution = DesignSize;
    std::optional<float> _match;
};

/// Keeps its rectangle, whose parent covers the screen, clear of notches and system bars.
class SafeAreaRect : public RectComponent {
protected:
    void OnCreate() override;

private:
    void Fit();
};

} // namespace engine
