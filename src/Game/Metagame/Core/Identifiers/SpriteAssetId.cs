namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a sprite of the asset database.</summary>
public sealed class SpriteAssetId(string? text) : TextId<SpriteAssetId>(text)
{
    public SpriteAssetId() : this("")
    {
    }

    public static explicit operator SpriteAssetId(string? text) => new(text);
}
