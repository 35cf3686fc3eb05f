using Skyline.Engine.Core;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Storage;

/// <summary>An authored item that the player can unlock and select.</summary>
public abstract class DBObject : GuidObject
{
    /// <summary>Nothing reads it.</summary>
    public SpriteAssetId? Icon { get; init; }

    public bool IsOpen
    {
        get => Runtime.Current.Preferences.GetBool(SecretUniqueKey);
        set => Runtime.Current.Preferences.Set(SecretUniqueKey, value);
    }
}
