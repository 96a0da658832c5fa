/*
 * Turns sounds written as text in XML into scores: lists of timed notes with an instrument for
 * each part. The library gathers the elements of the sound files by name, and `Compose` builds a
 * score when a clip is loaded, so mistakes in the notes come to light then. Settings pass down in
 * layers, from defaults through the shared sound or instrument to the element itself. A clip keeps
 * its score and answers lengths from it.
 */
#include "engine/audio/AudioClip.h"

#include "engine/audio/Score.h"
#include "engine/core/Engine.h"
#include "engine/core/Text.h"
#include "engine/scene/Authored.h"

namespace engine {
namespace {

constexpr float DefaultStepSeconds = 0.1f;
constexpr float EchoTailSeconds = 0.4f;
constexpr std::string_view InstrumentAttributes = "harmonics noise attack decay release slide vibrato volume";

/// "A4" is 0, "C#5" is 4 and "Bb3" is -11.
float ParsePitch(std::string_view name) {
    // A letter's position is its number of semitones above C, with blanks for the black keys: C is
    // 0, E is 4, F is 5 and B is 11. "Bb3" gives 3 * 12 + 11 - 1 - 57 = -11. Names shorter than
    // two characters are refused before `name[1]` is read.
    constexpr std::string_view Scale = "C D EF G A B";
    constexpr int ConcertPitch = 4 * 12 + 9;
    const size_t inScale = name.size() < 2 ? Scale.npos : Scale.find(name[0]);
    if (inScale != Scale.npos) {
        const int accidental = name[1] == '#' ? 1 : name[1] == 'b' ? -1 : 0;
        if (const std::optional<int> octave = ParseInt(name.substr(accidental == 0 ? 1 : 2))) {
            return static_cast<float>(*octave) * 12 +
                   static_cast<float>(static_cast<int>(inScale) + accidental - ConcertPitch);
        }
    }
    throw Error("\"{}\" is not a note", name);
}

// Can be applied repeatedly, as `InstrumentOf` does: an absent attribute keeps the value already
// there, and a present one replaces it. Volume multiplies instead, so 0.5 on the instrument and
// 0.5 on the part make a quarter of the default.
void ReadInstrument(const XmlElement& element, Score::Instrument& instrument) {
    if (const std::string* harmonics = element.Find("harmonics")) {
        instrument.harmonics = SplitWords(*harmonics).Select([](const auto& level) { return Json(level).AsFloat(); });
    }
    instrument.isNoise = AttributeOr(element, "noise", instrument.isNoise);
    instrument.attack = AttributeOr(element, "attack", instrument.attack);
    instrument.decay = AttributeOr(element, "decay", instrument.decay);
    instrument.release = AttributeOr(element, "release", instrument.release);
    instrument.slide = AttributeOr(element, "slide", instrument.slide);
    instrument.vibrato = AttributeOr(element, "vibrato", instrument.vibrato);
    instrument.volume *= AttributeOr(element, "volume", 1.0f);
}

/// The sounds and instruments of all files in content/sounds.
class SoundLibrary {
public:
    SoundLibrary() {
        for (const std::string& path : Content::Files("sounds", ".xml")) {
            for (const XmlElement& element : Content::ReadXml(path).children) {
                if (element.tag != "Sound" && element.tag != "Instrument") {
                    RefuseElement(element);
                }
                auto& shelf = element.tag == "Sound" ? _sounds : _instruments;
                WithPlace(element.place, [&] { shelf.Add(RequiredAttribute(element, "name"), element); });
            }
        }
    }

    List<std::string> Names() const { return _sounds.Keys(); }

    Score Compose(const std::string& name) const {
        const XmlElement& sound = Sound(name, "sounds");
        // A sound that is "like" another takes its parts from there. This goes one step: a "like"
        // on that other sound is not followed.
        const XmlElement& original = Sound(sound.GetOr("like", name), sound.place);
        AllowAttributes(sound, "name like step transpose peak echo loops");
        // The sound's own attribute comes first, then the original's, then the default. A
        // transpose given here therefore replaces the original's, while that of a part is added to
        // it.
        const auto setting = [&](std::string_view attribute, float fallback) {
            return AttributeOr(sound, attribute, AttributeOr(original, attribute, fallback));
        };

        Score score;
        score.peak = setting("peak", score.peak);
        score.echo = setting("echo", score.echo);
        const bool loops = AttributeOr(sound, "loops", AttributeOr(original, "loops", false));
        for (const XmlElement& part : original.children) {
            WithPlace(part.place,
                      [&] { AddPart(score, part, setting("step", DefaultStepSeconds), setting("transpose", 0)); });
        }
        if (score.length <= 0) {
            throw ContentError(sound.place, "a sound needs notes");
        }
        // `AddPart` measures a loop for every sound; 0 marks one that plays once.
        if (!loops) {
            score.loopLength = 0;
        }
        return score;
    }

private:
    const XmlElement& Sound(const std::string& name, const std::string& place) const {
        if (!_sounds.Contains(name)) {
            throw ContentError(place, fmt::format("there is no sound \"{}\"", name));
        }
        return _sounds.At(name);
    }

