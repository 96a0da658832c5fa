#pragma once

#include <gtest/gtest.h>

namespace support {

/// A whole-game fixture whose tests are played twice: with the server's variables, and without any.
template <class Fixture>
class BothWays : public Fixture, public testing::WithParamInterface<bool> {
protected:
    BothWays() { this->options.startsWithoutVariables = !HasVariables(); }

    static bool HasVariables() { return GetParam(); }
};

} // namespace support

#define PLAY_BOTH_WAYS(Suite)                                                                                          \
    INSTANTIATE_TEST_SUITE_P(Variables, Suite, testing::Bool(),                                                        \
                             [](const auto& info) { return info.param ? "Default" : "None"; })
