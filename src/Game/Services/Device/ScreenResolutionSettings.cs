using Skyline.Configuration.Settings;

namespace Skyline.Services.Device;

/// <summary>Camera offsets by aspect ratio.</summary>
public sealed class ScreenResolutionSettings
{
    /// <summary>At least one.</summary>
    public required IReadOnlyList<ResolutionContainer> Resolutions { get; init; }

    /// <summary>The settings for that aspect ratio, interpolated between the two nearest entries.</summary>
    public CameraOffsetSettings GetOffsetSettings(float aspectRatio)
    {
        var sorted = Resolutions.OrderBy(static resolution => resolution.Aspect).ToArray();
        var upper = Array.FindIndex(sorted, resolution => resolution.Aspect >= aspectRatio);
        if (upper <= 0)
        {
            return sorted[upper < 0 ? ^1 : 0].Settings;
        }

        var (low, high) = (sorted[upper - 1], sorted[upper]);
        return low.Settings.Lerp(high.Settings, (aspectRatio - low.Aspect) / (high.Aspect - low.Aspect));
    }
}