    Score::Instrument InstrumentOf(const XmlElement& part) const {
        Score::Instrument instrument;
        if (const std::string* name = part.Find("on")) {
            if (!_instruments.Contains(*name)) {
                throw Error("there is no instrument \"{}\"", *name);
            }
            AllowAttributes(_instruments.At(*name), fmt::format("name {}", InstrumentAttributes));
            ReadInstrument(_instruments.At(*name), instrument);
        }
        ReadInstrument(part, instrument);
        return instrument;
    }

    void AddPart(Score& score, const XmlElement& element, float stepSeconds, float transpose) const {
        if (element.tag != "Play") {
            RefuseElement(element);
        }
        AllowAttributes(element, fmt::format("on at repeat transpose {}", InstrumentAttributes));
        Score::Part& part = score.parts.Add({InstrumentOf(element)});
        transpose += AttributeOr(element, "transpose", 0.0f);

        float steps = AttributeOr(element, "at", 0.0f);
        // Repeats go on from where the last one ended, as `steps` is not set back.
        for (int repeats = AttributeOr(element, "repeat", 1); repeats > 0; --repeats) {
            for (const std::string& word : SplitWords(element.text, " \t\r\n|")) {
                // In "A4+C#5:2" both notes start together and last 2 steps, and the next word
                // starts 2 steps later. "-:2" is a rest, which moves time on without a note. Bars
                // between words merely separate them.
                const List<std::string> pieces = Split(word, ':');
                const float length = pieces.Count() > 1 ? Json(pieces[1]).AsFloat() : 1;
                // Written as a negation so that a length that is not a number is refused too.
                if (!(length > 0) || steps < 0) {
                    throw Error("\"{}\" has no length, or comes before the start", word);
                }
                for (const std::string& pitch : SplitWords(pieces[0] == "-" ? "" : pieces[0], "+")) {
                    part.notes.Add({steps * stepSeconds, length * stepSeconds, ParsePitch(pitch) + transpose});
                }
                steps += length;
            }
        }

        // The loop ends with the last step of the longest part, closing rests included, and leaves
        // out the tail. Eight steps of 0.1 s loop after 0.8 s; if a note with a release of 0.2 s
        // ends there and echo is on, the length is 0.8 + 0.2 + 0.4 = 1.4 s.
        score.loopLength = std::max(score.loopLength, steps * stepSeconds);
        score.length = std::max(score.length, score.loopLength);
        // Notes are added in order and words do not overlap, so the last note is also the last to
        // end.
        if (!part.notes.IsEmpty()) {
            const float tail = part.instrument.release + (score.echo > 0 ? EchoTailSeconds : 0);
            score.length = std::max(score.length, part.notes.Last().start + part.notes.Last().length + tail);
        }
    }

    Map<std::string, XmlElement> _sounds;
    Map<std::string, XmlElement> _instruments;
};

} // namespace

DESCRIBE(AudioClip) {
    // The address of a clip is the name of a sound, not the path of a file.
    type.LoadWith([](const std::string& name) -> Ref<Object> {
        return New<AudioClip>(name, std::make_shared<Score>(PerRun<SoundLibrary>().Compose(name)));
    });
}

List<std::string> AudioClip::Names() {
    return PerRun<SoundLibrary>().Names();
}

AudioClip::AudioClip(std::string name, std::shared_ptr<const Score> score)
    : _name(std::move(name)), _score(std::move(score)) {}

float AudioClip::Length() const {
    return _score->length;
}

// For a sound that does not loop, this is its whole length with the tail.
float AudioClip::LoopLength() const {
    return _score->loopLength > 0 ? _score->loopLength : _score->length;
}

} // namespace engine
