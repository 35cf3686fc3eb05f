using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Scenes;

/// <summary>Lets its object outlive the scene that it was made in.</summary>
public sealed class KeepAliveComponent : Component
{
    protected override void OnCreated() => Runtime.Scenes.Move(Object, Runtime.Scenes.Persistent);
}
