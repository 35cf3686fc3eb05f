namespace Skyline.Services.Audio;

/// <summary>An audio category that the player can mute.</summary>
public interface IAudioManager
{
    /// <summary>The player's setting, persisted between runs.</summary>
    bool Enabled { get; set; }

    void Mute();

    void UnMute();
}
