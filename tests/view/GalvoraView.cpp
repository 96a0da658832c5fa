// galvora-view: draws scenes, prefabs and models with the real renderer, into a picture or a window.

#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Error.h"
#include "engine/core/Log.h"
#include "engine/render/Camera.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"
#include "engine/render/models/Model.h"
#include "engine/render/models/ModelLibrary.h"
#include "engine/render/models/ModelPicture.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/RectTransform.h"
#include "platform/window/OffscreenContext.h"
#include "platform/window/Window.h"

#include <CLI/CLI.hpp>
#include <fnmatch.h>

using namespace engine;

namespace {

// AddCamera steps back this far from the middle of what it frames. The projection is orthographic,
// so this does not change how large things appear, only where they lie between the clip planes.
constexpr float CameraDistance = 200;
constexpr float SheetCell = 8; ///< On a sheet, every model is scaled to fit a cell this wide.
constexpr int SheetPixels = 1200;

// The surface lies just under zero, so it does not coincide with faces that models have at ground
// height.
constexpr const char* Lawn = R"(
<Model name="view_lawn" shadow="none"><Flat y="-0.01" size="2000" color="grass"/></Model>)";

struct Options {
    std::string scene;
    std::vector<std::string> prefabs;
    std::vector<std::string> models;
    std::string xml;
    std::string output = "view.png";
    // Empty, or exactly two numbers, which Declare enforces for this and for the ground point;
    // View and Aim index both after checking only for emptiness.
    std::vector<int> size;
    std::vector<float> at;
    float zoom = 1;
    float turn = 0;
    double seconds = 0;
    bool isIcon = false;
    bool keepsGame = false;
    bool isInWindow = false;
};

void Declare(CLI::App& app, Options& options) {
    app.add_option("--scene", options.scene, "A scene, by its name");
    app.add_option("--prefab", options.prefabs, "Prefabs of the world or of menus; they are added to the scene");
    app.add_option("--xml", options.xml, "A prefab that is written out here, or the path of a file that holds one");
    app.add_option("--model", options.models, "Models, or patterns such as 'tree*'; several make a sheet");
    app.add_option("-o,--output", options.output, "The picture to write")->capture_default_str();
    app.add_option("--size", options.size, "WxH; 540x960, or 1200x1200 for models")->delimiter('x')->expected(2);
    app.add_option("--zoom", options.zoom, "Above 1 is closer")->check(CLI::PositiveNumber);
    app.add_option("--at", options.at, "X,Z of the ground in the middle of the picture")->delimiter(',')->expected(2);
    app.add_option("--turn", options.turn, "Degrees by which models are turned; 180 shows a figure's face");
    app.add_option("--after", options.seconds, "Seconds to run before the picture");
    app.add_flag("--icon", options.isIcon, "Draw the first model as an icon")->needs("--model");
    app.add_flag("--with-game", options.keepsGame, "Keep the game's components on prefabs, though no services run");
    app.add_flag("--window", options.isInWindow, "Show it in a window instead");
}

// Inactive nodes must be included, because ShowPrefab calls this while the holder is still
// switched off.
void RemoveGameComponents(Node& root) {
    for (const Ref<Component>& component : root.GetComponentsInChildren<Component>(Inactive::Include)) {
        if (TypeInfo::Of(*component).fullName.starts_with("game::")) {
            Destroy(*component);
        }
    }
    Engine::Current().Step(0);
}

// The instance is placed under an inactive holder, so that the game's components can be taken off
// before the holder is switched on. The instance itself is activated too, so a prefab stored
// inactive still shows. A root with a RectTransform but no Canvas gets one as its holder.
void ShowPrefab(const Node& prefab, const Options& options) {
    bool needsCanvas = prefab.GetComponent<RectTransform>() && !prefab.GetComponent<Canvas>();
    Ref<Node> holder = needsCanvas ? Instantiate(Assets::ParsePrefab("<Canvas/>")) : Node::Create("Prefab");
    holder->SetActive(false);
    Instantiate(prefab, holder)->SetActive(true);
    if (!options.keepsGame) {
        RemoveGameComponents(*holder);
    }
    holder->SetActive(true);
}

