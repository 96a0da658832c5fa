/*
 * Turns a score into 16-bit samples. Each note is added as a Tone to one floating-point mix, which
 * then gets its echoes, has the part beyond the loop folded onto the start, and is scaled to the
 * wanted peak. That order matters: the folded part must already hold the echo, and the loudest
 * sample is known only when nothing more is added. Synthesise works on local data and only reads
 * the score, so it can run on a thread of its own.
 */
#include "engine/audio/Score.h"

#include "engine/core/Math.h"

#include <random>

namespace engine {
namespace {

constexpr float SampleSeconds = 1.0f / Score::SamplesPerSecond;
constexpr float ConcertPitchHertz = 440;
// Below 16,000 Hz, half the sample rate, beyond which a wave would come back as a wrong, lower
// pitch.
constexpr float HighestHertz = 14'000;
constexpr float HighestHissHertz = 6'000; // The filter is unstable not far above this.
constexpr float VibratoHertz = 5.5f;
constexpr float HarmonicFadePerSecond = 1.5f;
constexpr std::array EchoSeconds{0.113f, 0.187f};
constexpr float FadeOutSeconds = 0.02f;

/// Pitch and loudness are worked out once for this many samples.
constexpr size_t BlockSamples = 16;

size_t SamplesIn(float seconds) {
    // In double, since a float holds every whole number only up to 16,777,216, which is about 524
    // seconds of samples.
    return static_cast<size_t>(RoundToInt(static_cast<double>(seconds) * Score::SamplesPerSecond));
}

/// One note as it sounds.
class Tone {
public:
    // Keeps references, so the instrument and the note must outlive the tone.
    Tone(const Score::Instrument& instrument, const Score::Note& note) : _instrument(instrument), _note(note) {}

    void AddTo(std::span<float> mix, std::minstd_rand& chance) {
        // Both limits keep the note inside the mix: one that starts after the end gets a count of
        // 0, and a release that runs past the end is cut off.
        const size_t first = std::min(SamplesIn(_note.start), mix.size());
        const size_t count = std::min(SamplesIn(_note.length + _instrument.release), mix.size() - first);
        for (size_t done = 0; done < count; done += BlockSamples) {
            const std::span<float> block = mix.subspan(first + done, std::min(BlockSamples, count - done));
            const float time = static_cast<float>(done) * SampleSeconds;
            if (_instrument.isNoise) {
                AddHiss(block, time, chance);
            } else {
                AddHarmonics(block, time);
            }
        }
    }

private:
    float LoudnessAt(float time) const {
        // Attack and release last at least one sample, which avoids a division by 0.
        const float rise = Clamp01(time / std::max(_instrument.attack, SampleSeconds));
        const float decay = _instrument.decay > 0 ? std::exp(-time / _instrument.decay) : 1;
        // Stays at 1 until the note's length is over. Squared, it is down to a quarter halfway
        // through the release.
        const float release = 1 - Clamp01((time - _note.length) / std::max(_instrument.release, SampleSeconds));
        return _instrument.volume * rise * decay * release * release;
    }

    /// How the loudness changes over a block: in steps, it would click at the start of each note.
    struct Slope {
        float start = 0;
        float rise = 0; ///< With each sample.
    };

    Slope LoudnessFrom(float time) const {
        const float start = LoudnessAt(time);
        // A straight line to the loudness at the end of the block, which is where the next block
        // starts.
        return {start, (LoudnessAt(time + BlockSamples * SampleSeconds) - start) / BlockSamples};
    }

    float HertzAt(float time) const {
        const float slide = _instrument.slide * Clamp01(time / _note.length);
        const float vibrato = _instrument.vibrato * std::sin(2 * Pi * VibratoHertz * time);
        // Twelve semitones double the pitch: 0 gives 440 Hz, 12 gives 880 and -12 gives 220.
        return ConcertPitchHertz * std::exp2((_note.semitones + slide + vibrato) / 12);
    }

