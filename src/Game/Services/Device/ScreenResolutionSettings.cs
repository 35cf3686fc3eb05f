using Skyline.App.Settings;

namespace Skyline.Services.Device;

/// <summary>Gives cameras their place for each form of screen, its width over its height.</summary>
public sealed class ScreenResolutionSettings
{
    /// <summary>At least one.</summary>
    public required IReadOnlyList<ResolutionContainer> Resolutions { get; init; }

    /// <summary>What is set for that form, or what lies between the two nearest ones.</summary>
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
