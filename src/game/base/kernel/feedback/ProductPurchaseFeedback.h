#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class SpriteRenderer;
}

namespace game {

/// The icon of a product, which hops from the shop to its buyer.
class ProductPurchaseFeedback : public Component {
public:
    static void Describe(Type<ProductPurchaseFeedback>& type);

    /// The product's name is that of its sprite.
    Sequence Show(const std::string& product, Vec3 origin, Vec3 target, float duration);

private:
    void Appear(const std::string& product, Vec3 origin);

    Ref<SpriteRenderer> _icon;
    float _scale = 0.25f;
};

} // namespace game
