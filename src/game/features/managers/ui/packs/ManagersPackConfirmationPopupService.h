#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IRarityProbabilityUIModel;
class IResourceUIModel;

/// A pack of managers' cards, to be opened once or five times.
class IManagersPackConfirmationUIModel : public virtual Object {
public:
    virtual std::string SingleManagerSpinId() const = 0;
    virtual std::string MultipleManagersSpinId() const = 0;
    virtual std::string Title() const = 0;
    /// Its managers leave with the event.
    virtual bool IsForEvent() const = 0;
    virtual Ref<Sprite> ManagerPackIcon() const = 0;
    virtual List<Ref<IRarityProbabilityUIModel>> RarityProbabilities() const = 0;
    virtual Ref<IResourceUIModel> CostSingleManager() const = 0;
    virtual Ref<IResourceUIModel> CostMultipleManagers() const = 0;
    virtual int AmountMultiplePack() const = 0;
    /// What the five would cost one by one.
    virtual std::string DiscountAmount() const = 0;
    /// How many cards there are inside, as "2-4".
    virtual std::string SingleAmountRange() const = 0;
    virtual std::string PackAmountRange() const = 0;
    virtual Ref<Sprite> ManagerPackIconSingle() const = 0;
    virtual Ref<Sprite> ManagerPackIconMultiple() const = 0;
};

/// Sells the packs of managers' cards for gems.
class IManagersPackConfirmationPopupService : public virtual Object {
public:
    virtual Ref<IManagersPackConfirmationUIModel> GetPopupModel(const std::string& spinId) = 0;
    /// Closes the popup and shows the cards; with too few gems it says so instead.
    virtual void PurchaseManagerPack(const std::string& spinId) = 0;
};

} // namespace game
