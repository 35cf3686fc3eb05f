using System.Numerics;

namespace Skyline.Services.Audio;

/// <summary>Plays short sounds by their key; an unknown key is silence.</summary>
public interface ISoundsManager
{
    void Play(string sfxName);

    void Play(string sfxName, Vector3 position);

    void StopAll();
}
