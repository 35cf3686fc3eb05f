/*
 * Makes pack names a distinct type, built from text by cast.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a content pack.</summary>
public sealed class ContentPackId(string? text) : TextId<ContentPackId>(text)
{
    public static explicit operator ContentPackId(string? text) => new(text);
}
