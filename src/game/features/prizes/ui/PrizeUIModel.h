#pragma once

#include "game/features/managers/eGeneratorManagerRarity.h"
#include "game/features/prizes/ui/IPrizeUIModel.h"

namespace game {

class IAssetProvider;
class IGeneratorManagersSystem;
class IGeneratorManagersUIService;

/// Shows a prize by the rules of its kind.
class PrizeUIModel : public IPrizeUIModel {
public:
    static void Describe(engine::Type<PrizeUIModel>& type);

    /// Without `useAmountForDescription`, what has a duration or a sentence is described by that.
    static Ref<PrizeUIModel> Create(Container& container, const PrizeData& data, bool useAmountForDescription);

    PrizeUIModel(PrizeData data, bool useAmountForDescription)
        : _data(std::move(data)), _useAmountForDescription(useAmountForDescription) {}

    std::string Id() const final { return _data.Id; }
    ePrizeType Type() const final { return _data.Type; }
    int Amount() const final { return _data.Amount; }
    engine::Color Color() const final { return _data.Color; }
    Ref<Sprite> SmallIcon() const override;
    std::string Description() const override;

protected:
    Ref<Sprite> SpriteNamed(const std::string& name) const;

    PrizeData _data;
    bool _useAmountForDescription;

private:
    Inject<IAssetProvider> _assetProvider;
};

/// A prize of a kind that has no picture.
class GenericPrizeUIModel : public PrizeUIModel {
public:
    using PrizeUIModel::PrizeUIModel;

    Ref<Sprite> Icon() const override;
    std::string Name() const override;
    std::string Description() const override;
};

/// Fragments of a manager.
class ManagerPrizeUIModel : public PrizeUIModel {
public:
    static void Describe(engine::Type<ManagerPrizeUIModel>& type);
    using PrizeUIModel::PrizeUIModel;

    Ref<Sprite> Icon() const override;
    std::string Name() const override;
    std::string Description() const override;
    eGeneratorManagerRarity Rarity() const;

private:
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<IGeneratorManagersUIService> _managersUIService;
};

} // namespace game
