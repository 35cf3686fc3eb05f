namespace Skyline.Services.Audio;

/// <summary>Plays one piece of music at a time.</summary>
public interface IMusicManager
{
    /// <summary>Plays the track with that name, ignoring case; an unknown name changes nothing.</summary>
    void Play(string name);

    void Stop();

    /// <summary>Fades to a volume in unscaled seconds, replacing any running fade.</summary>
    void SetVolume(float targetVolume, float switchDuration);
}
