/*
 * Declares the questions a figure's card can ask and the model that answers them for one research
 * id. Cards depend on the interface alone, and the short answers about progress are all derived
 * from one private Progress call. The model needs injection before use, since that is when it
 * finds its fixed record.
 */
#pragma once

#include "game/features/figures/ResearchProgress.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;
class IEpicResearchesUIService;
class IFigureUIModel;
class MarketGameDynamicModel;
class MarketSystem;
class PremiumResearchStaticModel;
class PremiumResearchSystem;

/// A figure, as its card shows it.
class IEpicResearchWidgetUIModel : public virtual Object {
public:
    // The card selects its face by this value, so a new state needs a face of its own.
    enum class eRideFigureWidgetState { LOCKED, UNLOCKED };

    virtual std::string Id() const = 0;
    virtual bool IsActive() const = 0;
    virtual eRideFigureWidgetState State() const = 0;
    virtual Ref<IFigureUIModel> FigureUIModel() const = 0;
    virtual std::string NameLocalized() const = 0;

    virtual float ProgressValue() const = 0;
    virtual std::string ProgressFormatted() const = 0;
    virtual std::string LevelFormatted() const = 0;

    virtual Ref<Sprite> BonusIcon() const = 0;
    virtual std::string BonusName() const = 0;
    virtual std::string BonusFormatted() const = 0;

    virtual bool IsMaxed() const = 0;
    // The card shows this number on its buy button and passes it to the confirmation menu.
    virtual int TokensLeftToLevelUp() const = 0;

    /// The ride that it improves on this island. One that improves the whole park has no icon.
    virtual std::string GeneratorName() const = 0;
    // Null for a figure of the whole park, so callers have to check it.
    virtual Ref<Sprite> GeneratorIcon() const = 0;

    virtual bool CanLevelUp() const = 0;
};
ENUM_NAMES(IEpicResearchWidgetUIModel::eRideFigureWidgetState, LOCKED, UNLOCKED);

/// Reads the player's record at every access.
class EpicResearchWidgetUIModel : public IEpicResearchWidgetUIModel {
public:
    // Stands in for the ride's name when GeneratorId is empty.
    static constexpr const char* PARK_IMPROVEMENT_LABEL_KEY = "UI_RESEARCH_DRAFT_PARK_IMPROVEMENT";

    static void Describe(Type<EpicResearchWidgetUIModel>& type);

    // Stores the id only; the container that creates the model supplies the rest.
    explicit EpicResearchWidgetUIModel(std::string id) : _id(std::move(id)) {}

    std::string Id() const override { return _id; }
    // Derived from State, so the two cannot disagree.
    bool IsActive() const override { return State() != eRideFigureWidgetState::LOCKED; }
    eRideFigureWidgetState State() const override;
    Ref<IFigureUIModel> FigureUIModel() const override;
    std::string NameLocalized() const override;

    // This and the other progress getters each build a fresh ResearchProgress, so two calls may
    // differ if the record changes in between.
    float ProgressValue() const override { return Progress().Fraction(); }
    std::string ProgressFormatted() const override { return Progress().Formatted(); }
    std::string LevelFormatted() const override;

    Ref<Sprite> BonusIcon() const override;
    std::string BonusName() const override;
    std::string BonusFormatted() const override;

    bool IsMaxed() const override { return Progress().isMaxed; }
    int TokensLeftToLevelUp() const override { return Progress().TokensLeft(); }
    std::string GeneratorName() const override;
    Ref<Sprite> GeneratorIcon() const override;
    bool CanLevelUp() const override;

private:
    void OnInject() override;
    // Pairs the fixed record with the player's record as it is now. Needs _research to be set.
    ResearchProgress Progress() const;

    /// Empty for a figure of the whole park.
    std::string GeneratorId() const;

    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Inject<IAssetProvider> _assetProvider;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    std::string _id;
    // Set in OnInject and kept from then on; unlike the player's record, it is not looked up
    // again.
    Ref<PremiumResearchStaticModel> _research;
};

} // namespace game
