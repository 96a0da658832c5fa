#pragma once

#include "game/park/market/MarketSystem.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class BuyButtonMultipleCost;
class GalvoraButton;
class IAssetProvider;
class IncrementalEvolutionConditionsWidgetsPool;
class IResourceUIModel;

/// What the road shows of one island.
struct EvolutionParkSetup {
    enum class eState { CurrentPark, LockedPark, NextPark, ReachedPark };

    std::string parkId;
    int parkIndex = 0;
    int currentParkIndex = 0;
    std::string priceType;
    List<Ref<IResourceUIModel>> cost;
    std::string image;
    std::string parkName;
    std::string currentParkName;
    List<MarketSystem::ConditionModel> conditions;
    eState state = eState::CurrentPark;
    Action<int> buyParkCallback; ///< Travels there when the island has been reached.

    // Of the current island, whichever is shown.
    int currentEvolutionIndex = 0;
    int levelsCount = 0;
    int levelStartIndex = 0;
};
ENUM_NAMES(EvolutionParkSetup::eState, CurrentPark, LockedPark, NextPark, ReachedPark);

/// The head of an island's card.
class IncrementalEvolutionParksWidget : public WidgetWithStates<ByValue<EvolutionParkSetup>> {
public:
    using Setup = EvolutionParkSetup;

    void RefreshCurrencyButton();

protected:
    void RefreshInternal() override;
};

/// The name and the picture of an island.
class IncrementalEvolutionParksWidget_BaseState : public StateWidget<ByValue<EvolutionParkSetup>> {
public:
    static void Describe(Type<IncrementalEvolutionParksWidget_BaseState>& type);

    void Refresh() override;
    virtual void RefreshCurrencyButton() {}

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _illustrationImage;
    Ref<Label> _titleLabel;
};

template <EvolutionParkSetup::eState state>
using EvolutionParkState = StateFor<IncrementalEvolutionParksWidget_BaseState, state>;

class IncrementalEvolutionParksWidget_CurrentState
    : public EvolutionParkState<EvolutionParkSetup::eState::CurrentPark> {};

/// The next island, which tells its conditions once the current one is at its last evolution.
class IncrementalEvolutionParksWidget_LockedState : public EvolutionParkState<EvolutionParkSetup::eState::LockedPark> {
public:
    static void Describe(Type<IncrementalEvolutionParksWidget_LockedState>& type);

    void Refresh() override;

private:
    Ref<IncrementalEvolutionConditionsWidgetsPool> _conditionsWidget;
};

/// The next island, on sale.
class IncrementalEvolutionParksWidget_NextState : public EvolutionParkState<EvolutionParkSetup::eState::NextPark> {
public:
    static void Describe(Type<IncrementalEvolutionParksWidget_NextState>& type);

    void Refresh() override;
    void RefreshCurrencyButton() override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    Ref<BuyButtonMultipleCost> _buyButton;
    Ref<Node> _evolutionFx;
};

/// The next island, which is the player's already.
class IncrementalEvolutionParksWidget_ReachedState
    : public EvolutionParkState<EvolutionParkSetup::eState::ReachedPark> {
public:
    static void Describe(Type<IncrementalEvolutionParksWidget_ReachedState>& type);

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<GalvoraButton> _travelButton;
};

} // namespace game
