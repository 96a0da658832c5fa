#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Image;
}

namespace game {

/// One band of an awning, with a cap at its end or without. It grows downwards.
class Strip : public Component {
public:
    static void Describe(Type<Strip>& type);

    /// Measures it.
    void Initialize();
    bool HasEnd() const { return static_cast<bool>(_end); }
    Color GetColor() const { return _color; }
    void SetColor(Color color);

    Sequence Expand(float size, float duration);
    Sequence Shrink(float size, float duration);

protected:
    virtual Vec2 BodySizeFor(float length) const { return {_originalSize.x, length}; }

    Vec2 _originalSize{0};

private:
    Sequence Resize(float size, float endOffset, float duration, Ease ease);

    Ref<Image> _body;
    Ref<Image> _end;
    float _endHeight = 0;
    Color _color;
};

/// A band that grows sideways.
class HorizontalStrip : public Strip {
protected:
    Vec2 BodySizeFor(float length) const override { return {length, _originalSize.y}; }
};

/// An awning: strips in two colours by turns, which grow and shrink together.
class BackgroundStrips : public Component {
public:
    static void Describe(Type<BackgroundStrips>& type);

    void Initialize();
    void SetColors(Color even, Color odd);
    Sequence Expand(float height, float duration);
    Sequence Shrink(float height, float duration);

    Color evenColor;
    Color oddColor;

private:
    void Recolor();

    Ref<Node> _headerStripsContainer;
    List<Ref<Strip>> _strips;
};

} // namespace game
