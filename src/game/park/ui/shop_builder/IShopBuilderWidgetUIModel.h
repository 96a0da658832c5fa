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

} // namespace game