// Only a leading '<' marks markup; with a space in front of it the text is taken for a path.
std::string TextOrFile(const std::string& xml) {
    if (xml.starts_with('<')) {
        return xml;
    }
    std::ifstream file(xml);
    if (!file) {
        throw Error("Cannot read {}", xml);
    }
    return {std::istreambuf_iterator<char>(file), {}};
}

List<std::string> MatchingModels(const std::vector<std::string>& patterns) {
    List<std::string> names;
    for (const std::string& pattern : patterns) {
        auto matches = [&](const std::string& name) {
            return name != "view_lawn" && fnmatch(pattern.c_str(), name.c_str(), 0) == 0;
        };
        List<std::string> found = ModelLibrary::Names().Where(matches);
        // A pattern without a match is kept as a plain name, so ShowModel still tries it instead
        // of dropping it silently. A model that matches two patterns is listed twice.
        names.AddRange(found.IsEmpty() ? List<std::string>{pattern} : found);
    }
    return names;
}

void ShowModel(const std::string& name, std::optional<Vec3> sheetPlace, float turn) {
    Ref<Model> model = Node::Create(name)->AddComponent<Model>();
    model->SetModel(name);
    Bounds bounds = model->WholeBounds();
    Vec3 size = bounds.Size();
    fmt::print("{}: {} triangles, {:.1f} x {:.1f} x {:.1f}\n", name,
               ModelLibrary::WholeMesh(name)->GetLooks().near.TriangleCount(), size.x, size.y, size.z);

    Node& node = model->GetNode();
    node.SetLocalEulerAngles({0, turn, 0});
    if (sheetPlace) {
        // Seen at 45 degrees, a box is about (x + z) * 0.7 wide. A model of 4 x 5 x 4 gives
        // max(5.6, 5.5, 1) and a scale of 7.2 / 5.6, about 1.29. The floor of 1 keeps tiny models
        // from being enlarged more than 7.2 times.
        float scale = SheetCell * 0.9f / std::max({(size.x + size.z) * 0.7f, size.y * 1.1f, 1.0f});
        node.SetLocalScale(Vec3(scale));
        // Subtracts the scaled and turned centre of the footprint, so the model stands in the
        // middle of its cell even if its origin is off centre. Height is left out, which keeps its
        // own zero on the ground.
        node.SetLocalPosition(*sheetPlace - node.LocalRotation() * (bounds.Center() * Vec3(scale, 0, scale)));
    }
}

/// Lays the models out in rows, as they are read.
void ShowModels(const List<std::string>& names, float turn) {
    constexpr Vec3 Across = Vec3(0.707f, 0, -0.707f) * SheetCell;
    // Across is the camera's right at a yaw of 45 degrees, and this points towards the camera. Its
    // length is about 1.74 cells, which a pitch of 35 degrees shortens to 1.74 * 0.57, or roughly
    // one cell on the picture.
    constexpr Vec3 Down = Vec3(-1.23f, 0, -1.23f) * SheetCell;
    // Five names give three columns, and the last stands in column 1 of row 1, counted from 0. No
    // names give zero columns, but then the loop with its division does not run.
    int columns = CeilToInt(std::sqrt(names.Count()));
    for (int i = 0; i < names.Count(); ++i) {
        Vec3 place = Across * static_cast<float>(i % columns) + Down * static_cast<float>(i / columns);
        Guarded(names[i], [&] { ShowModel(names[i], names.Count() > 1 ? std::optional(place) : std::nullopt, turn); });
    }
}

