using System.Numerics;

namespace Skyline.Services.Audio;

/// <summary>A silent controller for an unknown sound key.</summary>
public sealed class EmptySound(string soundKey) : ISoundController
{
    public string SoundKey => soundKey;

    public void InitializeSettings(SoundSettings settings)
    {
    }

    public void Play(Vector3? position)
    {
    }

    public void Stop()
    {
    }
}
