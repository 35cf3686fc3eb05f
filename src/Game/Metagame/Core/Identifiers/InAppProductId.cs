namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a product of the platform's store.</summary>
public sealed class InAppProductId(string? text) : TextId<InAppProductId>(text)
{
    public static explicit operator InAppProductId(string? text) => new(text);
}
