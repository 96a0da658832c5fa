#pragma once

#include "engine/render/flat/WorldFlat.h"
#include "engine/render/sprites/Sprite.h"

namespace engine {

/// A sprite in the world, centred on its node: a visitor's mood, or the arrow over a building.
class SpriteRenderer : public WorldFlat {
public:
    static void Describe(Type<SpriteRenderer>& type);

    Ref<Sprite> GetSprite() const { return _sprite; }
    void SetSprite(Ref<Sprite> sprite) { _sprite = std::move(sprite); }

    /// In the node's units. A sprite with a border fills it, and any other is fitted into it.
    Vec2 Size() const { return _size; }
    void SetSize(Vec2 size) { _size = size; }

    void Draw(DrawList& list, const Ink& ink) override;

private:
    Ref<Sprite> _sprite;
    Vec2 _size{1};
};

} // namespace engine
