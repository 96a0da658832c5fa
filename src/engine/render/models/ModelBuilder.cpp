/*
 * Turns a model's XML elements into a tree of blueprints with meshes. Builder walks the elements
 * depth first: AddCopies multiplies an element by its repeats and mirrors, AddElement places one
 * copy and acts on its tag, and AddShape appends triangles to the draft of the enclosing part. A
 * Place carries draft, curves and matrix down the walk; Group and Use pass on the draft they were
 * given, while Part opens a new one. Finish closes the drafts, children before their parents, and
 * gives them their meshes.
 */
#include "engine/render/models/ModelBuilder.h"

#include "engine/render/models/Copies.h"

namespace engine::models {
namespace {

constexpr int DeepestUse = 16;
constexpr float DefaultCreaseDegrees = 40;
constexpr float SmoothCreaseDegrees = 100;
constexpr float GroundTolerance = 0.011f;

constexpr std::string_view PlacingAttributes =
    "at x y z rot turn scale if only mirror repeat step centered grid ring axis "
    "spread start along every upright places index closed round steps flow";
constexpr std::string_view PaintAttributes = "color bands top fade glow shade arc open";
constexpr std::string_view PartAttributes =
    "name active spin swing bob pulse period phase follow rush behind level always";

// The spaces around both keep a word from matching inside a longer one: `x` is not found in
// `index`.
bool IsListed(std::string_view list, std::string_view word) {
    return fmt::format(" {} ", list).find(fmt::format(" {} ", word)) != std::string::npos;
}

// Placing attributes pass on every element that is checked here. A misspelt name fails instead of
// being silently ignored.
void RequireKnownAttributes(const XmlElement& node, std::string_view own, std::string_view more = {}) {
    for (const XmlAttribute& attribute : node.attributes) {
        std::string_view name = attribute.name;
        if (!IsListed(own, name) && !IsListed(more, name) && !IsListed(PlacingAttributes, name)) {
            throw std::invalid_argument(fmt::format("unknown attribute '{}'", name));
        }
    }
}

Paint ReadPaint(const Element& element) {
    Paint paint{element.Colors("color"), element.Colors("bands"), element.OptionalColor("top"),
                element.OptionalColor("fade"), element.Number("glow", 0)};
    if (paint.stripes.empty() && paint.bands.empty()) {
        throw std::invalid_argument("a shape needs a color");
    }
    std::string shade = element.Word("shade");
    if (!shade.empty() && shade != "flat" && shade != "smooth") {
        throw std::invalid_argument("shade is flat or smooth");
    }
    paint.creaseDegrees = shade == "flat" ? 0 : shade == "smooth" ? SmoothCreaseDegrees : DefaultCreaseDegrees;
    return paint;
}

/// The same motion as seen in a mirror that flips x.
Motion Mirrored(Motion motion) {
    // Flipping x reverses turns about y and z but not about x, while a shift is reversed along x
    // alone. A spin of (10, 20, 30) becomes (10, -20, -30), and a bob of (1, 2, 3) becomes (-1, 2,
    // 3).
    motion.spin *= Vec3(1, -1, -1);
    motion.swing *= Vec3(1, -1, -1);
    motion.bob *= Vec3(-1, 1, 1);
    return motion;
}

// Moves the stations' positions and makes a new curve of them, because the old distances and
// directions would not hold after a scale or a turn.
std::shared_ptr<const Curve> Placed(const Curve& curve, const Mat4& placement) {
    std::vector<Vec3> points;
    for (const Curve::Station& station : curve.Stations()) {
        points.push_back(Transformed(placement, station.position));
    }
    return std::make_shared<Curve>(std::move(points), curve.IsClosed());
}

/// With a rush of 0 a car keeps one pace; with 1 it crawls over the highest hill and races through the dips.
std::vector<float> LapShares(const Curve& track, float rush) {
    constexpr float SlowestPace = 0.2f;
    const auto& stations = track.Stations();
    auto [low, high] = std::ranges::minmax(stations, {}, [](const auto& station) { return station.position.y; });
    std::vector<float> shares{0};
    for (size_t i = 1; i < stations.size(); ++i) {
        // The drop is 0 at the highest station and 1 at the lowest. With a rush of 1 the pace thus
        // runs from 0.2 to 1.2, and with a rush of 0.5 from 0.6 to 1.1.
        float drop = InverseLerp(high.position.y, low.position.y, stations[i].position.y);
        float pace = Lerp(1.0f, SlowestPace + std::sqrt(drop), rush);
        shares.push_back(shares.back() + (stations[i].distance - stations[i - 1].distance) / pace);
    }
    // Turns running times into fractions of a lap: 0, 2 and 5 become 0, 0.4 and 1. `lap` has to be
    // a copy, since the last share is divided too.
    for (float lap = shares.back(); float& share : shares) {
        share /= lap;
    }
    return shares;
}

/// Nobody sees the underside of what stands on the ground.
void DropSoles(Solid& solid) {
    std::erase_if(solid.faces, [&](const Solid::Face& face) {
        // There is no lower limit, so undersides sunk into the ground go as well. A face that
        // falls back to the zero normal does not count as facing down and stays.
        auto isLow = [&](int corner) { return solid.points[corner].y < GroundTolerance; };
        auto [a, b, c] = face.corners;
        Vec3 normal = DirectionOr(FaceNormal(solid.points[a], solid.points[b], solid.points[c]), Vec3(0));
        return normal.y < -0.99f && std::ranges::all_of(face.corners, isLow);
    });
}

/// Walks a model's elements and gathers their triangles into its parts.
class Builder {
public:
    explicit Builder(const ModelFiles& files) : _files(files) {}

