#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Text.h"
#include "engine/core/locale/Localization.h"
#include "engine/scene/Assets.h"
#include "engine/scene/PrefabBuilder.h"

#include <gmock/gmock.h>

#include <filesystem>
#include <set>

namespace engine {
namespace {

using Classes = std::set<std::string>;

constexpr const char* UnplacedFolder = "../tests/content/unplaced";

/// A component stands for its bases too.
void NoteClasses(const Node& root, Classes& placed) {
    for (const Ref<Component>& component : root.GetComponentsInChildren<Component>(Inactive::Include)) {
        for (const std::type_info* base : TypeInfo::Of(*component).bases) {
            placed.insert(TypeInfo::Of(*base).name);
        }
    }
}

void NoteTags(const XmlElement& element, Classes& tags) {
    for (const XmlElement& child : element.children) {
        tags.insert(child.tag);
        NoteTags(child, tags);
    }
}

/// Builds every scene and every prefab, without starting any. Mistakes become faults, which fail the test.
Classes BuildAllContent() {
    Classes placed;
    Classes pieces;
    for (const char* folder : {"scenes", "prefabs"}) {
        for (const std::string& path : Content::Files(folder, ".xml")) {
            const XmlElement root = Content::ReadXml(path);
            NoteTags(root, pieces);
            if (root.tag != std::filesystem::path(path).stem()) {
                pieces.insert(root.tag);
            }
        }
    }
    for (const std::string& path : Content::Files("scenes", ".xml")) {
        PrefabBuilder builder;
        const List<Ref<Node>> roots =
            Content::ReadXml(path).children.Select([&](const XmlElement& root) { return builder.Build(root); });
        builder.Finish();
        for (const Ref<Node>& root : roots) {
            NoteClasses(*root, placed);
            DestroyNow(*root);
        }
    }

    // A piece of other prefabs may need their parameters and fields, and has been built inside them.
    for (const std::string& path : Content::Files("prefabs", ".xml")) {
        const std::string name = std::filesystem::path(path).stem();
        if (!path.starts_with("prefabs/styles/") && !pieces.contains(name) && !Content::ReadXml(path).Find("params")) {
            NoteClasses(*Assets::Load<Node>(name), placed);
        }
    }
    return placed;
}

/// The components that the game has no place for, each under the reason why.
Classes ReadUnplaced() {
    Classes listed;
    const std::filesystem::path content = Engine::Current().Options().contentFolder;
    for (const auto& file : std::filesystem::directory_iterator(content / UnplacedFolder)) {
        const Json reasons = Content::ReadJson(UnplacedFolder / file.path().filename());
        for (const auto& [reason, names] : reasons.Members()) {
            for (const Json& name : names.Items()) {
                listed.insert(name.AsText());
            }
        }
    }
    return listed;
}

// A component that no scene or prefab places has never run.
TEST(Content, BuildsWithoutMistakesAndPlacesEveryComponent) {
    const Classes placed = BuildAllContent();
    const Classes listed = ReadUnplaced();

    List<std::string> forgotten;
    List<std::string> listedButPlaced;
    for (const TypeInfo* type : TypeInfo::All()) {
        if (!type->Is(typeid(Component)) || !type->construct || Contains(type->fullName, "test") ||
            Contains(type->fullName, "anonymous") || Contains(type->name, "<")) {
            continue;
        }
        if (placed.contains(type->name) == listed.contains(type->name)) {
            (placed.contains(type->name) ? listedButPlaced : forgotten).Add(type->name);
        }
    }
    EXPECT_EQ(Join(forgotten, " "), "")
        << "Place these in content, or list them in tests/content/unplaced/ with the reason";
    EXPECT_EQ(Join(listedButPlaced, " "), "") << "These are placed now: take them out of tests/content/unplaced/";
}

TEST(Content, HasOneTextForEachKeyInEveryLanguage) {
    EXPECT_THAT(Localization::Audit(), testing::IsEmpty());
}

} // namespace
} // namespace engine
