namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a kind of chest.</summary>
public sealed class ChestId(string? text) : TextId<ChestId>(text)
{
    public static explicit operator ChestId(string? text) => new(text);
}
