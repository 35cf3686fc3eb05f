using Skyline.App.Installers;
using Skyline.Content.Sounds;
using Skyline.Content.Windows;
using Skyline.Engine.Composition;

namespace Skyline.Content.Startup;

/// <summary>Binds the services that the content layer adds.</summary>
internal sealed class ContentInstaller(SoundCatalogue sounds) : IInstaller
{
    public void InstallBindings(Bindings bindings) =>
        bindings.BindObject(GlobalInstaller.Alone("Control sounds", () => new ControlSounds(sounds))).AsSelf();
}
