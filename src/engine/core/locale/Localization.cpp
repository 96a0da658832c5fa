/*
 * Looks up the texts that the player reads, by table and key, in the language chosen for the run.
 * The catalogue collects all files under "texts" when it is built, together with the languages
 * found and any contradictions, which Audit reports later. The choice of language is kept apart
 * from it, so asking for the current language does not touch the files. SwitchLanguage checks
 * against the catalogue before it changes the choice and tells listeners.
 */
#include "engine/core/locale/Localization.h"

#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Map.h"

namespace engine {
namespace {

constexpr const char* TableMember = "$table";

// The place is the file and line the text came from, for messages about conflicts and gaps.
struct Text {
    std::string place;
    Map<LanguageCode, std::string> translations;
};

std::string FullKey(const std::string& table, const std::string& key) {
    return (table.empty() ? Localization::DefaultTable : table) + "/" + key;
}

Text ReadText(const Json& json, const std::string& place) {
    // Get falls back on English without checking for it, so a text without "en" must not enter the
    // catalogue.
    if (!json.IsObject() || !json.Has("en")) {
        throw ContentError(place, "a text is an object of languages, with at least \"en\"");
    }
    Text text{place};
    for (const auto& [code, translation] : json.Members()) {
        const std::optional<LanguageCode> language = ParseEnum<LanguageCode>(code, Case::Blind);
        if (!language || !translation.IsText()) {
            throw ContentError(place, "\"" + code + "\" is not a language with a text");
        }
        text.translations.Set(*language, translation.AsText());
    }
    return text;
}

/// All texts of the run, read when the first is asked for.
struct Catalogue {
    Catalogue() {
        for (const std::string& file : Content::Files("texts", ".json")) {
            Guarded(file, [&] { AddFile(file); });
        }
        // Languages were added in the order the files mention them; sorting makes the list
        // independent of that.
        languages.Sort();
    }

    void AddFile(const std::string& file) {
        const Json json = Content::ReadJson(file);
        std::string table = Localization::DefaultTable;
        for (const auto& [key, value] : json.Members()) {
            if (key == TableMember) {
                // Applies to the members visited after it; those before it stay in the default
                // table. Each file starts with the default again.
                table = value.AsText();
            } else {
                Add(FullKey(table, key), ReadText(value, fmt::format("{}:{}", file, value.Line())));
            }
        }
    }

    void Add(const std::string& fullKey, Text text) {
        // The first text for a key wins. An identical repeat is ignored, and a different one is
        // only noted as a conflict.
        if (const Text* first = texts.Find(fullKey)) {
            if (first->translations != text.translations) {
                conflicts.Add(fmt::format("{}: {} has another text at {}", text.place, fullKey, first->place));
            }
            return;
        }
        for (const LanguageCode language : text.translations.Keys()) {
            if (!languages.Contains(language)) {
                languages.Add(language);
            }
        }
        texts.Add(fullKey, std::move(text));
    }

    Map<std::string, Text> texts;
    // English is listed from the start, so switching to it works even without any texts.
    List<LanguageCode> languages = {LanguageCode::EN};
    List<std::string> conflicts;
    // Keys already reported as missing, so that a text asked for again and again is reported once.
    List<std::string> reportedKeys;
};

struct Choice {
    LanguageCode language = LanguageCode::EN;
    Event<> changed;
};

} // namespace

std::string Localization::Get(const std::string& key, const std::string& table) {
    Catalogue& catalogue = PerRun<Catalogue>();
    const std::string fullKey = FullKey(table, key);
    if (const Text* text = catalogue.texts.Find(fullKey)) {
        const std::string* translation = text->translations.Find(CurrentLanguage());
        // A missing translation is not reported here, only by Audit.
        return translation ? *translation : text->translations.At(LanguageCode::EN);
    }
    if (!catalogue.reportedKeys.Contains(fullKey)) {
        catalogue.reportedKeys.Add(fullKey);
        Faults::Report("texts: there is no text " + fullKey);
    }
    // The bare key, without its table, is shown in place of the missing text.
    return key;
}

bool Localization::Has(const std::string& key, const std::string& table) {
    return PerRun<Catalogue>().texts.Contains(FullKey(table, key));
}

LanguageCode Localization::CurrentLanguage() {
    return PerRun<Choice>().language;
}

List<LanguageCode> Localization::AvailableLanguages() {
    return PerRun<Catalogue>().languages;
}

bool Localization::SwitchLanguage(LanguageCode language) {
    if (!AvailableLanguages().Contains(language)) {
        return false;
    }
    // The new language is stored before the event, so listeners that call Get already receive it.
    // Choosing the current language again succeeds without an event.
    if (std::exchange(PerRun<Choice>().language, language) != language) {
        LanguageChanged().Invoke();
    }
    return true;
}

Event<>& Localization::LanguageChanged() {
    return PerRun<Choice>().changed;
}

List<std::string> Localization::Audit() {
    const Catalogue& catalogue = PerRun<Catalogue>();
    List<std::string> problems = catalogue.conflicts;
    for (const auto& [fullKey, text] : catalogue.texts) {
        // Every text is held against all languages found anywhere, so a single text in a new
        // language makes each text without it a problem.
        for (const LanguageCode language : catalogue.languages) {
            if (!text.translations.Contains(language)) {
                problems.Add(fmt::format("{}: {} lacks {}", text.place, fullKey, EnumName(language)));
            }
        }
    }
    return problems;
}

} // namespace engine
