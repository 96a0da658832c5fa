#pragma once

#include "game/Game.h"
#include "game/park/currencies/eResource.h"

namespace engine {
class Sprite;
}

namespace game {

class IMissingResourcesPopupUIModel;

/// An amount of a resource, with its icons.
class IResourceUIModel : public virtual Object {
public:
    virtual eResource Resource() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual Ref<Sprite> BigIcon() const = 0;
    virtual double Amount() const = 0;
};

/// What the menus ask about resources.
class IResourcesUIService : public virtual Object {
public:
    virtual Ref<IResourceUIModel> GetResourceUIModel(eResource type, double amount) const = 0;

    /// Money is the current island's unless another is named.
    virtual double GetResourceAmount(eResource resource, const std::string& islandId = {}) const = 0;
    /// What the player owns, less what is still flying to the header. Never below 0: that may be spent already.
    virtual double GetResourceAmountSynchedWithCache(eResource resource, const std::string& islandId = {}) const = 0;
    virtual bool HasEnoughResource(eResource resource, double amount) const = 0;

    virtual std::string GetResourceName(eResource resource) const = 0;
    virtual Ref<Sprite> GetResourceDefaultIcon(eResource resource) const = 0;
    /// The picture of a heap of it.
    virtual Ref<Sprite> GetResourceGroupIcon(eResource resource) const = 0;
    virtual Color GetResourceColor(eResource resource) const = 0;

    /// The text of a key, with the amounts and their icons in its place.
    virtual std::string GetResourcesText(const List<Ref<IResourceUIModel>>& resourceModels,
                                         const std::string& localizationFormatKey, const std::string& amountPrefix = {},
                                         std::optional<Color> amountColor = {}) const = 0;

    /// What the player lacks of a cost.
    virtual Ref<IMissingResourcesPopupUIModel> GetPopupModel(const Ref<IResourceUIModel>& resourceUIModel,
                                                             const std::string& localizationFormatKey) const = 0;
};

} // namespace game
