/*
 * Builds the choices for a text field, either once in a constructor or again on each request if a
 * function supplies them.
 */
#include "unused/reflection/Attributes.h"

#include "engine/core/Enum.h"

namespace GameFlow {

namespace {

// Keeps one entry per object, so positions match: the string "A", the number 5 and the letters "B"
// give "A", empty, "B". A null letter pointer also gives an empty entry.
EnumAttribute::Texts KeepTexts(const EnumAttribute::Objects& objects) {
    EnumAttribute::Texts texts;
    for (const std::any& object : objects)
        if (const auto* text = std::any_cast<std::string>(&object))
            texts.emplace_back(*text);
        else if (const auto* letters = std::any_cast<const char*>(&object); letters && *letters)
            texts.emplace_back(*letters);
        else
            texts.emplace_back();
    return texts;
}

}

EnumAttribute::EnumAttribute(const engine::EnumNames& listSourceClass) {
    for (const engine::EnumNames::Entry& constant : listSourceClass.GetEntries())
        _listForEnum.emplace_back(constant.name);
}

EnumAttribute::EnumAttribute(std::function<Objects()> listSourceMethod)
    : _listSourceMethod(std::move(listSourceMethod)) {}

EnumAttribute::EnumAttribute(const Objects& objects) : _listForEnum(KeepTexts(objects)) {}

const EnumAttribute::Texts& EnumAttribute::GetListForEnum() {
    // The result replaces the stored list, so a reference from an earlier call shows the new
    // texts.
    if (_listSourceMethod)
        _listForEnum = KeepTexts(_listSourceMethod());
    return _listForEnum;
}

}
