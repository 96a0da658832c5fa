// On another island a row may need other texts and icons. That each text has both languages is the content tests'
// matter.

#include "engine/render/sprites/Sprite.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "support/RotatingEventTest.h"

namespace game {
namespace {

// Asks the UI services for the texts and icons of each row on whichever island is current. Many
// results are dropped on purpose: asking is enough, because a missing text shows up as a fault,
// while icons are checked by what the call returns.
class IslandTexts : public support::RotatingEventTest {
protected:
    // Payment is forced, so the price plays no part. The assertions here return from this method
    // alone, so a caller has to check for a fatal failure itself.
    void OpenIsland(const std::string& island) {
        Market().PayIslandUnlockCost(island, /*forceBuy=*/true);
        for (const char* button : {"NextButton", "ContinueButton"}) {
            ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap(button); }, 30)) << button;
            player->Wait(1);
            player->Tap(button);
        }
        CloseGreetings();
        ASSERT_EQ(Market().CurrentIslandModel()->id, island);
    }

    /// A missing text is a fault.
    static void ExpectWhatRowsNeed() {
        // The same checks run on several islands, so the trace puts the island's id into each
        // failure below.
        SCOPED_TRACE(Market().CurrentIslandModel()->id);
        AskFigures();
        AskManagers();
        AskLegendaryRides();
        // Has to come after the three calls above, since their faults are collected here in one
        // go.
        EXPECT_THAT(Faults::Take(), testing::IsEmpty());
    }

private:
    static void AskFigures() {
        const auto ui = Service<IEpicResearchesUIService>();
        for (const Ref<PremiumResearchStaticModel>& figure : Service<PremiumResearchSystem>()->StaticModels()) {
            if (!figure->show_in_menu) {
                continue;
            }
            const auto card = ui->GetEpicResearchWidgetUIModel(figure->id);
            card->NameLocalized();
            card->BonusName();
            figure->GetDescriptionBonus(1, Market());
            EXPECT_TRUE(card->BonusIcon()) << figure->id;
            card->GeneratorName();
            // A figure whose shop contains "none" may lack a ride icon; for the others it is
            // required.
            EXPECT_TRUE(card->GeneratorIcon() || figure->shop.Contains("none")) << figure->id;
        }
    }

    static void AskManagers() {
        const auto ui = Service<IGeneratorManagersUIService>();
        for (const std::string& id : Service<MarketGameStaticModel>()->generatorManagers.Keys()) {
            ui->GetManagerName(id);
            ui->GetBonusName(id);
            ui->GetBonusDesc(id);
            ui->GetEarnerName(id);
            EXPECT_TRUE(ui->GetManagerIcon(id)) << id;
            EXPECT_TRUE(ui->GetManagerPortrait(id)) << id;
            EXPECT_TRUE(ui->GetGeneratorIcon(id)) << id;
        }
    }

    static void AskLegendaryRides() {
        const auto ui = Service<IQuestRelatedRotatingEventUIService>();
        for (const auto& [id, ride] : Service<MarketGameStaticModel>()->generatorStaticModelsToken) {
            // Levels count from 0 here, but the failure message adds one, so index 0 is reported
            // as level 1.
            for (int level = 0; level < ride->bonuses_ids_by_level.Count(); ++level) {
                for (const Ref<ISpecialRideBonusUIModel>& bonus : ui->GetSpecialRideBonusUIModels(id, level)) {
                    bonus->BonusName();
                    bonus->BonusDesc();
                    bonus->ScopeName();
                    EXPECT_TRUE(bonus->BonusIcon()) << id << ", level " << level + 1;
                }
            }
        }
    }
};

TEST_F(IslandTexts, EveryFigureManagerAndLegendaryRideHasItsTextsAndIconsOnEachIsland) {
    Launch();
    // The starting island is checked first, before another one is unlocked.
    ExpectWhatRowsNeed();
    for (const char* island : {"water", "terror"}) {
        // Without this wrapper a failed journey would let the loop go on and check the rows of the
        // wrong island.
        ASSERT_NO_FATAL_FAILURE(OpenIsland(island));
        ExpectWhatRowsNeed();
    }
}

TEST_F(IslandTexts, TheyHaveThemAtTheCarnivalToo) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    ExpectWhatRowsNeed();
}

} // namespace
} // namespace game
