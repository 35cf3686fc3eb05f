namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a video clip asset.</summary>
public sealed class VideoClipAssetId(string? text) : TextId<VideoClipAssetId>(text)
{
    public static explicit operator VideoClipAssetId(string? text) => new(text);
}
