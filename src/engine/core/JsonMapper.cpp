/*
 * Copies data between a Json tree and C++ values that ValueType and TypeInfo describe at run time.
 * The four functions at the end create a Reader or Writer for a single call. It switches on the
 * value's kind and recurses through records, references and containers, reaching untyped memory
 * through At and the functions stored in the ValueType. The Reader tracks the member path and
 * line, so that the outermost call can tell where a read stopped. The Writer tracks its depth,
 * which both ends cycles and decides where a type name is needed.
 */
#include "engine/core/JsonMapper.h"

#include "engine/core/Text.h"

namespace engine {

namespace {

using Kind = ValueType::Kind;

constexpr std::string_view TypeKey = "$type";
constexpr std::string_view ValuesKey = "$values";
/// A `Json` field of this name holds the members that its class has no field for.
constexpr std::string_view OtherMembersKey = "*";
constexpr std::string_view ModuleName = ENGINE_MODULE;

/// Deeper than this, an object graph is taken to lead back to itself.
constexpr int DeepestWrite = 100;

// Nothing checks T against the value, so the caller must have chosen it by the ValueType's kind.
// The const is cast away to let the Reader and Writer share this; the Writer only reads through
// the result.
template <class T>
T& At(const void* value) {
    return *static_cast<T*>(const_cast<void*>(value));
}

/// An enumeration may not be read through a pointer to int.
int LoadEnum(const void* value) {
    int number;
    // This copies the size of an int, so an enumeration handled here must be exactly that wide.
    std::memcpy(&number, value, sizeof number);
    return number;
}

class Reader {
public:
    explicit Reader(const JsonOptions& options) : _options(options) {}

    /// Runs a read, and adds to its error the place at which it stopped.
    template <class Work>
    void Locating(Work work) {
        try {
            work();
        } catch (const JsonMappingError& error) {
            // A throw skips the TakeLast calls, so _path still names the members down to the
            // failing one: "island" and "size" give "island.size: ...". List items add nothing to
            // the path.
            const std::string message = _path.IsEmpty() ? error.what() : Join(_path, ".") + ": " + error.what();
            if (!IsContent()) {
                throw JsonMappingError(message);
            }
            const std::string& file = _options.contentFile;
            throw ContentError(Contains(file, ":") ? file : fmt::format("{}:{}", file, _line), message);
        }
    }

    void Read(const Json& json, const ValueType& type, void* value) {
        _line = json.Line();
        switch (type.kind) {
        case Kind::Bool:
            At<bool>(value) = json.AsBool();
            return;
        case Kind::Int:
            At<int>(value) = json.AsInt();
            return;
        case Kind::Int64:
            At<int64_t>(value) = json.AsInt64();
            return;
        case Kind::Float:
            At<float>(value) = json.AsFloat();
            return;
        case Kind::Double:
            At<double>(value) = json.AsDouble();
            return;
        case Kind::Text:
            At<std::string>(value) = json.AsText();
            return;
        case Kind::Json:
            At<Json>(value) = json;
            return;
        case Kind::Enum:
            return ReadEnum(json, type, value);
        case Kind::Custom:
            return type.read(json, value);
        case Kind::Record:
            return ReadMembers(json, TypeInfo::Of(*type.type), value);
        case Kind::Ref:
        case Kind::Weak:
            return ReadReference(json, type, value);
        case Kind::Optional:
            return ReadOptional(json, type, value);
        case Kind::List:
        case Kind::Array:
            // A list may also come wrapped in an object under "$values". The wrapper's other
            // members are not looked at.
            return ReadSequence(json.Has(ValuesKey) ? json[ValuesKey] : json, type, value);
        case Kind::Map:
            return ReadMap(json, type, value);
        case Kind::Event:
            throw JsonMappingError("An event can only be wired in a scene or prefab");
        }
    }

