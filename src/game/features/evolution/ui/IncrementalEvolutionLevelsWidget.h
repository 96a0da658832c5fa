/*
 * Carries the data of one evolution to the widget that shows it and declares one state class for
 * each way it can look. IncrementalEvolutionWidget fills an EvolutionLevelSetup, hands it over
 * with SetData and then calls Refresh on the level widget. The state classes share a base that
 * shows what they have in common, and some add a multiplier row, conditions or a price. Price
 * updates take a second, lighter path through RefreshCurrencyButton, which leaves the setup as it
 * is.
 */
#pragma once

#include "game/park/market/MarketSystem.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

class BuyButtonMultipleCost;
class GalvoraUISystem;
class IEvolutionUIService;
class IResourceUIModel;
class IncrementalEvolutionConditionsWidgetsPool;

/// What the road shows of one evolution.
struct EvolutionLevelSetup {
    // The two middle values both mean the evolution right after the current one:
    // NextLockedEvolution while it has pending conditions, NextEvolution once that list is empty.
    enum class eState { PastEvolution, CurrentEvolution, NextLockedEvolution, NextEvolution, FutureEvolution };

    int index = 0;
    int currentIndex = 0;
    // One past the highest evolution index, not the number of cards: with 12 here and a start
    // index of 8, the road lists evolutions 8 to 11.
    int levelsCount = 0;
    std::string island;
    double multiplier = 1;
    List<std::string> newGenerators;
    List<Ref<IResourceUIModel>> cost;
    bool isLast = false;
    Ref<Sprite> icon;
    // Filled just for the evolution after the current one, so an empty list on a later evolution
    // does not mean that its conditions are met.
    List<MarketSystem::ConditionModel> conditions;
    // IncrementalEvolutionWidget::LevelSetupOf relies on this default for evolutions more than one
    // step ahead and does not assign a state to them.
    eState state = eState::FutureEvolution;
    Action<int> buyEvolutionCallback;
};
ENUM_NAMES(EvolutionLevelSetup::eState, PastEvolution, CurrentEvolution, NextLockedEvolution, NextEvolution,
           FutureEvolution);

/// One evolution on the road of the current island.
class IncrementalEvolutionLevelsWidget : public WidgetWithStates<ByValue<EvolutionLevelSetup>> {
public:
    static void Describe(Type<IncrementalEvolutionLevelsWidget>& type);

    using Setup = EvolutionLevelSetup;

    // The card calls this on each of its level widgets whatever their state, so it has to cope
    // with states that show no price.
    void RefreshCurrencyButton();

protected:
    void RefreshInternal() override;

private:
    Ref<Node> _roadIcon;
};

/// The name, the picture and the new ride of an evolution.
class IncrementalEvolutionLevelsWidget_BaseState : public StateWidget<ByValue<EvolutionLevelSetup>> {
public:
    static void Describe(Type<IncrementalEvolutionLevelsWidget_BaseState>& type);

    void Refresh() override;
    // Does nothing by default, so that states without a price can be asked too. A state with a buy
    // button overrides it.
    virtual void RefreshCurrencyButton() {}

protected:
    /// The row is hidden for an evolution that multiplies nothing.
    void ShowMultiplier(Node& row, Label& label) const;

    Inject<GalvoraUISystem> _uiSystem;

private:
    Inject<IEvolutionUIService> _evolutionUIService;
    Ref<Image> _islandIcon;
    Ref<Label> _islandName;
    Ref<Label> _newRideDescription;
};

// Ties a state class to one value of eState, so a new value needs a class of its own.
template <EvolutionLevelSetup::eState state>
using EvolutionLevelState = StateFor<IncrementalEvolutionLevelsWidget_BaseState, state>;

// Adds nothing to the base state. The class exists to give this eState value its own type.
class IncrementalEvolutionLevelsWidget_PastState
    : public EvolutionLevelState<EvolutionLevelSetup::eState::PastEvolution> {};
class IncrementalEvolutionLevelsWidget_FutureState
    : public EvolutionLevelState<EvolutionLevelSetup::eState::FutureEvolution> {};

/// Where the park stands.
class IncrementalEvolutionLevelsWidget_CurrentState
    : public EvolutionLevelState<EvolutionLevelSetup::eState::CurrentEvolution> {
public:
    static void Describe(Type<IncrementalEvolutionLevelsWidget_CurrentState>& type);

    void Refresh() override;

private:
    Ref<Node> _moneyEarnsRow;
    Ref<Label> _earnsMultiplierLabel;
};

/// The next one, while it has unmet conditions.
class IncrementalEvolutionLevelsWidget_NextLockedState
    : public EvolutionLevelState<EvolutionLevelSetup::eState::NextLockedEvolution> {
public:
    static void Describe(Type<IncrementalEvolutionLevelsWidget_NextLockedState>& type);

    void Refresh() override;

private:
    Ref<Node> _moneyEarnsRow;
    Ref<Label> _earnsMultiplierLabel;
    Ref<IncrementalEvolutionConditionsWidgetsPool> _conditionsWidget;
};

/// The next one, on sale.
class IncrementalEvolutionLevelsWidget_NextState
    : public EvolutionLevelState<EvolutionLevelSetup::eState::NextEvolution> {
public:
    static void Describe(Type<IncrementalEvolutionLevelsWidget_NextState>& type);

    void Refresh() override;
    void RefreshCurrencyButton() override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshConstructionAlert();

    Inject<MarketSystem> _marketSystem;
    Ref<BuyButtonMultipleCost> _buyButton;
    Ref<Node> _evolutionFx;
    Ref<Node> AlertNeedToFinishConstructions;
    Ref<Node> _moneyEarnsRow;
    Ref<Label> _earnsMultiplierLabel;
};

/// Puts a price on its button, which can be pressed and sparkles once the player can pay.
void ShowEvolutionPrice(BuyButtonMultipleCost& button, Node& sparkles, const List<Ref<IResourceUIModel>>& cost);

} // namespace game
