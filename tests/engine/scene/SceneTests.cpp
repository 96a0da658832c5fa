/*
 * Checks how scenes and prefabs come to life from XML and how their nodes and components behave
 * afterwards. Small components defined here make the effects visible: a Diarist writes its
 * callbacks into a shared Diary, and a Puppet holds the kinds of reference that loading and
 * cloning must fill. Content::Provide supplies the XML, Engine::Step moves a scene on by a frame,
 * and Faults::Take hands over the mistakes reported while loading.
 */
#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"

#include <gmock/gmock.h>

namespace engine::scene_tests {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::UnorderedElementsAre;

struct Diary : virtual Object {
    std::string text;
};

// Writes each callback with its node's name into the one diary that the scene's container holds,
// so the text shows the order across components and not just within one.
struct Diarist : Component {
    static void Describe(Type<Diarist>& type);
    void Note(const char* what) { diary->text += GetNode().Name() + ":" + what + " "; }
    void OnCreate() override { Note("create"); }
    void OnEnable() override { Note("enable"); }
    void OnStart() override { Note("start"); }
    void OnUpdate() override { Note("update"); }
    void OnDisable() override { Note("disable"); }
    void OnDestroy() override { Note("destroy"); }

    // Must be filled before OnCreate, which already writes to it.
    Inject<Diary> diary;
};

// Binds a diary of its own, which the test later resolves from the scene's container to read what
// the components wrote.
struct DiaryInstaller : SceneInstaller {
    void InstallBindings(Container& container) override { container.BindInstance(diary); }

    Ref<Diary> diary = New<Diary>();
};

// An object that is neither node nor component yet refers to a node, so cloning has to look inside
// it as well.
struct Pose : virtual Object {
    static void Describe(Type<Pose>& type);

    Ref<Node> limb;
};

struct Puppet : Component {
    static void Describe(Type<Puppet>& type);
    void Pull(int times) { pulls += times; }