    // Walks the members of the JSON and not the fields of the class, so a field that the JSON
    // leaves out keeps its value.
    void ReadMembers(const Json& json, const TypeInfo& type, void* object) {
        for (const auto& [key, value] : json.Members()) {
            _path.Add(key);
            // Set before the lookup, so that the error for an unknown member carries that member's
            // own line.
            _line = value.Line();
            // A JSON member that is itself named "*" must not match the collecting field, or it
            // would replace everything gathered there. It is stored inside that field like other
            // unknown members.
            if (const Field* field = key == OtherMembersKey ? nullptr : FindField(type, key)) {
                ReadField(value, *field, object);
            } else if (const Field* others = type.FindField(OtherMembersKey); others && key != TypeKey) {
                // This comes before the check for authored files, so a class with such a field
                // accepts unknown names there too. "$type" is not collected, because the Writer
                // adds its own where one is needed.
                At<Json>(others->In(object)).Set(key, value);
            } else if (IsContent() && key != TypeKey) {
                throw JsonMappingError("{} has no such field", type.name);
            }
            _path.TakeLast();
        }
    }

private:
    bool IsContent() const { return !_options.contentFile.empty(); }

    static const Field* FindField(const TypeInfo& type, const std::string& key) {
        // The exact name goes first, so that fields differing only in case stay distinct. With
        // fields "id" and "Id", the key "Id" finds the second, while "ID" finds whichever is
        // listed first.
        if (const Field* exact = type.FindField(key)) {
            return exact;
        }
        const int index = type.fields.FindIndex([&](const Field& field) { return EqualsIgnoreCase(field.name, key); });
        return index >= 0 ? &type.fields[index] : nullptr;
    }

    void ReadField(const Json& json, const Field& field, void* object) {
        if (!field.IsProperty()) {
            Read(json, *field.type, field.In(object));
            return;
        }
        // Without a setter a new value could not be stored. A reference is still worth reading,
        // because the object that the getter hands out can be filled in place.
        if (!field.set && !field.type->IsReference()) {
            return;
        }
        const AnyValue value(*field.type);
        if (field.get) {
            // Starts from the present value, so that a record keeps the members that the JSON
            // lacks and a reference keeps its object.
            field.get(field.getter, field.In(object), value.Get());
        }
        Read(json, *field.type, value.Get());
        if (field.set) {
            field.set(field.setter, field.In(object), value.Get());
        }
    }

    static void ReadEnum(const Json& json, const ValueType& type, void* value) {
        std::optional<int> number;
        if (!json.IsText()) {
            // A number is taken as it is, without a check that the enumeration has a name for it.
            number = json.AsInt();
        } else {
            // Without a table of names, a text has to be a number itself. Either parse leaves
            // `number` empty on failure, which leads to the error below.
            number = type.names ? type.names().Parse(json.AsText(), Case::Blind) : ParseInt(json.AsText());
        }
        if (!number) {
            throw JsonMappingError("{} is no {} ({})", json.ToString(), ClassName(*type.type),
                                   type.names ? Join(type.names().Names(), ", ") : "which has no ENUM_NAMES");
        }
        std::memcpy(value, &*number, sizeof(int));
    }

    void ReadOptional(const Json& json, const ValueType& type, void* value) {
        if (json.IsNull()) {
            type.clear(value);
        } else {
            // An optional that already has a value is filled further, not replaced. `add` makes a
            // new element and returns its address; its second argument is a key, which only
            // ReadMap passes.
            Read(json, *type.element, type.count(value) ? type.at(value, 0) : type.add(value, nullptr));
        }
    }

    void ReadSequence(const Json& json, const ValueType& type, void* value) {
        // An authored file may write a list as one text: "red,green" is read as the array ["red",
        // "green"]. The second call gets an array, so it does not come back here.
        if (IsContent() && json.IsText()) {
            const auto words = SplitWords(json.AsText(), ",").Select([](const auto& word) { return Json(word); });
            ReadSequence(Json::MakeArray(words), type, value);
            return;
        }
        const List<Json>& items = json.Items();
        // With [1, 2] present, reading [3] gives [1, 2, 3] in a plain list, but [3] in an Array or
        // from an authored file, whose text states the whole list.
        if (type.kind == Kind::Array || json.IsNull() || IsContent()) {
            type.clear(value);
        }
        for (const Json& item : items) {
            // An empty place has a meaning only in an array, which keeps its length.
            const bool isEmptyPlace = item.IsNull() && type.element->IsReference();
            // For references, [null, {}] makes two places in an array and one in a list. A null
            // for another element type is still passed to Read.
            if (!isEmptyPlace || type.kind == Kind::Array) {
                Read(item, *type.element, type.add(value, nullptr));
            }
        }
    }

