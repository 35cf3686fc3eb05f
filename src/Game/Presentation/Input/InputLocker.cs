using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Input;

/// <summary>Blocks UI input while a window plays something that must not be interrupted.</summary>
public sealed class InputLocker : Component
{
    public void Lock() => Runtime.Ui.Lock(this);

    public void Unlock() => Runtime.Ui.Unlock(this);

    /// <summary>The game may be started anew while it plays.</summary>
    protected override void OnDestroyed() => Unlock();
}
