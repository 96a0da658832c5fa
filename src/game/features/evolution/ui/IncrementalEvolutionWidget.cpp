/*
 * Fills an island's card: the head for any island, and for the current one also the background,
 * the road and a widget for each evolution. SetData stores the setup that the other methods read,
 * so it has to come before FocusElement. Evolution indexes run on from levelStartIndex, while
 * widgets are kept by position from 0, and the code converts between the two. Refresh updates
 * prices alone, and new states or conditions need another SetData.
 */
#include "game/features/evolution/ui/IncrementalEvolutionWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(IncrementalEvolutionWidget) {
    INJECT(_diContainer, _assetProvider, _marketSystem, _evolutionUIService, _uiSystem, _colorLibrary,
           _resourcesUIService);
    FIELDS(_nextLevelRoad, _parallaxImage, _backgroundImage, _levelsContainer, _evenLevelTemplate, _oddLevelTemplate);
    PARTS(_parallax, _parkWidget);
}

void IncrementalEvolutionWidget::SetData(const EvolutionParkSetup& setup, const Action<int>& onEvolve) {
    // Stored before anything else, since IsCurrentPark and the level methods read it.
    _setup = setup;
    _parkWidget->SetData(setup);
    _parkWidget->Refresh();

    const bool isCurrent = IsCurrentPark();
    _backgroundImage->SetComponentEnabled(isCurrent);
    _parallax->GetNode().SetActive(isCurrent);
    _nextLevelRoad->SetActive(isCurrent);
    _levelsContainer->SetActive(isCurrent);
    // Another island's card ends here with its levels container switched off, so no evolution is
    // looked up and no money type is added for it.
    if (!isCurrent) {
        return;
    }
    _backgroundImage->SetSprite(_assetProvider->ProvideResourceByName("gradient_" + setup.image + "_prestige"));
    _parallaxImage->SetColor(_colorLibrary->GetAssociatedColor("evolution_pattern_" + setup.parkId));
    SetDataLevelsTab(onEvolve);
}

// Runs over hidden level widgets as well, which keep the setup they were last given.
void IncrementalEvolutionWidget::Refresh() {
    _parkWidget->RefreshCurrencyButton();
    for (const auto& level : _levelWidgets) {
        level->RefreshCurrencyButton();
    }
}

const RectTransform& IncrementalEvolutionWidget::FocusElement() const {
    // At evolution 0, or on a card that lists no levels, the head is the target, so the road opens
    // at its top.
    if (!IsCurrentPark() || _setup.currentEvolutionIndex == 0) {
        return *_parkWidget->GetComponent<RectTransform>();
    }
    // Turns an evolution index into a list position: with a start index of 8 and evolution 10
    // current, position 2 is focused. The clamp keeps an evolution outside the listed range on the
    // first or last widget.
    const int position =
        std::clamp(_setup.currentEvolutionIndex - _setup.levelStartIndex, 0, _levelWidgets.Count() - 1);
    return *_levelWidgets[position]->GetComponent<RectTransform>();
}

bool IncrementalEvolutionWidget::IsCurrentPark() const {
    return _setup.parkIndex == _setup.currentParkIndex;
}

void IncrementalEvolutionWidget::SetDataLevelsTab(const Action<int>& onEvolve) {
    // levelsCount is an end index, so 12 with a start of 8 gives 4 widgets, for evolutions 8 to
    // 11.
    const int count = _setup.levelsCount - _setup.levelStartIndex;
    for (int position = 0; position < count; ++position) {
        const int index = _setup.levelStartIndex + position;
        ShowMoneyInHeader(index);
        IncrementalEvolutionLevelsWidget& level = LevelWidgetAt(position);
        level.SetData(LevelSetupOf(index, onEvolve));
        level.Refresh();
    }
    // Widgets left from a longer list are hidden, not destroyed, and LevelWidgetAt switches them
    // on again.
    for (int position = count; position < _levelWidgets.Count(); ++position) {
        _levelWidgets[position]->GetNode().SetActive(false);
    }
}

void IncrementalEvolutionWidget::ShowMoneyInHeader(int index) const {
    const List<CurrencyAmount> price = _marketSystem->GetEvolutionCost(index);
    const int money =
        price.FindIndex([](const CurrencyAmount& part) { return part.CurrencyType == CurrencyIds::Money; });
    // FindIndex gives a negative result when the price has no money part. With evolution 3
    // current, prices up to evolution 4 count, and later ones do not add their money to the
    // header.
    if (money >= 0 && index <= _setup.currentEvolutionIndex + 1) {
        // A price that names no island is taken to be in this island's money.
        _uiSystem->ShowExtraMoneyType(price[money].IslandId.empty() ? _setup.parkId : price[money].IslandId);
    }
}

// Even positions use one template and odd ones the other. As a widget keeps its position for good,
// reuse does not break the alternation. New widgets are made at run time, so AddPart joins them to
// the card, and positions must rise without gaps.
IncrementalEvolutionLevelsWidget& IncrementalEvolutionWidget::LevelWidgetAt(int position) {
    if (!_levelWidgets.HasIndex(position)) {
        const Ref<Node> original = (position % 2 == 0 ? _evenLevelTemplate : _oddLevelTemplate);
        const Ref<Node> node = Instantiate(*original, _levelsContainer, _diContainer);
        AddPart(*_levelWidgets.Add(node->GetComponent<IncrementalEvolutionLevelsWidget>()));
    }
    _levelWidgets[position]->GetNode().SetActive(true);
    return *_levelWidgets[position];
}

EvolutionLevelSetup IncrementalEvolutionWidget::LevelSetupOf(int index, const Action<int>& onEvolve) const {
    const int current = _setup.currentEvolutionIndex;
    EvolutionLevelSetup level{
        .index = index,
        .currentIndex = current,
        .levelsCount = _setup.levelsCount,
        .island = _setup.parkId,
        .multiplier = _marketSystem->GetEvolutionMultiplier(index),
        .newGenerators = _marketSystem->GetNewGenerators(index),
        .cost = ToResourceModels(_marketSystem->GetEvolutionCost(index), *_resourcesUIService),
        .isLast = index == _setup.levelsCount - 1,
        .icon = _evolutionUIService->GetEvolutionDioramaIcon(index),
        .buyEvolutionCallback = onEvolve,
    };
    using enum EvolutionLevelSetup::eState;
    // With evolution 3 current, 2 is past, 3 is current and 4 is next or next locked. From 5 on,
    // the default FutureEvolution stays and no conditions are asked for.
    if (index <= current) {
        level.state = index == current ? CurrentEvolution : PastEvolution;
    } else if (index == current + 1) {
        level.conditions = _marketSystem->GetEvolutionPendingConditions(index);
        level.state = level.conditions.IsEmpty() ? NextEvolution : NextLockedEvolution;
    }
    return level;
}

} // namespace game