    Ref<Node> head;
    List<Ref<Node>> limbs;
    Ref<Pose> pose;
    Ref<Node> stage;
    Event<> onBow;
    std::string title;
    int pulls = 0;
};

// Adds no fields and no description, so what a prefab sets on it must reach it through Puppet's
// description.
struct Marionette : Puppet {};

DESCRIBE(Diarist) {
    INJECT(diary);
}

DESCRIBE(Pose) {
    FIELDS(limb);
}

DESCRIBE(Puppet) {
    FIELDS(head, limbs, onBow, title, pulls);
    // These two may be left out of a prefab. A missing head, by contrast, is reported, as the
    // Broken prefab below shows.
    OPTIONAL_FIELDS(pose, stage);
    METHODS(Pull);
}

REGISTER(DiaryInstaller);
REGISTER(Marionette);

TEST(Scenes, InjectThenRunTheirComponentsInOrder) {
    Content::Provide("scenes/Diary.xml", R"(<Scene>
        <SceneContext as="DiaryInstaller"/>
        <Diarist name="A"><Diarist name="B"/><Diarist name="Asleep" active="false"/></Diarist>
    </Scene>)");
    const Ref<Scene> scene = Scenes::Load("Diary");
    const Ref<Diary> diary = scene->GetContainer().Resolve<Diary>();
    const Ref<Node> a = Scenes::FindNode("A");
    Engine::Current().Step();
    // Creating and enabling go together, component by component with parents first. Starting waits
    // until all are enabled, and updating until all have started. Asleep writes nothing, not even
    // that it was created.
    EXPECT_EQ(std::exchange(diary->text, ""), "A:create A:enable B:create B:enable A:start B:start A:update B:update ");

    // Destroy takes effect at the end of the next step: the reference still holds, both nodes
    // update once more, all are disabled before the first is destroyed, and then the reference
    // turns false.
    Destroy(*a);
    EXPECT_TRUE(a);
    Engine::Current().Step();
    EXPECT_EQ(diary->text, "A:update B:update A:disable B:disable A:destroy B:destroy ");
    EXPECT_FALSE(a);
}

TEST(Nodes, KeepTheirWorldOrLocalPlacement) {
    const Ref<Node> turntable = Node::Create("Turntable");
    turntable->SetLocalEulerAngles({0, 90, 0});
    turntable->SetLocalScale(Vec3(2));
    const Ref<Node> horse = Node::Create("Horse");
    horse->SetPosition({4, 0, 0});

    horse->SetParent(turntable, Keep::World);
    // Undoing the turn takes (4, 0, 0) to (0, 0, 4), and undoing the scale of 2 halves that, so
    // the horse stays where it was in the world.
    EXPECT_LT(glm::distance(horse->LocalPosition(), Vec3(0, 0, 2)), 1e-4f);
    turntable->SetPosition({0, 1, 0});
    EXPECT_LT(glm::distance(horse->Position(), Vec3(4, 1, 0)), 1e-4f);
    // The horse is already a child of the turntable, so this would close a circle.
    EXPECT_THROW(turntable->SetParent(horse), Error);
}

TEST(Cloning, PointsInnerReferencesAtTheCopy) {
    // The raw string needs the delimiter xml because Pull(3) is followed by a quote, which would
    // end a plain one.
    const Ref<Node> theatre = Instantiate(Assets::ParsePrefab(R"xml(<Node name="Theatre">
        <Puppet stage=".." pose="{'limb': 'Arm'}" onBow=".:Puppet.Pull(3)">
            <Node name="Head" field="head"/><Node name="Arm" field="limbs"/><Node name="Leg" field="limbs"/>
        </Puppet>
    </Node>)xml"));
    const Ref<Puppet> original = theatre->GetComponentInChildren<Puppet>();
    const Ref<Puppet> copy = Instantiate(original, theatre);
    const Node& node = copy->GetNode();

    EXPECT_EQ(copy->head, node.Find("Head"));
    EXPECT_THAT(copy->limbs, ElementsAre(node.Find("Arm"), node.Find("Leg")));
    EXPECT_EQ(copy->pose->limb, node.Find("Arm"));
    // The stage lies outside the copied part, so the copy keeps pointing at the original theatre,
    // while head, limbs and pose point at the copy's own nodes.
    EXPECT_EQ(copy->stage, theatre);
    copy->onBow.Invoke();
    EXPECT_EQ(copy->pulls, 3);
    EXPECT_EQ(original->pulls, 0);
}

TEST(Prefabs, UseAndOverrideEachOther) {
    Content::Provide("prefabs/styles/Puppets.xml", R"(<Styles><Style name="worn" pulls="9" scale="2"/></Styles>)");
    // who falls back to Jo and hat has no value, so without one the Hat node is left out. The slot
    // marks where the children of a user of this prefab go, which is how Nose ends up under Head.
    Content::Provide("prefabs/Jester.xml", R"(<Puppet params="who=Jo; hat" title="$who the jester">
        <Node name="Head" field="head" slot="true"><Node name="Hat" if="$hat"/></Node>
    </Puppet>)");
    const Ref<Node> root = Assets::ParsePrefab(R"(<Jester who="Al" as="Marionette" style="worn" scale="3" layer="UI">
        <Node name="Nose"/>
        <Override path="Head" active="false"/>
    </Jester>)");

    // One component means that Marionette took the place of Puppet and was not added beside it.
    ASSERT_EQ(root->Components().Count(), 1);
    const Ref<Marionette> puppet = root->GetComponent<Marionette>();
    EXPECT_EQ(puppet->title, "Al the jester");
    EXPECT_EQ(puppet->pulls, 9);
    // The style asks for a scale of 2, but an attribute on the element itself wins. The style's
    // pulls has no such rival and stays 9.
    EXPECT_EQ(root->LocalScale(), Vec3(3));
    EXPECT_FALSE(puppet->head->IsActiveSelf());
    EXPECT_FALSE(root->Find("Head/Hat"));
    EXPECT_EQ(root->Find("Head/Nose")->Layer(), LayerMask::UILayer);
}

TEST(Prefabs, ReportEveryMistakeWithItsLine) {
    Content::Provide("prefabs/Broken.xml", R"(<Puppet pulls="many">
        <Nobody/>
        <Node strings="4"/>
        <Node field="tail"/>
    </Puppet>)");
    // Loading carries on after a mistake, so one load yields all five. The missing head is charged
    // to the first line, where the Puppet itself stands.
    Assets::Load<Node>("Broken");
    EXPECT_THAT(Faults::Take(),
                UnorderedElementsAre(HasSubstr("Broken.xml:1: pulls"), HasSubstr("Broken.xml:2: 'Nobody'"),
                                     HasSubstr("Broken.xml:3"), HasSubstr("Broken.xml:4"),
                                     HasSubstr("Broken.xml:1: Puppet::head")));
}

} // namespace engine::scene_tests
