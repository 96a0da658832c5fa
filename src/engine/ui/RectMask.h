#pragma once

#include "engine/ui/Graphic.h"

namespace engine {

/// Clips the picture and the touches of everything on and below its node to its rectangle.
class RectMask : public RectComponent, public IRaycastFilter {
public:
    static void Describe(Type<RectMask>& type);

    /// In the node's space: its rectangle, grown by `clipMargin` to leave room for shadows.
    Rect ClipArea() const;
    bool LetsTouchThrough(Vec2 localPoint) const override { return ClipArea().Contains(localPoint); }

private:
    Insets _clipMargin;
};

} // namespace engine
