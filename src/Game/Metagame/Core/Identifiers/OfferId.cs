namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names an offer or a shop product.</summary>
public sealed class OfferId(string? text) : TextId<OfferId>(text)
{
    public static explicit operator OfferId(string? text) => new(text);
}
