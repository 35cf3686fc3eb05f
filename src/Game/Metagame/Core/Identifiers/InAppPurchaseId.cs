namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names an entry of the store catalogue.</summary>
public sealed class InAppPurchaseId(string? text) : TextId<InAppPurchaseId>(text)
{
    public static explicit operator InAppPurchaseId(string? text) => new(text);
}