    // Works out sine and cosine once per block and harmonic, then turns the pair by a fixed angle
    // with each sample, which is cheaper than a sine per sample. Starting afresh from `_radians`
    // keeps rounding errors from building up.
    void AddHarmonics(std::span<float> block, float time) {
        const float hertz = HertzAt(time);
        const float radiansPerSample = 2 * Pi * hertz * SampleSeconds;
        const Slope loudness = LoudnessFrom(time);
        for (int index = 0; index < _instrument.harmonics.Count(); ++index) {
            const auto multiple = static_cast<float>(index + 1);
            if (_instrument.harmonics[index] == 0 || hertz * multiple > HighestHertz) {
                continue;
            }
            // The first harmonic does not fade here, as its exponent is 0. The fourth is down to
            // about 0.011 after one second.
            const float fade = std::exp(-time * HarmonicFadePerSecond * (multiple - 1));
            float level = loudness.start * fade * _instrument.harmonics[index];
            const float rise = loudness.rise * fade * _instrument.harmonics[index];
            float sine = std::sin(_radians * multiple);
            float cosine = std::cos(_radians * multiple);
            const float turnSine = std::sin(radiansPerSample * multiple);
            const float turnCosine = std::cos(radiansPerSample * multiple);
            for (float& sample : block) {
                sample += level * sine;
                level += rise;
                const float turned = sine * turnCosine + cosine * turnSine;
                cosine = cosine * turnCosine - sine * turnSine;
                sine = turned;
            }
        }
        // Carries the phase into the next block, so that a change of pitch makes no jump. Whole
        // turns can be dropped because the harmonics are whole multiples.
        _radians = Repeat(_radians + radiansPerSample * static_cast<float>(block.size()), 2 * Pi);
    }

    /// White noise through a band-pass filter.
    void AddHiss(std::span<float> block, float time, std::minstd_rand& chance) {
        constexpr float Damping = 0.7f;
        const float tuning = 2 * std::sin(Pi * std::min(HertzAt(time), HighestHissHertz) * SampleSeconds);
        const Slope slope = LoudnessFrom(time);
        float loudness = slope.start;
        for (float& sample : block) {
            const float noise = 2 * static_cast<float>(chance()) / static_cast<float>(chance.max()) - 1;
            // `_low` and `_band` live on between blocks, so the hiss has no seams. The band is
            // worked out from the `_low` just updated.
            _low += tuning * _band;
            _band += tuning * (noise - _low - Damping * _band);
            sample += loudness * _band;
            loudness += slope.rise;
        }
    }

    const Score::Instrument& _instrument;
    const Score::Note& _note;
    float _radians = 0;
    float _low = 0;
    float _band = 0;
};

void AddEcho(std::vector<float>& mix, float seconds, float level) {
    const size_t delay = SamplesIn(seconds);
    for (size_t index = delay; index < mix.size(); ++index) {
        // Reads samples that already contain echo, so the echo repeats: at a level of 0.5, a click
        // returns at 0.5, then at 0.25 after twice the delay. This needs the ascending order.
        mix[index] += mix[index - delay] * level;
    }
}

void MixTailIntoStart(std::vector<float>& mix, size_t end) {
    // Sample `end` lands on 0, the next on 1. With a length of 10 seconds and a loop of 8, the
    // last 64,000 samples are added to the first 64,000. The second limit keeps the target below
    // `end`.
    for (size_t index = end; index < mix.size() && index < 2 * end; ++index) {
        mix[index - end] += mix[index];
    }
}

} // namespace

std::vector<int16_t> Score::Synthesise() const {
    std::vector<float> mix(SamplesIn(length));
    // Shared by all notes, so two hisses differ, while its fixed default seed makes each run of
    // the same score alike.
    std::minstd_rand chance; // Not the run's, which must not depend on whether there is a sound device.
    for (const Part& part : parts) {
        for (const Note& note : part.notes) {
            Tone(part.instrument, note).AddTo(mix, chance);
        }
    }
    for (float seconds : EchoSeconds) {
        AddEcho(mix, seconds, echo);
    }
    if (loopLength > 0) {
        MixTailIntoStart(mix, LoopSamples());
    }

    // Not 0, so that a silent score does not divide by 0.
    float loudest = std::numeric_limits<float>::epsilon();
    for (float sample : mix) {
        loudest = std::max(loudest, std::abs(sample));
    }
    // With a loudest sample of 2 and a peak of 0.6, the scale is about 9,830 and that sample
    // becomes about 19,660. Clamping the peak keeps results within 16 bits.
    const float scale = Clamp01(peak) / loudest * std::numeric_limits<int16_t>::max();
    std::vector<int16_t> samples(mix.size());
    for (size_t index = 0; index < mix.size(); ++index) {
        // Covers the last 640 samples and reaches 0 on the final one, so the end does not click.
        const float fadeOut = Clamp01(static_cast<float>(mix.size() - 1 - index) * SampleSeconds / FadeOutSeconds);
        samples[index] = static_cast<int16_t>(ToInt(mix[index] * scale * fadeOut));
    }
    return samples;
}

size_t Score::LoopSamples() const {
    return SamplesIn(loopLength > 0 ? loopLength : length);
}

} // namespace engine
