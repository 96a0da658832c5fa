/*
 * Builds a sequence that makes a product's icon jump to a target and then shrinks it away.
 * `Appear` is its first step, so the icon is left alone until the sequence plays.
 */
#include "game/base/kernel/feedback/ProductPurchaseFeedback.h"

#include "engine/render/sprites/SpriteRenderer.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/feedback/Feedback.h"

namespace game {

namespace {

constexpr float JumpHeight = 2;

// Parts of the whole duration.
constexpr float JumpPart = 0.9f;
// The two parts make up 1: a duration of 2 gives 1.8 and 0.2.
constexpr float ShrinkPart = 0.1f;

} // namespace

DESCRIBE(ProductPurchaseFeedback) {
    FIELDS(_icon, _scale);
}

Sequence ProductPurchaseFeedback::Show(const std::string& product, Vec3 origin, Vec3 target, float duration) {
    return NewGameplaySequence()
        .AppendCallback({this, [this, product, origin] { Appear(product, origin); }})
        .Append(Tweens::Jump(_icon->GetNode(), target, JumpHeight, 1, duration * JumpPart))
        .Append(Tweens::Scale(_icon->GetNode(), 0.0f, duration * ShrinkPart));
}

void ProductPurchaseFeedback::Appear(const std::string& product, Vec3 origin) {
    _icon->SetSprite(Sprite::FindOrReport(product));
    _icon->GetNode().SetPosition(origin);
    // An earlier run has shrunk the icon to 0, so its size must be set anew.
    _icon->GetNode().SetLocalScale(Vec3(_scale));
    FaceAwayFromCamera(_icon->GetNode());
}

} // namespace game
