#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}
namespace game {

class GalvoraGameStaticModelProvider;
class GeneratorStaticModelPremium;
class InAppStaticModel;
class MarketSystem;
class SaleInfoStaticModel;
class SaleStaticModel;

/// A bonus of which only the size is shown.
class UIBuffBonusModelBase : public virtual Object {
public:
    explicit UIBuffBonusModelBase(float modifier) : _modifier(modifier) {}

    float Modifier() const { return _modifier; }
    std::string Id() const { return "-"; }
    std::string Name() const { return "-"; }
    std::string Description() const { return "-"; }
    Ref<Sprite> Icon() const { return nullptr; }

private:
    float _modifier;
};

/// Such a bonus of a premium ride.
class UIBuffBonusModelGeneratorPremium : public UIBuffBonusModelBase {
public:
    UIBuffBonusModelGeneratorPremium(float modifier, std::string generatorId)
        : UIBuffBonusModelBase(modifier), _associatedGeneratorId(std::move(generatorId)) {}

    const std::string& AssociatedGenerator() const { return _associatedGeneratorId; }

private:
    std::string _associatedGeneratorId;
};

/// What the menus show of a premium ride's offer.
class UIGeneratorPremiumModel : public virtual Object {
public:
    static void Describe(Type<UIGeneratorPremiumModel>& type);

    explicit UIGeneratorPremiumModel(const Ref<GeneratorStaticModelPremium>& record) : generatorStaticModel(record) {}

    /// Also finds the sale that offers it.
    void AssociateInApp(const Ref<InAppStaticModel>& record);
    const Ref<InAppStaticModel>& InApp() const { return inApp; }
    const Ref<game::SaleStaticModel>& SaleStaticModel() const { return saleStaticModel; }
    const Ref<game::SaleInfoStaticModel>& SaleInfoStaticModel() const { return saleInfoStaticModel; }
    /// None without an in-app, and "-" for one without a price.
    std::optional<std::string> InAppPrice() const;

    std::string Id() const;
    std::string GeneratorNameKey() const;
    std::string Icon() const { return "icon_" + ToLower(GeneratorNameKey()); }
    std::string Name() const;
    std::string Description() const;
    bool IsBuilt() const;
    /// An offer lists none.
    List<Ref<UIBuffBonusModelGeneratorPremium>> UIBuffBonusModels() const { return {}; }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _gameStaticModelProvider;
    Ref<GeneratorStaticModelPremium> generatorStaticModel;
    Ref<InAppStaticModel> inApp;
    Ref<game::SaleStaticModel> saleStaticModel;
    Ref<game::SaleInfoStaticModel> saleInfoStaticModel;
};

} // namespace game
