/*
 * Gives localization keys a type of their own; comparison and conversion to string are inherited
 * from TextId.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a localized text.</summary>
public sealed class LocalizationId(string? text) : TextId<LocalizationId>(text)
{
    public LocalizationId() : this("")
    {
    }

    public static explicit operator LocalizationId(string? text) => new(text);
}
