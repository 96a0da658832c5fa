#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine::models {

using Words = std::vector<std::string>;

/// The named values that an element of a model can use: the model's parameters and the counters of its repeats. A scope
/// also rolls the model's dice, so that a model comes out the same in every run.
class Scope {
public:
    /// The scope of a model: it sees no names of `user`, but shares its dice.
    static Scope ForModel(const Scope& user);

    explicit Scope(std::uint32_t& dice) : _dice(dice) {}

    /// A scope that sees this one's names, and must not outlive it.
    Scope Inner() const;

    void Set(std::string name, Words value);
    void SetNumber(std::string name, float value);

    /// Splits a text at its spaces and resolves each word: `a|b` takes turns with the counter `i`, `a?b` picks at
    /// random, and a name stands for its value. A comma between points is a word of its own.
    Words Expand(std::string_view text) const;

    /// Like `Expand`, with all arithmetic done, so that the words keep their meaning in another scope.
    Words Settle(std::string_view text) const;

    /// The value of a word such as `2`, `h/2+0.1` or `sin(i*45)`; nothing when it is not arithmetic.
    std::optional<float> Evaluate(std::string_view word) const;

    /// Replaces each `{arithmetic}` in a name.
    std::string Interpolate(std::string_view text) const;

    const Words* Find(std::string_view name) const;

    /// A number from 0 up to, but not including, 1.
    float Roll() const;

private:
    std::string_view Choose(std::string_view word) const;

    const Scope* _outer = nullptr;
    std::uint32_t& _dice;
    std::vector<std::pair<std::string, Words>> _values;
};

} // namespace engine::models
