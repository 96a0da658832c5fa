#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IResourceUIModel;
class IUnderConstructionWidgetUIModel;

/// A ride of the island as the office offers it, from its locked plot until it is built.
class IShopBuilderWidgetUIModel : public virtual Object {
public:
    enum class eState { BUILT, BLOCKED, NEEDCONSTRUCTION, RESEARCHEDTOPURCHASE, UNDERCONSTRUCTION, TOPURCHASE };

    virtual std::string ShopId() const = 0;
    virtual eState State() const = 0;

    /// A surprise, which shows neither its name nor its picture yet.
    virtual bool Hidden() const = 0;

    /// The static id of the resource that pays for it.
    virtual std::string MoneyType() const = 0;

    // Keys of the table "SHOPS".
    virtual std::string TitleKey() const = 0;
    virtual std::string DescriptionKey() const = 0;

    virtual Ref<Sprite> Icon() const = 0;
    virtual double BuildCost() const = 0;
    virtual bool ShowPriceButton() const = 0;
    virtual bool IsCanvasInteractable() const = 0;
    virtual List<Ref<IResourceUIModel>> ConstructionStartCosts() const = 0;
    virtual std::string ConstructionStartDurationText() const = 0;
    virtual Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const = 0;
};
ENUM_NAMES(IShopBuilderWidgetUIModel::eState, BUILT, BLOCKED, NEEDCONSTRUCTION, RESEARCHEDTOPURCHASE, UNDERCONSTRUCTION,
           TOPURCHASE);

/// For previews.
class TestShopBuilderWidgetUIModel : public IShopBuilderWidgetUIModel {
public:
    std::string ShopId() const override { return shopId; }
    eState State() const override { return state; }
    bool Hidden() const override { return hidden; }
    std::string MoneyType() const override { return moneyType; }
    std::string TitleKey() const override { return titleKey; }
    std::string DescriptionKey() const override { return descriptionKey; }
    Ref<Sprite> Icon() const override { return icon; }
    double BuildCost() const override { return buildCost; }
    bool ShowPriceButton() const override { return showPriceButton; }
    bool IsCanvasInteractable() const override { return isCanvasInteractable; }
    List<Ref<IResourceUIModel>> ConstructionStartCosts() const override { return constructionStartCosts; }
    std::string ConstructionStartDurationText() const override { return constructionStartDurationText; }
    Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const override { return underConstructionModel; }

    std::string shopId;
    eState state = eState::TOPURCHASE;
    bool hidden = false;
    std::string moneyType;
    std::string titleKey;
    std::string descriptionKey;
    Ref<Sprite> icon;
    double buildCost = 0;
    bool showPriceButton = true;
    bool isCanvasInteractable = true;
    List<Ref<IResourceUIModel>> constructionStartCosts;
    std::string constructionStartDurationText;
    Ref<IUnderConstructionWidgetUIModel> underConstructionModel;
};

} // namespace game
