#pragma once

#include "engine/ui/RectTransform.h"

namespace engine {

class DrawList;
class Material;
struct Ink;

/// Something that fills its rectangle on a canvas and can catch touches. By itself it is an invisible touch area.
class Graphic : public RectComponent {
public:
    static void Describe(Type<Graphic>& type);

    Color GetColor() const { return _color; }
    void SetColor(Color color) { _color = color; }
    float Alpha() const { return _color.a; }
    void SetAlpha(float alpha) { _color.a = alpha; }

    /// Drawn without its hues: because it was told so, or because it is part of a control that cannot be pressed.
    bool IsGrey() const { return _isGrey || _looksDisabled; }
    void SetIsGrey(bool isGrey) { _isGrey = isGrey; }
    void SetLooksDisabled(bool looksDisabled) { _looksDisabled = looksDisabled; }

    /// Empty for the plain look.
    Ref<Material> GetMaterial() const { return _material; }
    void SetMaterial(const Ref<Material>& material) { _material = material; }

    bool IsRaycastTarget() const { return _isRaycastTarget; }
    void SetIsRaycastTarget(bool isTarget) { _isRaycastTarget = isTarget; }

    /// The part of the node's space that catches touches: its rectangle, grown by `touchMargin`.
    Rect TouchArea() const;

    /// Adds its pictures in the node's space. The ink holds its colour and greyness, faded by the groups above.
    virtual void Paint(DrawList& list, const Ink& ink) {}

private:
    Color _color;
    Ref<Material> _material;
    Insets _touchMargin;
    bool _isGrey = false;
    bool _looksDisabled = false;
    bool _isRaycastTarget = true;
};

/// A component, such as a mask, that lets only some touches reach the graphics on and below its node.
class IRaycastFilter : public virtual Object {
public:
    /// The point is in the space of the filter's own node.
    virtual bool LetsTouchThrough(Vec2 localPoint) const = 0;
};

} // namespace engine