    Blueprint Build(std::string_view request) {
        // Without a space `find` gives `npos`, so the name is the whole request and no text is
        // left for arguments.
        std::string_view name = request.substr(0, request.find(' '));
        const XmlElement* model = _files.Find(name);
        if (!model) {
            throw Error("There is no model named '{}'", name);
        }
        try {
            return BuildRoot(*model, request, ParseArguments(request.substr(name.size())));
        } catch (const std::invalid_argument& mistake) {
            throw ErrorAt(*model, mistake.what());
        }
    }

private:
    using Arguments = std::vector<std::pair<std::string, Words>>;

    /// A part whose triangles are still being gathered.
    struct Draft {
        Blueprint part;
        Mesh::Looks looks;
        // Set once a shape shows at only one of the two distances. Until then the near and far
        // looks are equal.
        bool hasFarLook = false;
        // True for the root alone, whose triangles are gathered in the model's own space with the
        // ground at y = 0. Finish also takes it as the mark of the root.
        bool isOnGround = false;
    };

    /// Where the walk stands.
    struct Place {
        // Copies of a Place share the draft and the curves, but each has its own matrix, limits
        // and depth, so changes to those end with the element.
        Draft& draft;
        Curves& curves;
        Mat4 matrix{1};
        bool isNear = true;
        bool isFar = true;
        int useDepth = 0;
    };

    Arguments ParseArguments(std::string_view text) {
        Arguments arguments;
        for (const std::string& word : Scope(_dice).Expand(text)) {
            size_t equals = word.find('=');
            // A word without `=` continues the value before it: `size=1 2 paint=blue` gives `size`
            // two words and `paint` one. With no argument before it, it is refused.
            if (equals != word.npos) {
                arguments.push_back({word.substr(0, equals), {word.substr(equals + 1)}});
            } else if (!arguments.empty()) {
                arguments.back().second.push_back(word);
            } else {
                throw std::invalid_argument(fmt::format("expected name=value in place of '{}'", word));
            }
        }
        return arguments;
    }

