/*
 * Builds models from XML fixtures and checks their geometry, error messages, part nodes, motion
 * and icons. Provide publishes the models under one content name, after which they are fetched
 * from ModelLibrary or placed in the scene through the model attribute of a node. The solids are
 * judged by their volume, which goes wrong if a face is missing or turned the wrong way. The last
 * test goes through the names the library knows and builds each of them.
 */
#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Error.h"
#include "engine/render/models/Model.h"
#include "engine/render/models/ModelLibrary.h"
#include "engine/render/models/ModelPicture.h"
#include "engine/scene/Assets.h"

#include <gmock/gmock.h>

using namespace engine;

namespace {

void Provide(const std::string& models) {
    Content::Provide("models/fixture.xml", "<Models>\n" + models + "</Models>");
}

Ref<Node> Place(const std::string& request) {
    return Instantiate(Assets::ParsePrefab("<Node model=\"" + request + "\"/>"));
}

/// Negative when the faces point inwards.
float VolumeOf(const Geometry& geometry) {
    float volume = 0;
    for (size_t i = 0; i < geometry.indices.size(); i += 3) {
        auto corner = [&](int offset) { return geometry.vertices[geometry.indices[i + offset]].position; };
        // Adds the signed volume of the tetrahedron between the triangle and the origin. For a
        // closed surface the parts outside cancel, so the sum does not depend on where the solid
        // stands.
        volume += glm::dot(corner(0), glm::cross(corner(1), corner(2))) / 6;
    }
    return volume;
}

TEST(Models, SolidsAreClosedAndFaceOutwards) {
    // The expected volumes follow from plain geometry. The torus has a ring radius of 2 and a tube
    // 1 thick, so 2 * Pi * Pi * 2 * 0.25 = Pi * Pi. The mirrored box counts twice, and its copy
    // would cancel the first if its faces were not turned back. Ninety sides keep round shapes
    // within the tolerance.
    const std::pair<std::string, float> shapes[] = {
        {R"(Box size="1 2 3")", 6},
        {R"(Box size="1 2 3" x="2" mirror="x")", 12},
        {R"(Cylinder r="1" h="2" sides="90")", 2 * Pi},
        {R"(Cone r="1" h="3" sides="90")", Pi},
        {R"(Sphere r="1" sides="90")", 4 * Pi / 3},
        {R"(Torus r="2" thick="1" sides="90" rings="90")", Pi * Pi},
        {R"(Roof size="2 1 3")", 3},
        {R"(Extrude points="0 0, 0 2, 1 2, 1 1, 2 1, 2 0" h="2")", 6},
        {R"(Panel size="2 3" depth="0.5")", 3},
        {R"(Tube path="0 0 0, 4 0 0, 4 0 3" size="1 1")", 7},
        {R"(Tube path="0 0 0, 0 4 0" size="1 2")", 8},
    };
    std::string models;
    for (int i = 0; const auto& [shape, volume] : shapes) {
        models += fmt::format(R"(<Model name="shape{}"><{} y="5" color="red"/></Model>)", i++, shape);
    }
    Provide(models);

    for (int i = 0; const auto& [shape, volume] : shapes) {
        EXPECT_NEAR(VolumeOf(ModelLibrary::WholeMesh(fmt::format("shape{}", i++))->GetLooks().near), volume, 0.03f)
            << shape;
    }
}

TEST(Models, MistakesNameTheirLineAndCause) {
    // The position in this list becomes the model's number and line, so the entry that uses itself
    // must stay at index 8 to match its name.
    const std::pair<std::string, std::string> mistakes[] = {
        {R"(<Blob/>)", "unknown element"},
        {R"(<Box colour="red"/>)", "unknown attribute 'colour'"},
        {R"(<Box color="reed"/>)", "'reed' is not a colour"},
        {R"(<Box color="red" y="1/0"/>)", "needs a number"},
        {R"(<Box color="red" size="1 2"/>)", "one or three numbers"},
        {R"(<Box color="red" along="0 0, 1 0" every="0"/>)", "longer distance"},
        {R"(<Tube color="red" path="loop"/>)", "no curve named 'loop'"},
        {R"(<Use model="tree" height="3"/>)", "no parameter 'height'"},
        {R"(<Use model="wrong8"/>)", "uses itself"},
    };
    std::string models;
    for (int i = 0; const auto& [element, cause] : mistakes) {
        models += fmt::format("<Model name=\"wrong{}\">{}</Model>\n", i++, element);
    }
    Provide(models);

    for (int i = 0; i < std::ssize(mistakes); ++i) {
        // Entry i stands on line i + 2, as the models begin on the second line and take one line
        // each.
        auto namesBoth = testing::AllOf(testing::HasSubstr(fmt::format("fixture.xml:{}:", i + 2)),
                                        testing::HasSubstr(mistakes[i].second));
        EXPECT_THAT([&] { ModelLibrary::Get(fmt::format("wrong{}", i)); },
                    testing::ThrowsMessage<ContentError>(namesBoth));
    }
}

TEST(Models, PartsBecomeNodesOnceAlsoInCopies) {
    Provide(R"(<Model name="ride" reach="1">
                 <Part name="Arm{i+1}" ring="4" z="reach*2" scale="3"><Part name="Seat" y="1"/></Part>
               </Model>)");
    // Place has already built the parts, so copying its node must not add a second set: four arms
    // are expected, not eight.
    Ref<Node> copy = Instantiate(Place("ride reach=2"));

    ASSERT_EQ(copy->Children().Count(), 4);
    Ref<Node> seat = copy->Find("Arm2/Seat");
    // reach=2 puts an arm 4 from the centre, and the second of four is a quarter turn on, at x 4.
    // The seat's y of 1 is tripled by the arm's scale, though the seat itself keeps a world scale
    // of 1.
    EXPECT_LT(glm::distance(seat->Position(), Vec3(4, 3, 0)), 1e-4f);
    EXPECT_LT(glm::distance(seat->WorldScale(), Vec3(1)), 1e-4f);

    copy->GetComponent<Model>()->SetModel("tree");
    EXPECT_TRUE(copy->Children().IsEmpty());
}

TEST(Models, AWheelTurnsWithLevelCabinsUntilItIsStopped) {
    Provide(R"(<Model name="ride">
                 <Part name="Wheel" spin="0 0 90"><Part name="Cabin" x="2" level="true"/></Part>
               </Model>)");
    Ref<Node> ride = Place("ride");
    Ref<Node> cabin = ride->FindDescendant("Cabin");

    Engine::Current().Run(1);
    // At 90 degrees a second the cabin goes from (2, 0, 0) to (0, 2, 0), while level keeps its up
    // direction upright.
    EXPECT_LT(glm::distance(cabin->Position(), Vec3(0, 2, 0)), 0.1f);
    EXPECT_NEAR(cabin->Up().y, 1, 1e-4f);

    ride->GetComponent<Model>()->SetIsRunning(false);
    // Gives the wheel time to come to rest, since the position is afterwards compared exactly.
    Engine::Current().Run(2);
    Vec3 resting = cabin->Position();
    Engine::Current().Run(1);
    EXPECT_EQ(cabin->Position(), resting);
}

TEST(Models, AnIconFillsItsSquareOnAClearBackground) {
    Provide(R"(<Model name="ball"><Sphere y="9" r="3" sides="24" color="#FF0000" glow="1"/></Model>)");
    // The ball stands at y 9, so the picture must be framed around the model and not around the
    // origin. Pixel 2 near the left border is already full red, while the corner stays clear.
    Bitmap icon = DrawModelPicture("ball", 32);

    EXPECT_EQ(icon.At(2, 16), (Bitmap::Pixel{255, 0, 0, 255}));
    EXPECT_EQ(icon.At(1, 1).a, 0);
}

TEST(Models, AllOfTheContentBuilds) {
    // With no names the loop below would pass without checking anything.
    ASSERT_FALSE(ModelLibrary::Names().IsEmpty());
    for (const std::string& name : ModelLibrary::Names()) {
        EXPECT_NO_THROW(ModelLibrary::Get(name)) << name;
    }
}

} // namespace
