#pragma once

#include "engine/core/List.h"

#include <cstdint>
#include <vector>

namespace engine {

/// What a sound is made of: notes on instruments. Times are in seconds.
struct Score {
    static constexpr int SamplesPerSecond = 32'000;

    struct Instrument {
        List<float> harmonics{1}; ///< The level of each; the higher ones die away sooner.
        bool isNoise = false;     ///< A hiss around the note's pitch.
        float attack = 0.004f;
        float decay = 0; ///< Until a third is left. With 0 the note holds.
        float release = 0.05f;
        float slide = 0;   ///< Semitones, over the note's length.
        float vibrato = 0; ///< Semitones.
        float volume = 1;
    };

    struct Note {
        float start = 0;
        float length = 0;
        float semitones = 0; ///< Above the A of 440 Hz.
    };

    struct Part {
        Instrument instrument;
        List<Note> notes;
    };

    /// One channel. The same score always gives the same samples.
    std::vector<int16_t> Synthesise() const;

    /// How many of them a loop repeats.
    size_t LoopSamples() const;

    List<Part> parts;
    float length = 0;
    float loopLength = 0; ///< What a loop repeats. The rest, which is the echo, sounds over its beginning. 0 is all.
    float peak = 0.6f;    ///< Of the loudest sample, from 0 to 1.
    float echo = 0;       ///< The level of the first echo.
};

} // namespace engine
