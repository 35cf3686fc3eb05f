using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Services.Audio;

/// <summary>The base of sound players that live in a scene.</summary>
public abstract class AbstractSoundController : Component, ISoundController
{
    public abstract string SoundKey { get; }

    public abstract void InitializeSettings(SoundSettings settings);

    public abstract void Play(Vector3? position);

    public abstract void Stop();
}
