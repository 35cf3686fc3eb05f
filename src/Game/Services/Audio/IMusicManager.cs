namespace Skyline.Services.Audio;

/// <summary>Plays one piece of music at a time.</summary>
public interface IMusicManager
{
    /// <summary>Plays the piece of that name, in whatever letter case; an unknown one changes nothing.</summary>
    void Play(string name);

    void Stop();

    /// <summary>Fades to a volume over some real seconds, instead of any fade before.</summary>
    void SetVolume(float targetVolume, float switchDuration);
}
