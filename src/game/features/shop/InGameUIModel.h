/*
 * Wraps one article and answers from it alone, so it needs no injected system. The values are read
 * at the time of the call, not stored.
 */
#pragma once

#include "game/features/shop/IShopUIService.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class GalvoraInGameStaticModel;

class InGameUIModel : public IInGameUIModel {
public:
    explicit InGameUIModel(Ref<GalvoraInGameStaticModel> article) : _article(std::move(article)) {}

    std::string Id() const override;
    Ref<Sprite> Icon() const override;
    std::string Amount() const override;
    std::string Price() const override;
    std::string Item() const override;
    int PriceAmount() const override;

private:
    Ref<GalvoraInGameStaticModel> _article;
};

} // namespace game
