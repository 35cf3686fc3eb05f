using System.Numerics;

namespace Skyline.Services.Audio;

/// <summary>Plays one sound of the game, also several times at once.</summary>
public interface ISoundController
{
    string SoundKey { get; }

    void InitializeSettings(SoundSettings settings);

    /// <summary>Without a position it sounds the same wherever the listener goes and turns.</summary>
    void Play(Vector3? position);

    void Stop();
}
