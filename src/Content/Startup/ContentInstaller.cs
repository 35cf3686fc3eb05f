using Skyline.Content.Sounds;
using Skyline.Content.Windows;
using Skyline.Engine.Composition;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Startup;

/// <summary>Binds what the content does by itself.</summary>
internal sealed class ContentInstaller(SoundCatalogue sounds) : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        bindings.BindObject(new Template<ControlSounds>("Control sounds", MakeControlSounds)).AsSelf();
    }

    private SceneObject MakeControlSounds()
    {
        var tree = new SceneObject("Control sounds");
        tree.Add(new ControlSounds(sounds));
        return tree;
    }
}
