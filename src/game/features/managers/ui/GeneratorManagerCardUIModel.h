/*
 * Declares what a card in the list asks about its manager, and the model that answers. The card
 * can work against the interface alone, without the managers' system or the market. The model
 * takes its id, its services and the fragment texts from the shared base, and adds the market
 * system for the search of the workplace. Tokens here are what the base calls fragments.
 */
#pragma once

#include "game/features/managers/ui/GeneratorManagerUIModelBase.h"

namespace game {

class GeneratorManagerRaritySettings;
class IGeneratorManagerAutomatizationArrowWidgetUIModel;
class MarketSystem;

/// One card of the list of managers.
class IGeneratorManagerCardUIModel : public virtual Object {
public:
    // NEW means that there are fragments but no unlock yet, LOCKED that there are none. The order
    // of the names is not the order of the tests, as MAX_LEVEL is tested first.
    enum class eState { NEW, UNLOCKED, MAX_LEVEL, LOCKED };

    virtual eState State() const = 0;
    virtual std::string Id() const = 0;
    virtual std::string Name() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual Ref<GeneratorManagerRaritySettings> RaritySettings() const = 0;

    virtual int Level() const = 0;
    virtual int MaxLevel() const = 0;
    // Also depends on the current island, so it can change without any change to the manager.
    virtual bool CanUpgrade() const = 0;
    virtual std::string CurrentTokens() const = 0;
    virtual std::string TokenForNextLevel() const = 0;
    virtual float TokensProgress() const = 0;
    virtual Ref<Sprite> TokenIcon() const = 0;
    // The bare number; BonusLabel() gives the same value formatted as a multiplier.
    virtual float Bonus() const = 0;
    virtual std::string BonusLabel() const = 0;

    virtual bool HasGeneratorAssociated() const = 0;
    virtual Ref<Sprite> GeneratorIcon() const = 0;
    /// The ride of the current island at which the manager works; empty without one.
    virtual std::string BusyGeneratorName() const = 0;
    virtual bool IsAutomatizationWidgetActive() const = 0;
    // A new model at each call. IsAutomatizationWidgetActive() tells whether the arrow applies to
    // this manager.
    virtual Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> AutomatizationArrowWidgetModel() const = 0;
};

ENUM_NAMES(IGeneratorManagerCardUIModel::eState, NEW, UNLOCKED, MAX_LEVEL, LOCKED);

/// Made with `Create<GeneratorManagerCardUIModel>(manager)`.
class GeneratorManagerCardUIModel : public IGeneratorManagerCardUIModel, public GeneratorManagerUIModelBase {
public:
    // Names the market system alone, since the base describes its own injected members.
    static void Describe(Type<GeneratorManagerCardUIModel>& type);
    using GeneratorManagerUIModelBase::GeneratorManagerUIModelBase;

    eState State() const override;
    std::string Id() const override { return _id; }
    std::string Name() const override;
    Ref<Sprite> Icon() const override;
    Ref<GeneratorManagerRaritySettings> RaritySettings() const override;

    int Level() const override;
    int MaxLevel() const override;
    bool CanUpgrade() const override;
    std::string CurrentTokens() const override { return FragmentsText(); }
    std::string TokenForNextLevel() const override { return NeededFragmentsText(); }
    float TokensProgress() const override { return FragmentsProgress(); }
    Ref<Sprite> TokenIcon() const override;
    float Bonus() const override;
    std::string BonusLabel() const override;

    bool HasGeneratorAssociated() const override;
    Ref<Sprite> GeneratorIcon() const override;
    std::string BusyGeneratorName() const override;
    bool IsAutomatizationWidgetActive() const override;
    Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> AutomatizationArrowWidgetModel() const override;

private:
    // Needed by BusyGeneratorName() alone.
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
