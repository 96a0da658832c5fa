#include "drive/library/Commands.h"

#include "engine/core/JsonMapper.h"
#include "engine/core/Text.h"

namespace drive {

using namespace engine;

namespace {

/// The words after a command's name.
class Arguments {
public:
    Arguments(std::string text, const char* usage) : _text(std::move(text)), _words(SplitWords(_text)), _usage(usage) {}

    /// All of them as they were written, for a name or text with blanks in it.
    const std::string& Text() const { return _text.empty() ? Refuse() : _text; }

    bool AreNumbers(int count) const {
        return _words.Count() == count &&
               _words.All([](const std::string& word) { return ToNumber(word).has_value(); });
    }

    List<float> Numbers(int count) const {
        if (!AreNumbers(count)) {
            Refuse();
        }
        return _words.Select([](const std::string& word) { return static_cast<float>(*ToNumber(word)); });
    }

    /// The last word, which is a span of time.
    double Seconds() const {
        const std::optional<double> seconds = _words.IsEmpty() ? std::nullopt : ToNumber(_words.Last());
        if (!seconds || *seconds < 0) {
            Refuse();
        }
        return *seconds;
    }

    std::string AllButLast() const { return Trim(Text().substr(0, _text.size() - _words.Last().size())); }

private:
    static std::optional<double> ToNumber(const std::string& word) {
        const std::optional<double> number = ParseDouble(word);
        return number && std::isfinite(*number) ? number : std::nullopt;
    }

    [[noreturn]] const std::string& Refuse() const { throw Error("Usage: {}", _usage); }

    std::string _text;
    List<std::string> _words;
    const char* _usage;
};

Json ToJson(const List<Target>& targets) {
    return Json::MakeArray(targets.Select([](const Target& target) {
        return Json::MakeObject(
            {{"name", target.name}, {"x", RoundToInt(target.point.x)}, {"y", RoundToInt(target.point.y)}});
    }));
}

void DescribeScreen(Driver& driver, const Arguments&, Json& answer) {
    answer.Set("menus", engine::ToJson(driver.Menus()));
    answer.Set("texts", engine::ToJson(driver.Texts()));
    answer.Set("controls", ToJson(driver.Controls()));
    answer.Set("objects", ToJson(driver.Objects()));
    const std::optional<Vec2> hand = driver.Hand();
    answer.Set("hand", hand ? Json::MakeObject({{"x", RoundToInt(hand->x)}, {"y", RoundToInt(hand->y)}}) : Json());
}

void DescribeState(Driver& driver, const Arguments&, Json& answer) {
    const Json state = driver.State();
    for (const auto& [key, value] : state.Members()) {
        answer.Set(key, value);
    }
}

void Tap(Driver& driver, const Arguments& arguments, Json&) {
    if (arguments.AreNumbers(2)) {
        const List<float> point = arguments.Numbers(2);
        driver.Tap(Vec2(point[0], point[1]));
    } else {
        driver.Tap(arguments.Text());
    }
}

void Hold(Driver& driver, const Arguments& arguments, Json&) {
    const double seconds = arguments.Seconds();
    driver.Hold(arguments.AllButLast(), seconds);
}

void Drag(Driver& driver, const Arguments& arguments, Json&) {
    const List<float> points = arguments.Numbers(4);
    driver.Drag({points[0], points[1]}, {points[2], points[3]});
}

void Record(Driver& driver, const Arguments& arguments, Json& answer) {
    const Audio::Recording recording = driver.Record(arguments.Text());
    answer.Set("sounds", Json::MakeArray(recording.sounds.Select([](const Audio::Sound& sound) {
                   return Json::MakeObject({{"clip", sound.clip}, {"start", sound.start}, {"gain", sound.gain}});
               })));
}

struct Command {
    const char* usage; ///< Starts with its name.
    void (*run)(Driver& driver, const Arguments& arguments, Json& answer);
};

const List<Command> commands{
    {"ready", [](Driver& driver, const Arguments&, Json&) { driver.Ready(); }},
    {"wait SECONDS", [](Driver& driver, const Arguments& arguments, Json&) { driver.Wait(arguments.Seconds()); }},
    {"screen", DescribeScreen},
    {"state", DescribeState},
    {"tap NAME, or tap X Y", Tap},
    {"hold NAME SECONDS", Hold},
    {"drag X1 Y1 X2 Y2", Drag},
    {"back", [](Driver& driver, const Arguments&, Json&) { driver.Back(); }},
    {"type TEXT", [](Driver& driver, const Arguments& arguments, Json&) { driver.Type(arguments.Text()); }},
    {"away SECONDS", [](Driver& driver, const Arguments& arguments, Json&) { driver.Away(arguments.Seconds()); }},
    {"shot FILE.png", [](Driver& driver, const Arguments& arguments, Json&) { driver.Shot(arguments.Text()); }},
    {"record FILE.wav", Record},
    {"quit", [](Driver& driver, const Arguments&, Json&) { driver.Quit(); }},
};

} // namespace

Json Execute(Driver& driver, const std::string& line) {
    const std::string text = Trim(line);
    const std::string name = text.substr(0, text.find_first_of(" \t"));
    try {
        const int index =
            commands.FindIndex([&](const Command& each) { return SplitWords(each.usage).First() == name; });
        if (index < 0) {
            throw Error("There is no command '{}'", name);
        }
        Json answer = Json::MakeObject({{"ok", true}});
        commands[index].run(driver, {Trim(text.substr(name.size())), commands[index].usage}, answer);
        return answer;
    } catch (const std::exception& error) {
        return Json::MakeObject({{"ok", false}, {"error", error.what()}});
    }
}

} // namespace drive
