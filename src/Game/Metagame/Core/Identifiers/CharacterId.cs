/*
 * Wraps a hero's name and turns into a UnitId without a cast, so a hero fits where a unit is
 * expected.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a hero.</summary>
public sealed class CharacterId(string? text) : TextId<CharacterId>(text)
{
    public CharacterId() : this("")
    {
    }

    public static explicit operator CharacterId(string? text) => new(text);

    public static implicit operator UnitId(CharacterId? id) => new(id);
}
