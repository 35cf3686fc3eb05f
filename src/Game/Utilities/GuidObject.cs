namespace Skyline.Utilities;

/// <summary>An authored asset that stored values remember by a key of its own.</summary>
public abstract class GuidObject
{
    /// <summary>Never changed once the game is released: what players have stored refers to it.</summary>
    public required string SecretUniqueKey { get; init; }
}
