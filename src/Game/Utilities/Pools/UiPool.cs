using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;

namespace Skyline.Utilities.Pools;

/// <summary>A pool whose objects lie in one element of a window.</summary>
public abstract class UiPool<T> : SimplePool<T> where T : Component
{
    /// <summary>None for the scene itself.</summary>
    public Element? ParentRect { get; init; }

    protected override T Instantiate() => Runtime.Scenes.Make(Prefab, parent: ParentRect?.Object, active: false);
}
