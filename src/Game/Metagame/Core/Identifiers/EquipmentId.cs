namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names an equipment item that a unit wears.</summary>
public sealed class EquipmentId(string? text) : TextId<EquipmentId>(text)
{
    public static explicit operator EquipmentId(string? text) => new(text);
}
