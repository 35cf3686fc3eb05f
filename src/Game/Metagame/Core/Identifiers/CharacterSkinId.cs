/*
 * Keeps skin names apart from hero names through a separate type.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a hero skin.</summary>
public sealed class CharacterSkinId(string? text) : TextId<CharacterSkinId>(text)
{
    public static explicit operator CharacterSkinId(string? text) => new(text);
}