    void ReadMap(const Json& json, const ValueType& type, void* value) {
        if (json.IsNull()) {
            type.clear(value);
        }
        if (json.IsArray() && json.Items().IsEmpty()) {
            return; // How some servers write an empty map.
        }
        for (const auto& [keyText, item] : json.Members()) {
            // "$type" is no entry of the map, and its name might not even parse as a key.
            if (keyText == TypeKey) {
                continue;
            }
            _path.Add(keyText);
            const AnyValue key(*type.key);
            // JSON keys are texts, so the key is read like a value into a temporary of the key's
            // type. An enumeration can thus be a key by its name.
            Read(keyText, *type.key, key.Get());
            Read(item, *type.element, type.add(value, key.Get()));
            _path.TakeLast();
        }
    }

    void ReadReference(const Json& json, const ValueType& type, void* value) {
        if (json.IsNull()) {
            type.SetReference(value, nullptr);
            return;
        }
        // With a resolver, a text stands for an object found elsewhere. That object is only
        // referred to, and none of its members are read here.
        const bool isAddress = json.IsText() && _options.resolve;
        const Ref<Object> object =
            isAddress ? _options.resolve(json.AsText(), type) : ObjectToFill(json, type, type.GetReference(value));
        if (!type.SetReference(value, object.Get())) {
            throw JsonMappingError("Expected a {}, got a {}", ClassName(*type.type), TypeInfo::Of(*object).name);
        }
        if (!isAddress) {
            // Uses the object's real class, so that the fields of a subclass are found behind a
            // reference to its base.
            ReadMembers(json, TypeInfo::Of(*object), AddressOf(*object));
        }
    }

    Ref<Object> ObjectToFill(const Json& json, const ValueType& type, Object* existing) const {
        const TypeInfo& declared = TypeInfo::Of(*type.type);
        const List<JsonMember>& members = json.Members();
        // "$type" counts only as the first member. Further down it is passed over, and the
        // existing object or the declared class is used.
        if (!members.IsEmpty() && members.First().key == TypeKey) {
            const TypeInfo& named = FindClass(members.First().value.AsText(), declared);
            // An existing object is kept if it already is of the named class; otherwise a new one
            // takes its place.
            return existing && TypeInfo::Of(*existing).Is(*named.type) ? Ref<Object>(existing) : named.Create();
        }
        return existing ? Ref<Object>(existing) : declared.Create();
    }

    const TypeInfo& FindClass(const std::string& typeName, const TypeInfo& declared) const {
        const TypeInfo* named = _options.binder ? _options.binder(typeName) : nullptr;
        if (!named) {
            const std::string suffix = fmt::format(", {}", ModuleName);
            // Undoes what WriteMembers does to a name: with the module "Mod", "Game.Island, Mod"
            // is looked up as "Game::Island".
            named = TypeInfo::Find(Replace(Replace(typeName, suffix, ""), ".", "::"));
        }
        // The binder's answer is checked as well, since an object of an unrelated class could not
        // be stored in the reference.
        if (!named || !named->Is(*declared.type)) {
            throw JsonMappingError("'{}' names no kind of {}", typeName, declared.name);
        }
        return *named;
    }

    // Held by reference, so the options must outlive the Reader. It lasts for one call, which they
    // do.
    const JsonOptions& _options;
    List<std::string> _path;
    int _line = 0;
};

class Writer {
public:
    explicit Writer(const JsonOptions& options) : _options(options) {}

    Json Write(const ValueType& type, const void* value) {
        switch (type.kind) {
        case Kind::Bool:
            return At<bool>(value);
        case Kind::Int:
            return At<int>(value);
        case Kind::Int64:
            return At<int64_t>(value);
        case Kind::Float:
            return At<float>(value);
        case Kind::Double:
            return At<double>(value);
        case Kind::Text:
            return At<std::string>(value);
        case Kind::Json:
            return At<Json>(value);
        case Kind::Enum:
            // Written as a number even when names exist, which ReadEnum accepts as well as a name.
            // Map keys use the name instead.
            return LoadEnum(value);
        case Kind::Custom:
            return type.write(value);
        case Kind::Record:
            return WriteMembers(TypeInfo::Of(*type.type), value, false);
        case Kind::Ref:
        case Kind::Weak:
            return WriteReference(type, type.GetReference(value));
        case Kind::Optional:
            return type.count(value) ? Write(*type.element, type.at(value, 0)) : Json();
        case Kind::List:
        case Kind::Array:
            return WriteSequence(type, value);
        case Kind::Map:
            return WriteMap(type, value);
        case Kind::Event:
            // An event has no JSON form and becomes null, which WriteMembers leaves out when
            // writesNulls is off.
            break;
        }
        return {};
    }