    Blueprint BuildRoot(const XmlElement& model, std::string_view request, const Arguments& arguments) {
        // Has to be known before the walk, because parts get their meshes during it. It is read
        // from the requested model alone and holds for the models it uses too.
        _shadow = ParseShadow(model.GetOr("shadow", "cast"));
        Draft root{.isOnGround = true};
        root.part.name = request;
        Curves curves;
        AddModel(model, arguments, Scope(_dice), {root, curves});
        return Finish(std::move(root));
    }

    void AddModel(const XmlElement& model, const Arguments& arguments, const Scope& user, Place place) {
        // A model's attributes are both the list of its parameters and their defaults, so an
        // argument without a matching attribute is a mistake.
        for (const auto& [name, value] : arguments) {
            if (!model.Find(name)) {
                throw std::invalid_argument(fmt::format("the model has no parameter '{}'", name));
            }
        }
        Scope scope = Scope::ForModel(user);
        // The copy number of a repeated Use stays visible inside the model; it is 0 where the user
        // has none.
        scope.SetNumber("i", user.Evaluate("i").value_or(0));
        for (const XmlAttribute& parameter : model.attributes) {
            auto given = std::ranges::find(arguments, parameter.name, &Arguments::value_type::first);
            // A default is settled in the scope that already holds the parameters written before
            // it, so the order of the attributes matters.
            scope.Set(parameter.name, given != arguments.end() ? given->second : scope.Settle(parameter.value));
        }

        // Each use begins with no curves, and those it defines do not reach its user.
        Curves curves;
        AddChildren(model, scope, {place.draft, curves, place.matrix, place.isNear, place.isFar, place.useDepth + 1});
    }

    static Shadow ParseShadow(std::string_view word) {
        if (word != "cast" && word != "blob" && word != "none") {
            throw std::invalid_argument("shadow is cast, blob or none");
        }
        return word == "cast" ? Shadow::Cast : word == "blob" ? Shadow::Blob : Shadow::None;
    }

    void AddChildren(const XmlElement& parent, const Scope& scope, const Place& place) {
        for (const XmlElement& child : parent.children) {
            try {
                AddCopies(child, scope, place);
            } catch (const std::invalid_argument& mistake) {
                throw ErrorAt(child, mistake.what());
            }
        }
    }

    void AddCopies(const XmlElement& node, const Scope& scope, const Place& place) {
        Element element(node, scope, _files.Colors());
        // Copies and mirrors are worked out once in the outer scope, before any copy has its
        // number.
        auto copies = ReadCopies(element, place.curves);
        std::vector<Mat4> mirrors = ReadMirrors(element);

        // Without a repeat there is one copy with no offset, whereas a list that is present but
        // empty adds nothing.
        size_t copyCount = copies ? copies->size() : 1;
        for (size_t mirror = 0; mirror < mirrors.size(); ++mirror) {
            for (size_t copy = 0; copy < copyCount; ++copy) {
                Mat4 offset = copies ? (*copies)[copy] : Mat4(1);
                Scope inner = scope.Inner();
                if (copies) {
                    inner.SetNumber(node.GetOr("index", "i"), copy);
                }
                if (mirrors.size() > 1) {
                    inner.SetNumber("m", mirror);
                }
                if (element.Has("along")) {
                    inner.SetNumber("height", offset[3].y);
                }
                Place placeOfCopy = place;
                // Applied from right to left: first the offset, then the mirror, then what
                // surrounds the element. The whole row is mirrored, so a copy at x = 2 has its
                // image at x = -2 when x is flipped.
                placeOfCopy.matrix = place.matrix * mirrors[mirror] * offset;
                AddElement(node, inner, placeOfCopy);
            }
        }
    }

