using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Utilities.Pools;

/// <summary>A pool whose objects are children of one UI element.</summary>
public abstract class UiPool<T> : SimplePool<T> where T : Component
{
    /// <summary>Null for the scene root.</summary>
    public Element? ParentRect { get; init; }

    protected override T Instantiate() => Runtime.Scenes.Instantiate(Prefab, parent: ParentRect?.Object, active: false);
}
