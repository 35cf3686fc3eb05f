namespace Skyline.Services.Haptics;

/// <summary>How a hit feels in the player's hands.</summary>
public sealed class HapticEffectPreset
{
    public bool IsEnabled { get; init; } = true;
}