    void AddElement(const XmlElement& node, const Scope& scope, Place place) {
        Element element(node, scope, _files.Colors());
        // Tested for each copy with its own numbers, so a repeat can leave some copies out.
        if (element.Has("if") && !element.Flag("if")) {
            return;
        }
        if (element.Has("only")) {
            LimitDistance(element.Word("only"), place);
        }
        // Kept without the element's own placement, because a part's bob and distance behind are
        // scaled by its surroundings only.
        Mat4 parentMatrix = place.matrix;
        place.matrix = parentMatrix * ReadPlacement(element);

        if (const Shape* shape = FindShape(element.Tag())) {
            RequireKnownAttributes(node, shape->attributes, PaintAttributes);
            AddShape(*shape, element, place);
        } else if (element.Tag() == "Group") {
            RequireKnownAttributes(node, "");
            AddChildren(node, scope, place);
        } else if (element.Tag() == "Part") {
            RequireKnownAttributes(node, PartAttributes);
            AddPart(node, scope, place, parentMatrix);
        } else if (element.Tag() == "Use") {
            AddUse(node, scope, place);
        } else if (element.Tag() == "Curve") {
            RequireKnownAttributes(node, "name points");
            auto curve = ReadCurve(element, "points", place.curves);
            // Holds only the curve's own placement. The walk's matrix is left out because AddShape
            // and ReadMotion apply it when they use the curve. A later curve of the same name
            // replaces this one.
            place.curves[node.GetOr("name")] = Placed(*curve, ReadPlacement(element));
        } else {
            throw std::invalid_argument("unknown element");
        }
    }

    // Limits only take away. A `near` inside a `far` leaves neither, and then opaque shapes are
    // added to no look.
    static void LimitDistance(std::string_view only, Place& place) {
        if (only != "near" && only != "far") {
            throw std::invalid_argument("only is near or far");
        }
        (only == "near" ? place.isFar : place.isNear) = false;
    }

    static void AddShape(const Shape& shape, const Element& element, const Place& place) {
        Solid solid = shape.make(element, place.curves);
        // Comes before DropSoles, which compares heights with the ground and so needs the final
        // positions.
        solid.Transform(place.matrix);
        if (element.Flag("open")) {
            std::erase_if(solid.faces, [](const Solid::Face& face) { return face.isEnd; });
        }
        if (place.draft.isOnGround) {
            DropSoles(solid);
        }
        Geometry geometry = Painted(solid, ReadPaint(element));
        // A single see-through vertex sends the whole shape to the glass, whatever its distance
        // limit.
        if (std::ranges::any_of(geometry.vertices, [](const Vertex& vertex) { return vertex.Rgba().a < 1; })) {
            place.draft.looks.glass.Append(geometry, Mat4(1));
            return;
        }
        if (place.isNear) {
            place.draft.looks.near.Append(geometry, Mat4(1));
        }
        if (place.isFar) {
            place.draft.looks.far.Append(geometry, Mat4(1));
        }
        place.draft.hasFarLook |= place.isNear != place.isFar;
    }

    void AddUse(const XmlElement& node, const Scope& scope, const Place& place) {
        std::string name = Element(node, scope, _files.Colors()).Word("model");
        const XmlElement* model = _files.Find(name);
        if (!model) {
            throw std::invalid_argument(fmt::format("there is no model named '{}'", name));
        }
        // The root's own elements have a depth of 1, so sixteen uses may nest and the seventeenth
        // is refused. This ends a model that uses itself, directly or through others.
        if (place.useDepth > DeepestUse) {
            throw std::invalid_argument(fmt::format("the model '{}' uses itself", name));
        }
        Arguments arguments;
        for (const XmlAttribute& attribute : node.attributes) {
            // The placing attributes have already gone into the matrix. The others are settled in
            // the user's scope, so they can refer to its values.
            if (!IsListed(PlacingAttributes, attribute.name) && attribute.name != "model") {
                arguments.emplace_back(attribute.name, scope.Settle(attribute.value));
            }
        }
        AddModel(*model, arguments, scope, place);
    }

