/*
 * Dresses one menu for whichever manager the current island has. Each refresh lets the base menu
 * do its part, then picks a pair from `widgetPairs` by the manager's id and takes portrait,
 * background, title and labels from it. Whether the buying or the obtained area shows depends on
 * the market system, not on the pair.
 */
#include "game/features/offers/no_ads/ui/GeneralManagerMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/TimedOfferController.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(PairStringObject) {
    FIELDS(Key, TitleKey, isUnlimited, isQuestEvent, Value, Background);
}

DESCRIBE(GeneralManagerMenu) {
    INJECT(_generalManagerController);
    FIELDS(widgetPairs, background, _patternBackground, _title, _hoursLabel, _unlimitedLabel, _buyArea, _obtainedArea);
}

void GeneralManagerMenu::Refresh() {
    TimedOfferMenu::Refresh();
    RefreshVisuals();
}

const TimedOfferController& GeneralManagerMenu::Offer() const {
    return *_generalManagerController;
}

void GeneralManagerMenu::InitializeInternal() {
    TimedOfferMenu::InitializeInternal();
    context = {GeneralManagerController::INAPP_CONTEXT};
}

void GeneralManagerMenu::RefreshVisuals() {
    const PairStringObject& manager = CurrentPair();
    for (const PairStringObject& pair : widgetPairs) {
        // Compares portraits, not pairs: when two pairs share a node, both switch it the same way,
        // so the later cannot turn off what the earlier turned on.
        pair.Value->SetActive(pair.Value == manager.Value);
    }
    background->SetSprite(manager.Background);
    _patternBackground->SetActive(manager.isQuestEvent);
    _title->SetText(Localization::Get(manager.TitleKey));

    // The quest benefit needs both a quest manager and an event island; otherwise the hours text
    // is shown.
    const bool isForTheEvent = manager.isQuestEvent && _marketSystem->IsCurrentIslandEventIsland();
    _hoursLabel->SetText(Localization::Get(isForTheEvent ? "UI_DIRECTOR_BENEFIT_QUEST_EVENT" : "UI_10_HOURS"));
    _unlimitedLabel->SetActive(manager.isUnlimited);
    _buyArea->SetActive(!_marketSystem->HasGeneralManager());
    _obtainedArea->SetActive(_marketSystem->HasGeneralManager());
}

const PairStringObject& GeneralManagerMenu::CurrentPair() const {
    const List<std::string>& managers = _marketSystem->CurrentIslandModel()->staticModel->general_manager;
    // Only the island's first manager counts. An island without managers matches no pair and gets
    // the last one, so `widgetPairs` must hold at least one.
    const int index = widgetPairs.FindIndex(
        [&](const PairStringObject& pair) { return !managers.IsEmpty() && pair.Key == managers.First(); });
    return index < 0 ? widgetPairs.Last() : widgetPairs[index];
}

} // namespace game
