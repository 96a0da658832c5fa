#pragma once

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/Graphic.h"

namespace engine {

/// Shows what lies below its node only within its rectangle, or within the shape of a sprite. A cut-out does the
/// opposite: it is the hole in a tutorial's veil. Touches follow the rectangle.
class Mask : public RectComponent, public IRaycastFilter {
public:
    static void Describe(Type<Mask>& type);

    Ref<Sprite> Shape() const { return _shape; }
    void SetShape(const Ref<Sprite>& shape) { _shape = shape; }

    bool LetsTouchThrough(Vec2 localPoint) const override;

    /// Masks all that the list is given until its next `Pop`.
    void Push(DrawList& list) const;

private:
    Ref<Sprite> _shape;
    bool _isCutOut = false;
};

} // namespace engine
