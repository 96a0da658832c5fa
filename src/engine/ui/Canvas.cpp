/*
 * Sorts the shown canvases for drawing and keeps screen canvases fitted to the screen. The
 * outermost canvas above a node settles mode, scale and camera for those nested in it. A canvas is
 * registered while it is enabled, and is fitted again when the screen, its parent, its camera or
 * its scaler's match changes. `SafeAreaRect` listens to the same screen event to keep its anchors
 * on the safe area.
 */
#include "engine/ui/Canvas.h"

#include "engine/core/Engine.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/scene/Scene.h"

#include <tuple>

namespace engine {

namespace {

struct RunningCanvases {
    List<Weak<Canvas>> all;
};

int RankOfLayer(const std::string& layer) {
    static const List<std::string> known{"Background", "Default", "UI", "TopUI", "Popups", "Overlay"};
    const int rank = known.IndexOf(layer);
    // An unlisted layer ranks 6, behind `Overlay` at 5, so it sorts after the listed ones.
    return rank >= 0 ? rank : known.Count();
}

/// The sibling indices from the top down, which compare as the hierarchy is drawn.
std::vector<int> PlaceInHierarchy(const Node& node) {
    const Ref<Node> parent = node.Parent();
    if (!parent) {
        return {Scenes::AllRoots().IndexOf(&node)};
    }
    // Child 2 of root 0 gives {0, 2}. That sorts before its own child at {0, 2, 1}, so a parent is
    // drawn before its children.
    std::vector<int> place = PlaceInHierarchy(*parent);
    place.push_back(node.SiblingIndex());
    return place;
}

bool IsShown(const Canvas& canvas) {
    return canvas.GetNode().GetComponentsInParent<Canvas>().All(
        [](const Ref<Canvas>& around) { return around->IsComponentEnabled(); });
}

void LineUpWithScreen(Camera& camera) {
    const Vec2 center = Screen::Size() / 2.0f;
    camera.SetIsOrthographic(true);
    camera.SetOrthographicSize(center.y);
    camera.GetNode().SetRotation(NoRotation);
    // The camera stands so far back that z = 0 lies midway between its clip planes: with 1 and 101
    // it stands at -51.
    camera.GetNode().SetPosition({center, -(camera.NearClip() + camera.FarClip()) / 2});
}

} // namespace

DESCRIBE(Canvas) {
    FIELD_AS(_mode, "mode");
    FIELD_AS(_sortingLayer, "sortingLayer");
    FIELD_AS(_sortingOrder, "sortingOrder");
    FIELD_AS(_overridesSorting, "overridesSorting");
    FIELD_AS(_receivesInput, "receivesInput");
    type.Field("worldCamera", &Canvas::_worldCamera, false);
}

List<Ref<Canvas>> Canvas::InDrawingOrder() {
    using SortKey = std::tuple<bool, int, std::string, int, std::vector<int>>;
    List<std::pair<SortKey, Ref<Canvas>>> keyed;
    for (const Weak<Canvas>& canvas : PerRun<RunningCanvases>().all) {
        if (canvas && canvas->SortsItself() && IsShown(*canvas)) {
            // False sorts before true, so screen canvases come after world ones. The layer's name
            // follows its rank because all unlisted layers share one rank.
            keyed.Add({{canvas->Mode() == CanvasMode::Screen, RankOfLayer(canvas->_sortingLayer), canvas->_sortingLayer,
                        canvas->_sortingOrder, PlaceInHierarchy(canvas->GetNode())},
                       canvas});
        }
    }
    keyed.Sort([](const auto& a, const auto& b) { return a.first < b.first; });
    return keyed.Select([](const auto& entry) { return entry.second; });
}

Ref<Canvas> Canvas::RootOf(const Node& node) {
    const List<Ref<Canvas>> canvases = node.GetComponentsInParent<Canvas>();
    return canvases.IsEmpty() ? nullptr : canvases.Last();
}

bool Canvas::IsRoot() const {
    return RootOf(GetNode()) == this;
}

CanvasMode Canvas::Mode() const {
    // The root exists here, as the search includes this canvas itself. A nested canvas's own mode
    // is ignored.
    return RootOf(GetNode())->_mode;
}

float Canvas::ScaleFactor() const {
    const Ref<Canvas> root = RootOf(GetNode());
    if (root->_mode == CanvasMode::World) {
        return 1;
    }
    const Ref<CanvasScaler> scaler = root->GetComponent<CanvasScaler>();
    return scaler ? scaler->ScaleFor(Screen::Size())
                  : CanvasScaler::ScaleToFit(CanvasScaler::DesignSize, Screen::Size());
}

Ref<Camera> Canvas::WorldCamera() const {
    const Ref<Canvas> root = RootOf(GetNode());
    if (!root->_worldCamera && root->_mode == CanvasMode::World) {
        return Camera::Main();
    }
    return root->_worldCamera;
}

void Canvas::SetWorldCamera(const Ref<Camera>& camera) {
    _worldCamera = camera;
    FitToScreen();
}

void Canvas::FitToScreen() {
    if (!IsRoot() || _mode != CanvasMode::Screen) {
        return;
    }
    const float scale = ScaleFactor();
    RectTransform& rect = GetRectTransform();
    GetNode().SetLocalScale(Vec3(scale));
    rect.SetAnchors(Vec2(0.5f), Vec2(0.5f));
    rect.SetPivot(Vec2(0.5f));
    // With both anchors on one point, the size delta is the whole size. A 1920 by 1080 screen at
    // scale 1.5 gives 1280 by 720, which the node's scale brings back to the full screen.
    rect.SetSizeDelta(Screen::Size() / scale);
    const Ref<Node> parent = GetNode().Parent();
    rect.SetAnchoredPosition(Screen::Size() / 2.0f - (parent ? Vec2(parent->Position()) : Vec2(0)));
    if (_worldCamera) {
        LineUpWithScreen(*_worldCamera);
    }
}

void Canvas::OnEnable() {
    PerRun<RunningCanvases>().all.Add(this);
    Screen::Changed().Add({this, &Canvas::FitToScreen});
    // Screen changes are not heard while it is disabled, so it catches up here.
    FitToScreen();
}

void Canvas::OnDisable() {
    PerRun<RunningCanvases>().all.Remove(this);
    Screen::Changed().Remove({this, &Canvas::FitToScreen});
}

void Canvas::OnParentChanged() {
    FitToScreen();
}

DESCRIBE(CanvasScaler) {
    FIELD_AS(_referenceResolution, "referenceResolution");
    FIELD_AS(_match, "matchWidthOrHeight");
}

float CanvasScaler::ScaleToFit(Vec2 area, Vec2 screenSize) {
    // The smaller ratio keeps the whole area visible: 1920 by 1080 on a screen of 1280 by 1024
    // gives 0.667 rather than 0.948.
    return std::min(screenSize.x / area.x, screenSize.y / area.y);
}

float CanvasScaler::ScaleFor(Vec2 screenSize) const {
    if (!_match) {
        return ScaleToFit(_referenceResolution, screenSize);
    }
    const Vec2 scales = screenSize / _referenceResolution;
    // A match of 0 follows the width alone and 1 the height alone. At 0.5, scales of 2 and 0.5
    // cancel out to 1.
    return std::pow(scales.x, 1 - *_match) * std::pow(scales.y, *_match);
}

void CanvasScaler::SetMatchWidthOrHeight(float match) {
    _match = Clamp01(match);
    if (const Ref<Canvas> canvas = GetComponent<Canvas>()) {
        canvas->FitToScreen();
    }
}

REGISTER(SafeAreaRect);

void SafeAreaRect::OnCreate() {
    Screen::Changed().Add({this, &SafeAreaRect::Fit});
    // One that stretches already keeps its margins.
    if (RectTransform& rect = GetRectTransform(); rect.AnchorMin() == rect.AnchorMax()) {
        rect.Stretch();
    }
    Fit();
}

void SafeAreaRect::Fit() {
    const Rect area = Screen::SafeArea();
    // Anchors are fractions, so a safe area from 100 to 1900 on a screen height of 2000 gives 0.05
    // and 0.95.
    GetRectTransform().SetAnchors(area.Min() / Screen::Size(), area.Max() / Screen::Size());
}

} // namespace engine
