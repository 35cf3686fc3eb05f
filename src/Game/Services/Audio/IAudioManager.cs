namespace Skyline.Services.Audio;

/// <summary>A kind of sound that the player can switch off.</summary>
public interface IAudioManager
{
    /// <summary>The player's own switch, which outlives the run.</summary>
    bool Enabled { get; set; }

    void Mute();

    void UnMute();
}
