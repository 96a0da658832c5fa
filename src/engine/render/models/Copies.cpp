/*
 * Turns an element's attributes into matrices: its own placement, its repeated copies and its
 * mirror images. ReadCopies() picks one of five layouts and refuses a mixture. An empty list means
 * that no copies are wanted, whereas no list means that no layout was asked for, so callers must
 * tell the two apart. Bad values throw std::invalid_argument.
 */
#include "engine/render/models/Copies.h"

#include <glm/ext/matrix_transform.hpp>

namespace engine::models {
namespace {

constexpr int MostCopiesAlong = 4096;

Mat4 Shift(Vec3 offset) {
    return glm::translate(Mat4(1), offset);
}

Vec3 AxisNamed(char name) {
    if (name < 'x' || name > 'z') {
        throw std::invalid_argument("an axis is x, y or z");
    }
    // The comparisons become 0 or 1, so 'y' gives (0, 1, 0).
    return Vec3(name == 'x', name == 'y', name == 'z');
}

std::vector<Mat4> Row(const Element& element) {
    // A least count of 0 lets `repeat` ask for no copies at all.
    int count = element.Count("repeat", 1, 0);
    Vec3 step = element.Triple("step", Vec3(0));
    // Centring four copies starts at (1 - 4) / 2 = -1.5 steps, which gives -1.5, -0.5, 0.5 and
    // 1.5.
    float first = element.Flag("centered") ? (1 - count) / 2.0f : 0;
    std::vector<Mat4> copies;
    for (int i = 0; i < count; ++i) {
        copies.push_back(Shift(step * (first + i)));
    }
    return copies;
}

std::vector<Mat4> Grid(const Element& element) {
    Vec2 counts = glm::clamp(glm::round(element.Pair("grid", Vec2(1))), 0.0f, 256.0f);
    Vec2 step = element.Pair("step", Vec2(1));
    std::vector<Mat4> copies;
    for (int row = 0; row < counts.y; ++row) {
        for (int column = 0; column < counts.x; ++column) {
            // Centred on the origin and laid out on the ground, with rows along z. A grid of 3 by
            // 2 with step 2 has x at -2, 0, 2 and z at -1, 1.
            Vec2 place = (Vec2(column, row) - (counts - 1.0f) / 2.0f) * step;
            copies.push_back(Shift({place.x, 0, place.y}));
        }
    }
    return copies;
}

std::vector<Mat4> AroundAxis(const Element& element) {
    int count = element.Count("ring", 1);
    Vec3 axis = AxisNamed(element.Word("axis", "y").front());
    // A spread reaches both of its ends: 90 degrees over 4 copies are 30 apart. A full ring of 4
    // is 90 apart and stops at 270, because 360 would repeat the first. The lower bound of 1 saves
    // a single copy from a division by zero.
    float step = element.Has("spread") ? element.Number("spread", 0) / std::max(1, count - 1) : 360.0f / count;
    float first = element.Number("start", 0);
    std::vector<Mat4> copies;
    for (int i = 0; i < count; ++i) {
        copies.push_back(glm::rotate(Mat4(1), glm::radians(first + step * i), axis));
    }
    return copies;
}

std::vector<Mat4> Along(const Element& element, const Curves& curves) {
    auto curve = ReadCurve(element, "along", curves);
    float wanted = curve->Length() / element.Number("every", 1);
    // Written as a negation so that a NaN is refused as well; an `every` of 0 gives infinity and
    // fails too.
    if (!(wanted > 0 && wanted < MostCopiesAlong)) {
        throw std::invalid_argument("'every' needs a longer distance");
    }
    // The distance is adjusted to fit whole gaps. A length of 10 with `every` 3 gives 3 gaps of
    // 3.33, so 4 copies on an open curve but 3 on a closed one, whose end is its start.
    int gaps = std::max(1, static_cast<int>(std::round(wanted)));
    bool isUpright = element.Flag("upright");

    std::vector<Mat4> copies;
    for (int i = 0; i < gaps + (curve->IsClosed() ? 0 : 1); ++i) {
        Curve::Station station = curve->At(curve->Length() * i / gaps);
        if (isUpright) {
            station.up = Vec3(0, 1, 0);
            // Flattens the direction onto the ground; a vertical stretch leaves nothing to flatten
            // and faces along z.
            station.forward = DirectionOr(station.forward * Vec3(1, 0, 1), Vec3(0, 0, 1));
        }
        copies.push_back(station.Placement());
    }
    return copies;
}

std::vector<Mat4> Places(const Element& element) {
    std::vector<Mat4> copies;
    std::ranges::transform(element.Points("places"), std::back_inserter(copies), Shift);
    return copies;
}

} // namespace

std::optional<std::vector<Mat4>> ReadCopies(const Element& element, const Curves& curves) {
    auto has = [&](const char* attribute) { return element.Has(attribute); };
    if (std::ranges::count_if(std::array{"repeat", "grid", "ring", "along", "places"}, has) > 1) {
        throw std::invalid_argument("only one of repeat, grid, ring, along and places fits; put it in a Group");
    }
    if (has("repeat")) {
        return Row(element);
    }
    if (has("grid")) {
        return Grid(element);
    }
    if (has("ring")) {
        return AroundAxis(element);
    }
    if (has("along")) {
        return Along(element, curves);
    }
    return has("places") ? std::optional(Places(element)) : std::nullopt;
}

std::vector<Mat4> ReadMirrors(const Element& element) {
    std::vector<Mat4> mirrors{Mat4(1)};
    for (char axis : element.Word("mirror")) {
        // For 'x' the factors are 1 - 2 * (1, 0, 0) = (-1, 1, 1).
        Mat4 flip = glm::scale(Mat4(1), 1.0f - 2.0f * AxisNamed(axis));
        // The count is taken before the list grows, so each letter doubles it: "xz" gives the
        // unchanged one, x, z and both together.
        for (size_t i = 0, count = mirrors.size(); i < count; ++i) {
            mirrors.push_back(flip * mirrors[i]);
        }
    }
    return mirrors;
}

Mat4 ReadPlacement(const Element& element) {
    Vec3 position = element.Triple("at", Vec3(0));
    position += Vec3{element.Number("x", 0), element.Number("y", 0), element.Number("z", 0)};
    Vec3 degrees = element.Triple("rot", Vec3(0));
    degrees.y += element.Number("turn", 0);
    // A point is scaled first, then turned, then moved, so `scale` does not stretch the position.
    return glm::scale(Shift(position) * glm::mat4_cast(FromEuler(degrees)), element.Triple("scale", Vec3(1)));
}

} // namespace engine::models