    /// A part's node takes only position and rotation. Scale and mirroring go into its triangles, so that whatever is
    /// hung on it later, such as a rider, keeps its own size.
    void AddPart(const XmlElement& node, const Scope& scope, const Place& place, const Mat4& parentMatrix) {
        Element element(node, scope, _files.Colors());
        Draft draft;
        Blueprint& part = draft.part;
        part.name = scope.Interpolate(node.GetOr("name", "Part"));
        part.isActive = !element.Has("active") || element.Flag("active");
        part.position = Vec3(place.matrix[3]);
        part.rotation = LookRotation(place.matrix[2], place.matrix[1]);
        part.motion = ReadMotion(element, place, parentMatrix);

        // What the rotation leaves of the matrix, without its position. For a part scaled by 2 and
        // not turned it is a scale of 2; if x is flipped, the flip stays here too, as the rotation
        // comes from the y and z axes.
        Mat4 remainder = glm::mat3_cast(glm::inverse(part.rotation)) * glm::mat3(place.matrix);
        // The part rests at the start of its track instead. This must follow the remainder, which
        // needs the rotation that belongs to the matrix.
        if (part.motion.track) {
            Curve::Station start = part.motion.StationAt(0);
            part.position = start.position;
            part.rotation = LookRotation(start.forward, start.up);
        }
        AddChildren(node, scope, {draft, place.curves, remainder, place.isNear, place.isFar, place.useDepth});
        place.draft.part.parts.push_back(Finish(std::move(draft)));
    }

    static Motion ReadMotion(const Element& element, const Place& place, const Mat4& parentMatrix) {
        Motion motion;
        motion.spin = element.Triple("spin", Vec3(0));
        motion.swing = element.Triple("swing", Vec3(0));
        // The node carries no scale, so the surrounding scale goes into the distance: a bob of 0.1
        // inside a group scaled by 2 becomes 0.2.
        motion.bob = element.Triple("bob", Vec3(0)) * glm::length(Vec3(parentMatrix[1]));
        motion.pulse = element.Triple("pulse", Vec3(0));
        motion.period = element.Number("period", motion.period);
        motion.phase = element.Number("phase", 0);
        motion.behind = element.Number("behind", 0) * glm::length(Vec3(parentMatrix[2]));
        motion.staysLevel = element.Flag("level");
        motion.isAlways = element.Flag("always");
        if (motion.period <= 0) {
            throw std::invalid_argument("period needs a time above 0");
        }
        if (element.Has("follow")) {
            motion.track = Placed(*ReadCurve(element, "follow", place.curves), place.matrix);
            // Measured on the placed track, so that hills and dips are those of the track as it
            // finally lies.
            motion.lapShares = LapShares(*motion.track, Clamp01(element.Number("rush", 0)));
        }
        return IsMirroring(place.matrix) ? Mirrored(motion) : motion;
    }

    /// Parts that look alike share one mesh, so that they can be drawn together.
    Blueprint Finish(Draft draft) {
        // Such a part gets a node but no mesh.
        if (draft.looks.near.IsEmpty() && draft.looks.glass.IsEmpty()) {
            return std::move(draft.part);
        }
        // Without limited shapes the far look would only repeat the near one.
        if (!draft.hasFarLook) {
            draft.looks.far = {};
        }
        auto isAlike = [&](const Ref<Mesh>& mesh) { return mesh->GetLooks() == draft.looks; };
        // The root skips the search and gets a mesh of its own, named after the request. A part
        // that finds its like takes that mesh and the name it already has.
        auto alike = draft.isOnGround ? _meshes.end() : std::ranges::find_if(_meshes, isAlike);
        if (alike == _meshes.end()) {
            alike = _meshes.insert(alike, New<Mesh>(draft.part.name, std::move(draft.looks), _shadow));
        }
        draft.part.mesh = *alike;
        return std::move(draft.part);
    }

    const ModelFiles& _files;
    // Starts at 1 for each request, as every request has its own builder.
    std::uint32_t _dice = 1;
    std::vector<Ref<Mesh>> _meshes;
    Shadow _shadow = Shadow::Cast;
};

} // namespace

Blueprint BuildModel(const ModelFiles& files, std::string_view request) {
    return Builder(files).Build(request);
}

} // namespace engine::models
