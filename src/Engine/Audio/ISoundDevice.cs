namespace Skyline.Engine.Audio;

/// <summary>Audio backend. Each voice is started once, updated every frame and stopped once.</summary>
public interface ISoundDevice
{
    void Start(SoundVoice voice);

    /// <summary>The voice's volume, pitch or pan may have changed.</summary>
    void Update(SoundVoice voice);

    void Stop(SoundVoice voice);
}
