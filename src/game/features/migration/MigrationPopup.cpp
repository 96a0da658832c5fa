/*
 * Shows what a save conversion offers, with one of two bodies, and claims the gems for it. PreShow
 * fills the labels from the SaveModeConverter before the popup is seen. The migrate button then
 * hands the claim to that same converter, and of its outcome only a failure comes back here. The
 * info panel is a layer of its own that its two buttons turn on and off.
 */
#include "game/features/migration/MigrationPopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/PopupMenu.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

constexpr const char* COMPLETED_KEY = "UI_EVENT_LIST_DONE";
constexpr const char* LEVEL_KEY = "LEVEL";
constexpr const char* LOCKED_KEY = "UI_GOAL_SLOT_LOCKED";
constexpr const char* GREEN_COLOR = "moneyUnitMultipliedColor";
constexpr const char* RED_COLOR = "SeasonSaleLabel_black_friday";
constexpr const char* YELLOW_COLOR = "moneyEarnedMultiplied3Color";

} // namespace

DESCRIBE(MigrationPopup) {
    INJECT(saveModeConverter, colorLibrary);
    FIELDS(infoButton, closeInfoButton, migrateButton, mainParkState, waterParkState, defaultBody, managersBody,
           infoPanel, infoDesc, _giftLabel);
}

void PopupsSystem::ShowMigrationPopup() {
    ShowPopup(_uiSystem->GetMenu<MigrationPopup>());
}

void MigrationPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(infoButton->onClick, {this, &MigrationPopup::ShowInfoPanel});
    Listen(closeInfoButton->onClick, {this, &MigrationPopup::ShowMainPanel});
    Listen(migrateButton->onClick, {this, &MigrationPopup::OnMigrationButtonClicked});
}

void MigrationPopup::PreShow() {
    // One flag picks both the body and the info text, so the two bodies are never left active
    // together and the text fits the body.
    const bool isAboutManagers = saveModeConverter->IsGeneratorManagersMode();
    managersBody->SetActive(isAboutManagers);
    defaultBody->SetActive(!isAboutManagers);
    infoDesc->SetText(Localization::Get(isAboutManagers ? "UI_MIGRATE_MANAGERS_INFO" : "UI_MIGRATE_INFO"));
    _giftLabel->SetText(NumberUtils::ToReadableValue(saveModeConverter->GetGemsRewardsAmount()));
    // In the managers case the two park labels are skipped and keep whatever text they had.
    if (!isAboutManagers) {
        RefreshParkStatesLabels();
    }
}

void MigrationPopup::OnMigrationButtonClicked() {
    // Disabled before the claim starts, so that a second tap cannot start another. The order also
    // matters for a failure reported at once: OnGiftFailed must find the button already disabled
    // and turn it back on.
    migrateButton->SetInteractable(false);
    saveModeConverter->GiveGemsReward({this, &MigrationPopup::OnGiftFailed});
}

void MigrationPopup::OnGiftFailed() {
    migrateButton->SetInteractable(true);
    UiSystem->Popups->ShowErrorPopup();
}

// Just one of the parks shows a level. With enough progress the main park reads as completed and
// the water park shows its level; otherwise the main park shows its level and the water park reads
// as locked.
void MigrationPopup::RefreshParkStatesLabels() {
    if (saveModeConverter->HasEnoughProgressToStayInWaterPark()) {
        mainParkState->SetText(InColor(Localization::Get(COMPLETED_KEY), GREEN_COLOR));
        waterParkState->SetText(LevelText(SaveModeConverter::WATER_ISLAND_ID));
    } else {
        mainParkState->SetText(LevelText(SaveModeConverter::MAIN_ISLAND_ID));
        waterParkState->SetText(InColor(Localization::Get(LOCKED_KEY), RED_COLOR));
    }
}

std::string MigrationPopup::LevelText(const std::string& islandId) const {
    // The level is shown one higher than the converter gives it, so 0 reads as 1 and 4 reads as 5.
    return InColor(fmt::format("{} {}", Localization::Get(LEVEL_KEY), saveModeConverter->GetIslandLevel(islandId) + 1),
                   YELLOW_COLOR);
}

// Takes the name of a colour, not the colour itself; the colour library must know the name.
std::string MigrationPopup::InColor(const std::string& text, const std::string& colorKey) const {
    return Colored(text, colorLibrary->GetAssociatedColor(colorKey));
}

} // namespace game
