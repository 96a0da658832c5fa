#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;
class IPerkModel;
class IPerksSystem;

/// What a perk's card shows.
class IPerkCardWidgetModel : public virtual Object {
public:
    virtual std::string PerkId() const = 0;
    virtual Ref<Sprite> PerkIcon() const = 0;
    virtual std::string Description() const = 0;
    /// The copies that the player holds.
    virtual int Amount() const = 0;
    virtual int Tier() const = 0;
};

/// Describes the perk as it is now.
class PerkCardWidgetModel : public IPerkCardWidgetModel {
public:
    static void Describe(Type<PerkCardWidgetModel>& type);

    explicit PerkCardWidgetModel(std::string perkId);
    void OnInject() override;

    std::string PerkId() const override { return _perkId; }
    Ref<Sprite> PerkIcon() const override;
    std::string Description() const override;
    int Amount() const override;
    int Tier() const override;

protected:
    std::string DescriptionWith(float value) const;

    Ref<IPerkModel> _perk;

private:
    Inject<IPerksSystem> _perksSystem;
    Inject<IAssetProvider> _assetProvider;
    std::string _perkId;
};

/// Describes the perk as it will be once the player has picked it.
class PerkCardSelectionWidgetModel : public PerkCardWidgetModel {
public:
    using PerkCardWidgetModel::PerkCardWidgetModel;

    std::string Description() const override;
};

} // namespace game
