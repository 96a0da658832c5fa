#pragma once

#include "engine/render/Screen.h"
#include "engine/scene/Assets.h"
#include "engine/ui/UISpace.h"
#include "support/Fingers.h"

#include <gmock/gmock.h>

namespace engine {

/// A canvas on a screen of the design's size, so that a unit is a pixel.
class UIFixture : public testing::Test {
protected:
    void Build(const std::string& children) {
        Screen::SetSize(1080, 1920);
        canvas = Instantiate(*Assets::ParsePrefab("<Node as=\"Canvas\">" + children + "</Node>"));
        Step();
    }

    static void Step() { Engine::Current().Step(); }
    Node& Find(const std::string& name) const { return *canvas->FindDescendant(name); }

    template <class T>
    T& Get(const std::string& name) const {
        return *Find(name).GetComponent<T>();
    }

    Vec2 CenterOf(const std::string& name) const { return UISpace::ScreenRect(Get<RectTransform>(name)).Center(); }

    /// As "left bottom width height", in whole pixels.
    std::string PlaceOf(const std::string& name) const {
        const Rect rect = UISpace::ScreenRect(Get<RectTransform>(name));
        return fmt::format("{} {} {} {}", RoundToInt(rect.x), RoundToInt(rect.y), RoundToInt(rect.width),
                           RoundToInt(rect.height));
    }

    Ref<Node> canvas;
};

} // namespace engine
