namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names an object template of the asset database.</summary>
public sealed class GameObjectAssetId(string? text) : TextId<GameObjectAssetId>(text)
{
    public GameObjectAssetId() : this("")
    {
    }

    public static explicit operator GameObjectAssetId(string? text) => new(text);
}
