using Skyline.App.Installers;
using Skyline.Content.Sounds;
using Skyline.Content.Windows;
using Skyline.Engine.Composition;

namespace Skyline.Content.Startup;

/// <summary>Binds what the content does by itself.</summary>
internal sealed class ContentInstaller(SoundCatalogue sounds) : IInstaller
{
    public void InstallBindings(Bindings bindings) =>
        bindings.BindObject(GlobalInstaller.Alone("Control sounds", () => new ControlSounds(sounds))).AsSelf();
}
