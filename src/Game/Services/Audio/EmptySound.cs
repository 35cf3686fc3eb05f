using System.Numerics;

namespace Skyline.Services.Audio;

/// <summary>The player of a sound that the game doesn't have: it stays silent.</summary>
public sealed class EmptySound(string soundKey) : ISoundController
{
    public string SoundKey => soundKey;

    public void InitializeSettings(SoundSettings settings)
    {
    }

    public void Play(Vector3 position)
    {
    }

    public void Stop()
    {
    }
}
