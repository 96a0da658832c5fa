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

/// For previews.
class TestInGameUIModel : public IInGameUIModel {
public:
    std::string Id() const override { return id; }
    Ref<Sprite> Icon() const override { return icon; }
    std::string Amount() const override { return amount; }
    std::string Price() const override { return price; }
    std::string Item() const override { return item; }
    int PriceAmount() const override { return priceAmount; }

    std::string id;
    Ref<Sprite> icon;
    std::string amount;
    std::string price;
    std::string item;
    int priceAmount = 0;
};

} // namespace game
