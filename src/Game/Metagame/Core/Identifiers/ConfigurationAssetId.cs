/*
 * Gives asset names their own type, into which text must be cast explicitly.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a configuration asset.</summary>
public sealed class ConfigurationAssetId(string? text) : TextId<ConfigurationAssetId>(text)
{
    public static explicit operator ConfigurationAssetId(string? text) => new(text);
}
