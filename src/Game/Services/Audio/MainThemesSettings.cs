namespace Skyline.Services.Audio;

/// <summary>The music of the open city and how loud it is.</summary>
public sealed class MainThemesSettings
{
    public required string MainTheme { get; init; }

    /// <summary>Seconds from one volume to the other.</summary>
    public float SwitchVolumeDuration { get; init; } = 1f;

    /// <summary>From 0 to 1, as <see cref="BattleVolume"/>.</summary>
    public float LobbyVolume { get; init; } = 1f;

    public float BattleVolume { get; init; } = 1f;
}
