#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/render/flat/WorldFlat.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UISpace.h"
#include "game/Game.h"

namespace game {
namespace {

/// What the HUD's frame leaves free from bottom to top, in fractions of the screen.
constexpr float WindowBottom = 0.27f;
constexpr float WindowTop = 0.89f;

/// How wide the frame is on each side, in a canvas's units.
constexpr float SideWidth = 0.17f * CanvasScaler::DesignSize.x;

/// It has faded when this much of its width or height lies under the frame.
constexpr float MostHidden = 0.6f;
constexpr float LeastAlphaToTouch = 0.5f;

Rect WindowOnScreen() {
    const Vec2 screen = Screen::Size();
    const float side = SideWidth * CanvasScaler::ScaleToFit(CanvasScaler::DesignSize, screen);
    return Rect::Between({side, WindowBottom * screen.y}, {screen.x - side, WindowTop * screen.y});
}

/// How much of a span lies outside another, from 0 to 1.
float ShareOutside(float from, float to, float windowFrom, float windowTo) {
    return std::max({windowFrom - from, to - windowTo, 0.0f}) / std::max(to - from, 1.0f);
}

} // namespace

/// Fades what floats over the park as it slips under the HUD's frame, and lets touches through to the park below it.
class FadesUnderHud : public Component {
public:
    static void Describe(Type<FadesUnderHud>& type);

protected:
    void OnCreate() override { _flats = GetNode().GetComponentsInChildren<WorldFlat>(Inactive::Include); }

private:
    void OnLateUpdate() override;
    Rect AreaOnScreen(const Camera& camera) const;

    Vec2 _size{1}; ///< In the node's units, for what has no rectangle.
    Ref<CanvasGroup> _group;
    List<Ref<WorldFlat>> _flats;
};

DESCRIBE(FadesUnderHud) {
    FIELDS(_size);
    OPTIONAL_FIELDS(_group);
}

void FadesUnderHud::OnLateUpdate() {
    const Ref<Camera> camera = Camera::Main();
    if (!camera) {
        return;
    }
    const Rect area = AreaOnScreen(*camera);
    const Rect window = WindowOnScreen();
    const float hidden = std::max(ShareOutside(area.Min().x, area.Max().x, window.Min().x, window.Max().x),
                                  ShareOutside(area.Min().y, area.Max().y, window.Min().y, window.Max().y));
    const float alpha = Clamp01(1 - hidden / MostHidden);
    if (_group) {
        _group->SetAlpha(alpha);
        _group->SetBlocksRaycasts(alpha >= LeastAlphaToTouch);
    }
    for (const Ref<WorldFlat>& flat : _flats) {
        Color color = flat->GetColor();
        color.a = alpha;
        flat->SetColor(color);
    }
}

Rect FadesUnderHud::AreaOnScreen(const Camera& camera) const {
    if (const Ref<RectTransform> rect = GetComponent<RectTransform>()) {
        return UISpace::ScreenRect(*rect);
    }
    const auto corner = [&](Vec2 at) { return Vec2(camera.WorldToScreenPoint(GetNode().TransformPoint(Vec3(at, 0)))); };
    const Vec2 one = corner(-_size / 2.0f);
    const Vec2 other = corner(_size / 2.0f);
    return Rect::Between(glm::min(one, other), glm::max(one, other));
}

} // namespace game
