namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a kind of unit, hero or enemy.</summary>
public sealed class UnitId(string? text) : TextId<UnitId>(text)
{
    public static explicit operator UnitId(string? text) => new(text);

    public static explicit operator CharacterId(UnitId? id) => new(id);
}
