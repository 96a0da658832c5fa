/*
 * Presents a product's static data to the shop, with the price taken from the store system when it
 * has one.
 */
#include "game/features/shop/InAppUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/store/InAppSystem.h"

namespace game {

DESCRIBE(InAppUIModel) {
    INJECT(_inAppSystem);
}

std::string InAppUIModel::Id() const {
    return _inApp->id;
}

std::string InAppUIModel::Sku() const {
    return _inApp->sku;
}

std::string InAppUIModel::Price() const {
    const std::optional<platform::StorePrice> price = _inAppSystem->FindPrice(*_inApp);
    // When no store price is found, the static pseudoprice stands in with a dollar sign, so 4.99
    // gives "4.99$".
    return price ? price->price : fmt::format("{}$", _inApp->pseudoprice);
}

Ref<Sprite> InAppUIModel::Icon() const {
    return Sprite::FindOrReport(_inApp->icon);
}

std::string InAppUIModel::Featured() const {
    return _inApp->featured;
}

} // namespace game
