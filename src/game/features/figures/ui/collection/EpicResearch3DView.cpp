/*
 * Draws one figure large: the base class fills in title, level and progress, and this view adds
 * the bonus description, the next level, the tier and the camera's picture. The camera is pointed
 * at the figure on each data refresh and hidden on disposal, so a disposed view needs a refresh
 * before it films again.
 */
#include "game/features/figures/ui/collection/EpicResearch3DView.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/RawImage.h"
#include "game/base/data/progress/Progress.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ResearchProgress.h"
#include "game/features/figures/ui/EpicResearchCamera.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

constexpr int HighestTier = 3;

} // namespace

DESCRIBE(EpicResearch3DView) {
    INJECT(_epicResearchCamera);
    FIELDS(_picture, _levelValueOnSliderLabel, _rarityLabel);
}

void EpicResearch3DView::InitializeInternal() {
    _epicResearchCamera->Initialize();
}

void EpicResearch3DView::DisposeInternal() {
    if (_epicResearchCamera) {
        _epicResearchCamera->Hide();
    }
}

void EpicResearch3DView::RefreshData() {
    EpicResearchWidgetBase::RefreshData();
    const ResearchProgress progress = Progress();
    _bonusLabel->SetText(_staticModel->GetDescriptionBonus(progress.ShownLevel(), *_marketSystem));
    RefreshNextLevel(progress.level);
    RefreshRarity();
    // Grey follows the level, not the record: a figure with tokens but still at level 0 is grey.
    _epicResearchCamera->Show(_staticModel->id, /*isGreyScale=*/progress.level == 0);
    _picture->SetTexture(_epicResearchCamera->GetRenderTexture());
}

// With five entries in TokensNeeded, level 3 reads as 4, while level 4 and above read as the
// maximum.
void EpicResearch3DView::RefreshNextLevel(int level) {
    const bool isLast = level >= _staticModel->TokensNeeded().Count() - 1;
    _levelValueOnSliderLabel->SetText(isLast ? Localization::Get("UI_MAX")
                                             : Localization::GetFormatted("UI_PARKING_LEVEL", level + 1));
}

void EpicResearch3DView::RefreshRarity() {
    // The tier becomes part of a text key and a colour key, so a tier of 5 uses those that end in
    // 3.
    const int tier = Clamp(_staticModel->tier, 0, HighestTier);
    _rarityLabel->SetText(Localization::Get(fmt::format("UI_TIER_{}", tier)));
    _rarityLabel->SetColor(_colorLibrary->GetAssociatedColor(fmt::format("premium_research_widget_tier_{}", tier)));
}

} // namespace game
