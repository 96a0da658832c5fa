#pragma once

#include "game/Game.h"

namespace game {

/// Makes the variations of a configuration that show what each of its switches does: every switch on but one.
///
/// A configuration is a described struct of flags and of further such structs, which may be optional. The flags that
/// `exceptions` names, at any depth, are left alone.
class ConfigTestHelper {
public:
    using Exceptions = List<std::string>;

    /// By the path of the switch that is off, as in "commonConfig.video", in the order of the fields.
    template <class T>
    using Variations = Map<std::string, T>;

    /// The configuration, or a struct inside it.
    struct Record {
        template <class T>
        static Record Of(T& value) {
            return {&TypeInfo::Of(typeid(T)), &value};
        }

        /// The struct in a field; none for a flag, and for an optional that is empty.
        std::optional<Record> Nested(const Field& field) const;

        const TypeInfo* type;
        void* address;
    };

    template <class T>
    static Variations<T> GenerateConfigVariations(const T& configuration, const Exceptions& exceptions) {
        T base = Clone(configuration);
        SetAllFields(base, true, exceptions);
        Variations<T> variations;
        GenerateFieldVariations(base, Record::Of(base), variations, "", exceptions);
        return variations;
    }

    /// Structs hold each other by value, so a copy shares nothing with its source.
    template <class T>
    static T Clone(const T& source) {
        return source;
    }

    template <class T>
    static void SetAllFields(T& configuration, bool value, const Exceptions& exceptions) {
        SetAllFieldsOf(Record::Of(configuration), value, exceptions);
    }

    template <class T>
    static void GenerateFieldVariations(const T& base, Record current, Variations<T>& variations,
                                        const std::string& parentPath, const Exceptions& exceptions) {
        for (const Field& field : current.type->fields) {
            const std::string path = parentPath.empty() ? field.name : parentPath + "." + field.name;
            if (IsSwitch(field, exceptions)) {
                T variation = Clone(base);
                SetFieldInClone(Record::Of(variation), current, field, false);
                variations.Set(path, variation);
            } else if (const std::optional<Record> nested = current.Nested(field)) {
                GenerateFieldVariations(base, *nested, variations, path, exceptions);
            }
        }
    }

    /// A field of a nested struct goes by its name: it is set in every struct directly inside the clone that has one.
    static void SetFieldInClone(Record clone, Record current, const Field& field, bool value);

private:
    static bool IsSwitch(const Field& field, const Exceptions& exceptions = {});
    static void SetAllFieldsOf(Record record, bool value, const Exceptions& exceptions);
};

} // namespace game
