/*
 * Builds a scene object by walking the YAML of its template and applying member after member.
 * ApplyTemplate goes through the layers of a template, ApplyObject through the members of one map,
 * and ApplyMember picks the action by the form of the name; children and bases lead back into
 * ApplyObject. Later values overwrite earlier ones, so a base comes before the members beside it.
 * _openTemplates holds the chain of templates being applied, and _defaults the values for
 * components that are added later.
 */
#include "engine/core/TemplateReader.h"

#include "engine/core/DescribeUnknown.h"
#include "engine/core/Place.h"

#include <algorithm>
#include <cctype>
#include <map>

namespace engine {

namespace {

using Property = void (*)(SceneObject& object, const Data& value);

/// The properties of a scene object that a template can set, besides components and children.
const std::map<std::string, Property> Properties = {
    {"tag", [](SceneObject& object, const Data& value) { Read(object.tag, value); }},
    {"layer", [](SceneObject& object, const Data& value) { Read(object.layer, value); }},
    {"active", [](SceneObject& object,
                  const Data& value) { object.SetActive(value.AsBool().value_or(object.IsActiveSelf())); }},
    {"position",
     [](SceneObject& object, const Data& value) {
         // Starts from the present position, so that parts missing in the value stay as they are.
         // Scale and rotation work the same way.
         Vec3 position = object.transform.GetPosition();
         Read(position, value);
         object.transform.SetPosition(position);
     }},
    {"scale",
     [](SceneObject& object, const Data& value) {
         Vec3 scale = object.transform.GetScale();
         Read(scale, value);
         object.transform.SetScale(scale);
     }},
    {"rotation",
     [](SceneObject& object, const Data& value) {
         float rotation = object.transform.GetRotation();
         Read(rotation, value);
         object.transform.SetRotation(rotation);
     }},
    {"flipX",
     [](SceneObject& object, const Data& value) {
         const Transform& transform = object.transform;
         // SetFlip takes both axes, so the other one is passed on unchanged. A value that is no
         // bool changes neither.
         object.transform.SetFlip(value.AsBool().value_or(transform.IsFlippedX()), transform.IsFlippedY());
     }},
    {"flipY",
     [](SceneObject& object, const Data& value) {
         const Transform& transform = object.transform;
         object.transform.SetFlip(transform.IsFlippedX(), value.AsBool().value_or(transform.IsFlippedY()));
     }},
};

// Returns the names by which template files call the components of an object: the second Sound is "Sound 2".
std::vector<std::string> NameComponents(const SceneObject& object) {
    std::vector<std::string> names;
    std::map<const Type*, int> counts;
    for (const auto& component : object.GetComponents()) {
        const Type& type = component->GetType();
        // The short name will do only if FindAll leads from it to this class alone. If the game
        // and the engine both have a Popup, "Popup" finds the game's, and the other is listed as
        // "engine.Popup".
        const bool isUnique = Type::FindAll(type.GetName()) == std::vector{&type};
        const int number = ++counts[&type];
        names.push_back((isUnique ? std::string(type.GetName()) : type.GetFullName()) +
                        (number > 1 ? " " + std::to_string(number) : ""));
    }
    return names;
}

// Finds the class of a component that a template file calls "Sound", "Sound 2" or "Game.Sound". If there is
// none, or more than one, reports that and returns null.
const Type* FindClass(const Data& name) {
    // Cuts off the number: "Sound 2" becomes "Sound". Without a space, find returns npos and the
    // whole text stays.
    const std::string text = name.GetText().substr(0, name.GetText().find(' '));
    const std::vector<const Type*> found = Type::FindAll(text);
    if (found.empty())
        name.Report(DescribeUnknown("component", text, "", Type::GetComponentNames()));
    if (found.size() > 1)
        name.Report(text + " can be " + found[0]->GetFullName() + " or " + found[1]->GetFullName());
    return found.size() == 1 ? found[0] : nullptr;
}

bool IsDerived(const Type& type, const Type& base) {
    // Goes up the chain of bases. A type counts as derived from itself.
    return &type == &base || (type.GetBase() && IsDerived(*type.GetBase(), base));
}

Component* FindComponent(const std::string& name, const Type& type, const SceneObject& object) {
    const std::size_t space = name.find(' ');
    // The text from the space on is read as a number, so "Sound 2" gives 2, and "Sound" without a
    // space means the first. Text that is no number gives 0, which matches no component, because
    // the countdown below then starts under 0.
    int number = space == std::string::npos ? 1 : std::atoi(&name[space]);
    for (const auto& component : object.GetComponents())
        if (&component->GetType() == &type && --number == 0)
            return component.get();
    return nullptr;
}

}

std::shared_ptr<SceneObject> TemplateReader::Read(const std::string& name) {
    // The object is named by what follows the first dot: "props.lamp" makes a "lamp". Without a
    // dot, npos + 1 is 0 and the whole name is used.
    const auto object = std::make_shared<SceneObject>(name.substr(name.find('.') + 1));
    ApplyTemplate(name, *object);
    // Waits until all layers are applied, so that the components of the complete tree are
    // redirected, including those of inactive children.
    for (Component* component : object->FindAllInChildren<Component>(Inactive::Include))
        component->GetType().Redirect(component, PlaceRedirection());
    return object;
}

void TemplateReader::ApplyTemplate(const std::string& name, SceneObject& object) {
    // The name stays on this stack while its layers are applied, which lets ApplyBase notice a
    // template that leads back to itself.
    _openTemplates.push_back(name);
    for (const TemplateLayer& layer : _files.GetLayers(name)) {
        // The source moves into _sources instead of staying local, because AddDefaults can keep
        // Data from this layer beyond the loop.
        DataSource source{layer.file, _templates, FileNameOf(name), &object};
        ApplyObject(Data(layer.yaml, _sources.emplace_back(std::move(source))), object);
    }
    _openTemplates.pop_back();
}

// Skips the file's further templates, and the base of the whole file, which has been applied before.
void TemplateReader::ApplyObject(const Data& data, SceneObject& object) {
    if (data.IsNothing())
        return;
    if (!data.IsMap())
        return ApplyValues(data, object);
    // Applied ahead of the loop, wherever "base" stands in the map: ApplyBase clears components
    // and children, and would delete what members before it had added.
    if (const auto base = data.Find("base"); base && !data.IsWholeFile())
        ApplyBase(*base, object);
    for (const auto& [name, value] : data.GetMembers()) {
        const bool isTemplate = name.GetText() == "variants" || name.GetText().starts_with('.');
        // "each" is passed along with every member, but only new children use it, as their base.
        if (!isTemplate)
            ApplyMember(name, value, data.Find("each"), object);
        else if (!data.IsWholeFile())
            name.Report("a template can only stand at the left margin of a file");
        else if (name.GetText() == "variants")
            value.GetMembers();  // Reports two variants with the same name.
    }
}

// Applies values that a file gives without the name of a component: they are for the first component.
void TemplateReader::ApplyValues(const Data& data, SceneObject& object) {
    if (object._components.empty())
        return data.Report("there is no component for this value");
    // Only the fields of this one component are tried, even if a later component has a field with
    // that name.
    Component& first = *object._components.front();
    data.ReadFields(&first, first.GetType());
}

// Replaces all components and children, but keeps position, rotation and scale unless the base sets them.
void TemplateReader::ApplyBase(const Data& data, SceneObject& object) {
    const std::string name = data.GetTemplateName();
    if (!_files.Contains(name))
        return data.ReportUnknownTemplate();
    // If template "a" has a child that is based on "a", the name is still on the stack here, and
    // the report ends what would be an endless recursion. Using one template for several children
    // is fine, since its name is taken off after each.
    if (std::ranges::count(_openTemplates, name))
        return data.Report(data.GetText() + " is based on itself");
    object._components.clear();
    object._children.clear();
    ApplyTemplate(name, object);
}

void TemplateReader::ApplyMember(const Data& name, const Data& value, const std::optional<Data>& baseOfNew,
                                 SceneObject& object) {
    // The first character decides: '+' adds a child, '/' changes an existing one. A capital letter
    // after the last dot means a component, so "Game.Sound" is one and "position" is not. The
    // order matters, because the name of a child can have capitals too.
    const std::string& text = name.GetText();
    if (text.starts_with('+')) {
        ApplyNewChild(name, value, baseOfNew, object);
    } else if (text.starts_with('/')) {
        if (SceneObject* child = FindAt(name, object))
            ApplyObject(value, *child);
    } else if (std::isupper(static_cast<unsigned char>(text[text.rfind('.') + 1]))) {
        ApplyComponent(name, value, object);
    } else if (text == "remove") {
        for (const Data& removed : value.GetItems())
            Remove(removed, object);
    } else if (text == "defaults") {
        AddDefaults(value, object);
    } else if (text != "base" && text != "each") {
        ApplyProperty(name, value, object);
    }
}

void TemplateReader::ApplyNewChild(const Data& name, const Data& value, const std::optional<Data>& base,
                                   SceneObject& object) {
    const std::string childName = name.GetText().substr(1);
    if (object.FindChild(childName))
        return name.Report("there is a /" + childName + " already");
    // The child gets the shared base first and its own values second, so its own win. If these
    // contain a "base" too, that one replaces the components and children from the shared base,
    // while properties like the tag remain unless set again.
    SceneObject& child = object.AddChild(childName);
    if (base)
        ApplyBase(*base, child);
    ApplyObject(value, child);
}

void TemplateReader::ApplyComponent(const Data& name, const Data& value, SceneObject& object) {
    const std::string& text = name.GetText();
    // FindClass has reported an unknown or ambiguous name already.
    const Type* type = FindClass(name);
    if (!type)
        return;
    Component* component = FindComponent(text, *type, object);
    if (!component) {
        component = &object.Add(*type);
        // Defaults go into new components only, and before the component's own values, which can
        // overwrite them. They count for the object that declared them and for derived classes as
        // well. If several match, the last one read wins.
        for (const Default& known : _defaults)
            if (known.object == &object && IsDerived(*type, *known.type))
                known.value.ReadFields(component, *known.type);
        // The number has to be the next free one. "Sound 3" on an object with a single Sound adds
        // the second, so the lookup misses it and the report asks for "Sound 2".
        if (FindComponent(text, *type, object) != component)
            name.Report("expected \"" + NameComponents(object).back() + "\" instead of \"" + text + "\"");
    }
    // A name without a value is enough to add a component with its defaults.
    if (!value.IsNothing())
        value.ReadFields(component, component->GetType());
}

void TemplateReader::AddDefaults(const Data& data, const SceneObject& object) {
    // Components that the object has already are not changed; ApplyComponent looks here when it
    // adds one.
    for (const auto& [name, value] : data.GetMembers())
        if (const Type* type = FindClass(name))
            _defaults.push_back({&object, type, value});
}

void TemplateReader::ApplyProperty(const Data& name, const Data& value, SceneObject& object) {
    const auto property = Properties.find(name.GetText());
    if (property != Properties.end())
        return property->second(object, value);
    // These words are handled by ApplyObject and ApplyMember and so are missing in Properties.
    // They are listed here to be among the suggestions for a misspelled name.
    std::vector<std::string> names = {"base", "defaults", "each", "remove", "variants"};
    for (const auto& [known, apply] : Properties)
        names.push_back(known);
    name.Report(DescribeUnknown("property", name.GetText(), "", names));
}

void TemplateReader::Remove(const Data& name, SceneObject& object) {
    if (name.GetText().starts_with('/')) {
        if (SceneObject* child = FindAt(name, object))
            child->Detach();
    } else if (const Type* type = FindClass(name)) {
        // The name can have a number, as in ApplyComponent: "Sound 2" removes the second Sound.
        if (const Component* component = FindComponent(name.GetText(), *type, object))
            object.Remove(*component);
        else
            name.Report(DescribeUnknown("component", name.GetText(), "", NameComponents(object)));
    }
}

}
