#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class IColorLibrary;
class MarketButton;
class SaveModeConverter;

/// Asks the owner of an older save to have it converted, says what that keeps, and offers gems for it.
class MigrationPopup : public PopupMenu {
public:
    static void Describe(Type<MigrationPopup>& type);

    void OnAndroidBackButtonClicked() override {}

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    void ShowInfoPanel() { infoPanel->SetActive(true); }
    void ShowMainPanel() { infoPanel->SetActive(false); }
    void OnMigrationButtonClicked();
    void OnGiftFailed();
    void RefreshParkStatesLabels();
    std::string LevelText(const std::string& islandId) const;
    std::string InColor(const std::string& text, const std::string& colorKey) const;

    Inject<SaveModeConverter> saveModeConverter;
    Inject<IColorLibrary> colorLibrary;
    Ref<MarketButton> infoButton;
    Ref<MarketButton> closeInfoButton;
    Ref<MarketButton> migrateButton;
    Ref<Label> mainParkState;
    Ref<Label> waterParkState;
    Ref<Node> defaultBody;
    Ref<Node> managersBody;
    Ref<Node> infoPanel;
    Ref<Label> infoDesc;
    Ref<Label> _giftLabel;
};

} // namespace game