/// The park's camera, framing all meshes. Those that bring no ground of their own get a lawn.
void AddCamera() {
    const Quat rotation = FromEuler({35, 45, 0});
    // Vertices are measured along the camera's axes, so the extent's x and y are width and height
    // on the picture, and z is depth.
    const Mat4 toView = glm::mat4_cast(glm::inverse(rotation));
    Extent seen;
    float lowest = 0;
    for (const Ref<MeshRenderer>& renderer : Scenes::FindComponents<MeshRenderer>()) {
        if (!renderer->GetMesh()) {
            continue;
        }
        for (const Vertex& vertex : renderer->GetMesh()->GetLooks().near.vertices) {
            Vec3 world = renderer->GetNode().TransformPoint(vertex.position);
            lowest = std::min(lowest, world.y);
            seen.Add(Transformed(toView, world));
        }
    }
    if (seen.IsEmpty()) {
        seen = {Vec3(-5), Vec3(5)};
    }
    Ref<Camera> camera = Node::Create("Camera")->AddComponent<Camera>();
    camera->GetNode().SetTag("MainCamera");
    camera->GetNode().SetRotation(rotation);
    camera->GetNode().SetPosition(rotation * (seen.Center() - Vec3(0, 0, CameraDistance)));
    // Half the height would be a factor of 0.5; the rest is margin. An extent 20 wide and 10 high
    // at an aspect of 1 gives 20 * 0.56 = 11.2.
    camera->SetOrthographicSize(std::max(seen.Size().y, seen.Size().x / camera->Aspect()) * 0.56f);

    constexpr float SeaLevel = -0.8f;
    // Meshes that reach down to about sea level count as having ground: a lowest point of -0.83
    // gets no lawn, 0 does. The lawn comes after the measuring, or its size would widen the frame.
    if (std::abs(lowest - SeaLevel) > 0.05f) {
        Node::Create("Lawn")->AddComponent<Model>()->SetModel("view_lawn");
    }
}

void Aim(Camera& camera, const Options& options) {
    camera.SetOrthographicSize(camera.OrthographicSize() / options.zoom);
    if (!options.at.empty()) {
        Vec3 target(options.at[0], 0, options.at[1]);
        // Puts the target halfway to the far clip plane, on the camera's axis.
        camera.GetNode().SetPosition(target - camera.GetNode().Forward() * camera.FarClip() / 2.0f);
    }
}

// The camera comes last because AddCamera measures the meshes already present. A main camera
// brought by a scene or prefab is kept, but zoom and aim still apply to it.
void Compose(const Options& options) {
    if (!options.scene.empty()) {
        Scenes::Load(options.scene);
    }
    for (const std::string& prefab : options.prefabs) {
        ShowPrefab(*Assets::Load<Node>(prefab), options);
    }
    if (!options.xml.empty()) {
        ShowPrefab(*Assets::ParsePrefab(TextOrFile(options.xml)), options);
    }
    ShowModels(MatchingModels(options.models), options.turn);
    if (!Camera::Main()) {
        AddCamera();
    }
    Aim(*Camera::Main(), options);
}

void SavePicture(const Options& options) {
    Engine::Current().Step();
    Engine::Current().Run(options.seconds);
    platform::OffscreenContext::Require();
    Renderer renderer;
    renderer.DrawFrame();
    Engine::Current().Step();
    renderer.DrawFrame();
    // The file gets the second frame, drawn after one more step.
    renderer.SavePicture(options.output);
    fmt::print("{}: {} draw calls, {} triangles\n", options.output, renderer.Stats().drawCalls,
               renderer.Stats().triangles);
}

// The lawn is provided before anything looks up models, and the screen is sized before Compose,
// since AddCamera reads the aspect.
void View(const Options& options) {
    Content::Provide("models/view_lawn.xml", Lawn);
    if (!options.size.empty()) {
        Screen::SetSize(options.size[0], options.size[1]);
    } else if (!options.models.empty()) {
        Screen::SetSize(SheetPixels, SheetPixels);
    }

    // The icon wins over the window and skips Compose, so scene, prefabs and zoom have no effect.
    // Declare makes it require a model, so the list has a front.
    if (options.isIcon) {
        DrawModelPicture(options.models.front(), Screen::Width(), options.turn).SavePng(options.output);
    } else if (options.isInWindow) {
        platform::Window window("Galvora View");
        Compose(options);
        window.Run();
    } else {
        Compose(options);
        SavePicture(options);
    }
}

} // namespace

int main(int argc, char** argv) {
    CLI::App app("Draws scenes, prefabs and models into a picture or a window");
    Options options;
    Declare(app, options);
    CLI11_PARSE(app, argc, argv);

    // Must exist before View, which reaches it through Engine::Current. The fixed seed and clock
    // give each run the same start.
    Engine engine({.seed = 1, .steppedClockStart = 1'768'219'200});
    Guarded("galvora-view", [&] { View(options); });
    return Faults::All().IsEmpty() ? 0 : 1;
}
