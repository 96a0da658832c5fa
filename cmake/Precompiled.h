// The system headers that nearly every source file reads. Nothing of our own belongs here: see Compiler.cmake.
#include <fmt/core.h>
#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>
#include <glm/mat4x4.hpp>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <glm/vec4.hpp>

#include <algorithm>
#include <array>
#include <bit>
#include <cmath>
#include <coroutine>
#include <cstdint>
#include <deque>
#include <filesystem>
#include <functional>
#include <limits>
#include <map>
#include <memory>
#include <numeric>
#include <optional>
#include <span>
#include <stdexcept>
#include <string>
#include <string_view>
#include <typeindex>
#include <unordered_map>
#include <utility>
#include <variant>
#include <vector>
#ifdef GALVORA_TESTS
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#endif

// Nearly every source file also instantiates these. Doing it here, once, saves about an eighth of the build.
namespace precompiled {

// The fold adds up the sizes, and sizeof needs a complete type, so naming a class template's
// specialization here makes the compiler instantiate that class. At least one type must be given,
// as a fold over + has no value for an empty list.
template <class... Types>
constexpr size_t SizeOfAll = (sizeof(Types) + ...);

static_assert(SizeOfAll<glm::vec2, glm::vec3, glm::quat, glm::mat3x2, glm::mat3, glm::mat4x3, glm::mat4> > 0);
static_assert(SizeOfAll<glm::ivec4, glm::mat2, glm::mat2x3, glm::mat2x4, glm::mat3x4, glm::mat4x2> > 0);
static_assert(SizeOfAll<std::optional<int>, std::optional<float>, std::optional<double>, std::optional<std::string>> >
              0);
static_assert(SizeOfAll<std::optional<uint64_t>, std::variant<std::string, int64_t, float, double>> > 0);
static_assert(SizeOfAll<std::unique_ptr<int>, std::shared_ptr<void>, std::function<void()>, std::function<bool()>> > 0);
static_assert(SizeOfAll<std::vector<void*>, std::vector<float>, std::vector<double>> > 0);

// Taking a size does not instantiate the bodies of a class's member functions, but calling them
// does, which is why these functions exist beside the assertions. They are inline because many
// sources include this header.
inline std::vector<std::string> UseTextsAndVectors(std::vector<std::string> texts, std::vector<int> numbers,
                                                   const std::string& text) {
    // The bool becomes an int: 1 is added to an empty vector, 0 to any other.
    numbers.push_back(numbers.empty());
    texts.push_back(text);
    texts.push_back("a" + text + "b" + text + fmt::format("{}{}{}", 1, text, 2.0));
    std::vector<std::string> copy = texts;
    // Copy assignment is another member than the copy constructor of the line above.
    copy = texts;
    return copy;
}

inline std::variant<std::string, int64_t, float, double> UseValues(std::string_view text, int64_t whole, float number) {
    std::variant<std::string, int64_t, float, double> value = std::string(text);
    value = whole;
    value = number;
    // Each assignment switches the variant to the alternative of that type. Without the cast this
    // one would pick float again.
    value = double(number);
    return value;
}

inline glm::vec4 UseVectors(const glm::mat4& matrix, const glm::quat& turn, const glm::vec3& point) {
    // For the point (3, 4, 5) this is ((3, 4) + (1, 0)) * 2 = (8, 8).
    const glm::vec2 flat = (glm::vec2(point) + glm::vec2(1, 0)) * 2.0f;
    return matrix * glm::vec4(glm::mat3(matrix) * (turn * point) + glm::vec3(0, 1, 0), 1) + glm::vec4(flat, 0, 0);
}

} // namespace precompiled
