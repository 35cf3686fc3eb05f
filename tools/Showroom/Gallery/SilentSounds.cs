using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Services.Audio;

namespace Skyline.Showroom.Gallery;

/// <summary>Stands in for the game's sounds, which need its whole configuration.</summary>
internal sealed class SilentSounds : ISoundsManager, IInstaller
{
    public void InstallBindings(Bindings bindings) => bindings.BindInstance<ISoundsManager>(this).AsSelf();

    public void Play(string sfxName)
    {
    }

    public void Play(string sfxName, Vector3 position)
    {
    }

    public void StopAll()
    {
    }
}
