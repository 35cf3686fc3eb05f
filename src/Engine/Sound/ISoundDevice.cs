namespace Skyline.Engine.Sound;

/// <summary>Makes voices audible. It is told of each voice once when it begins, once a frame while it lasts, and once at its end.</summary>
public interface ISoundDevice
{
    void Start(SoundVoice voice);

    /// <summary>The voice's volume, pitch or pan may have changed.</summary>
    void Update(SoundVoice voice);

    void Stop(SoundVoice voice);
}
