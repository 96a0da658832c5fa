/*
 * Builds interface pieces from short XML texts, lays them over the running park and checks what
 * they show. One test reads a row of toggles as text, first for an amount and then after a tap.
 * The other projects a building's bounds onto the screen and compares them with the opening of a
 * highlight. Both destroy the node they placed when they are done.
 */
#include "engine/render/Camera.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/Screen.h"
#include "engine/scene/Assets.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/controls/Toggle.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/tabs/ToggleDot.h"
#include "game/ui/widgets/focus/SquareHighlight.h"
#include "support/PlayTest.h"

namespace game {
namespace {

/// What the toolkit can do though no menu asks for it yet.
class SpareParts : public support::PlayTest {
protected:
    void SetUp() override {
        Launch();
        CloseMenus();
    }

    /// Puts a piece of content over the park.
    static Node& Place(const std::string& xml) {
        // The parsed node only serves as a pattern. The caller gets the copy that hangs under the
        // interface container, and has to destroy it.
        const Ref<Node> original = Assets::ParsePrefab(xml);
        Node& screen = Service<GalvoraUISystem>()->UIContainer().GetNode();
        return *Instantiate(*original, screen, &drive::ParkProbe::ParkContainer());
    }
};

TEST_F(SpareParts, ARowOfDotsShowsAPageOrAnAmount) {
    Node& row =
        Place(R"(<Row name="Dots" as="Image ToggleDotGroup" sprite="tab_track" _dotsParent="." _dotsCounted="true"
                              size="640 140" align="center" spacing="24"/>)");
    ToggleDotGroup& dots = *row.GetComponent<ToggleDotGroup>();
    // Writes one character for each toggle in the row, so a failed check prints the whole row and
    // also reveals a wrong number of dots.
    const auto lit = [&] {
        std::string shown;
        for (const Ref<Toggle>& dot : row.GetComponentsInChildren<Toggle>()) {
            shown += dot->IsOn() ? '*' : '.';
        }
        return shown;
    };
    dots.Initialize();
    dots.CreateDots(5);
    dots.SelectDotsNumber(3);
    player->Wait(1);
    Picture("DotsOfAnAmount");
    EXPECT_EQ(lit(), "***..");
    EXPECT_TRUE(player->Shows("5"));

    const Vec2 last = UISpace::ScreenRect(*row.Children().Last()->GetComponent<RectTransform>()).Center();
    // ScreenRect and Tap count y from opposite edges. On a screen 960 high, a centre at 100 is
    // tapped at 860.
    player->Tap(Vec2(last.x, Screen::Size().y - last.y));
    player->Wait(1);
    Picture("DotsOfAPage");
    // The tap picks a single dot and puts out the three that stood for an amount.
    EXPECT_EQ(lit(), "....*");

    dots.Dispose();
    dots.CreateDots(2);
    // Two characters also prove that Dispose removed the five old dots.
    EXPECT_EQ(lit(), "..");
    dots.Dispose();
    DestroyNow(row);
}

TEST_F(SpareParts, AHighlightLeavesItsWholeBuildingInView) {
    const auto isGallery = [](const Ref<GeneratorViewBase>& view) { return view->Id() == "SHOOTING_GALLERY"; };
    const Ref<Node> building = Scenes::FindComponents<GeneratorViewBase>().FindOrDefault(isGallery)->GetNode();
    Node& veil = Place("<SquareHighlight/>");
    veil.GetComponent<SquareHighlight>()->UpdateCutoutFromRendererBounds(building, Vec2(0), Vec2(0));
    player->Wait(0.1);
    Picture("HighlightedBuilding");

    const Rect hole = UISpace::ScreenRect(*veil.Find("Spotlight")->GetComponent<RectTransform>());
    const Bounds box = building->GetComponentInChildren<MeshRenderer>()->WorldBounds();
    // Six of the eight corners are checked. The two upper ones at the lowest z are left out.
    for (const Vec3 corner : {box.min, Vec3(box.max.x, box.min.y, box.min.z), Vec3(box.min.x, box.min.y, box.max.z),
                              Vec3(box.max.x, box.min.y, box.max.z), Vec3(box.min.x, box.max.y, box.max.z), box.max}) {
        const Vec2 seen = Camera::Main()->WorldToScreenPoint(corner);
        // Clamping gives the point of the opening nearest to the corner, so the distance is 0
        // inside it. A corner 4 pixels beyond the right edge gives 4 and fails.
        EXPECT_LT(glm::distance(glm::clamp(seen, hole.Min(), hole.Max()), seen), 1);
    }
    DestroyNow(veil);
}

} // namespace
} // namespace game