    Json WriteMembers(const TypeInfo& type, const void* object, bool withTypeName) {
        // Checking here is enough, because a cycle has to pass through an object. Lists and maps
        // also count as levels, so a loop through a list uses up two per round. The throw leaves
        // _depth raised, which does no harm as the Writer is then discarded.
        if (++_depth > DeepestWrite) {
            throw JsonMappingError("A {} leads back to itself", type.name);
        }
        Json json = Json::MakeObject();
        if (withTypeName) {
            // Set before the fields, because ObjectToFill looks for it in first place. Without a
            // stored name, "Game::Island" is written as "Game.Island" and the module.
            const std::string name = type.storedName.empty() ? Replace(type.fullName, "::", ".") : type.storedName;
            json.Set(TypeKey, fmt::format("{}, {}", name, ModuleName));
        }
        for (const Field& field : type.fields) {
            if (field.IsProperty() && !field.get) {
                continue;
            }
            if (field.name == OtherMembersKey) {
                // Puts the collected members back beside the fields, where ReadMembers found them.
                // Their nulls are written whatever writesNulls says.
                for (const auto& [key, value] : At<Json>(field.In(object)).Members()) {
                    json.Set(key, value);
                }
            } else if (Json value = WriteField(field, object); !value.IsNull() || _options.writesNulls) {
                json.Set(field.name, std::move(value));
            }
        }
        --_depth;
        return json;
    }

private:
    Json WriteField(const Field& field, const void* object) {
        if (!field.IsProperty()) {
            return Write(*field.type, field.In(object));
        }
        const AnyValue value(*field.type);
        field.get(field.getter, field.In(object), value.Get());
        return Write(*field.type, value.Get());
    }

    Json WriteReference(const ValueType& declared, const Object* object) {
        if (!object) {
            return {};
        }
        const TypeInfo& type = TypeInfo::Of(*object);
        // The name is needed only where the declared class would mislead a reader. Depth 0 means
        // that this object is the outermost value.
        return WriteMembers(type, AddressOf(*object),
                            _options.writesTypeNames && _depth > 0 && type.type != declared.type);
    }

    Json WriteSequence(const ValueType& type, const void* list) {
        Json json = Json::MakeArray();
        // Counting the list as a level puts its items below the outermost value, so that they can
        // get a "$type" even when the list itself is the root.
        ++_depth;
        for (int index = 0; index < type.count(list); ++index) {
            json.Add(Write(*type.element, type.at(list, index)));
        }
        --_depth;
        return json;
    }

    Json WriteMap(const ValueType& type, const void* map) {
        Json json = Json::MakeObject();
        ++_depth;
        for (int index = 0; index < type.count(map); ++index) {
            const void* key = type.keyAt(map, index);
            json.Set(type.key->names ? type.key->names().NameOf(LoadEnum(key)) : Write(*type.key, key).AsText(),
                     Write(*type.element, type.at(map, index)));
        }
        --_depth;
        return json;
    }

    const JsonOptions& _options;
    int _depth = 0;
};

} // namespace

// Nothing is rolled back on an error: what was filled before it stays filled.
void ReadValue(const Json& json, const ValueType& type, void* value, const JsonOptions& options) {
    Reader reader(options);
    reader.Locating([&] { reader.Read(json, type, value); });
}

// The object is given, so a "$type" at the root cannot change its class and is skipped.
void ReadObject(const Json& json, Object& object, const JsonOptions& options) {
    Reader reader(options);
    reader.Locating([&] { reader.ReadMembers(json, TypeInfo::Of(object), AddressOf(object)); });
}

Json WriteValue(const ValueType& type, const void* value, const JsonOptions& options) {
    return Writer(options).Write(type, value);
}

Json WriteObject(const Object& object, const JsonOptions& options) {
    return Writer(options).WriteMembers(TypeInfo::Of(object), AddressOf(object), false);
}

} // namespace engine
