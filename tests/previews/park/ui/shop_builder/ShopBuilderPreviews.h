/*
 * Describes one shop builder widget through public fields that the const getters return unchanged.
 * Unlike a model with everything zeroed, a fresh one already stands for a visible, interactable
 * shop waiting to be purchased.
 */
#pragma once

#include "game/park/ui/shop_builder/IShopBuilderWidgetUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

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
    // Named explicitly so that the starting state does not depend on the order of the enumerators.
    eState state = eState::TOPURCHASE;
    bool hidden = false;
    std::string moneyType;
    // Passed on as a key, like descriptionKey; no text lookup happens in this model.
    std::string titleKey;
    std::string descriptionKey;
    Ref<Sprite> icon;
    double buildCost = 0;
    // True from the start and not tied to buildCost, so the button is reported as shown even while
    // the cost is still 0.
    bool showPriceButton = true;
    bool isCanvasInteractable = true;
    List<Ref<IResourceUIModel>> constructionStartCosts;
    std::string constructionStartDurationText;
    // Has to be assigned along with a matching state; changing state does not create it.
    Ref<IUnderConstructionWidgetUIModel> underConstructionModel;
};

} // namespace game
