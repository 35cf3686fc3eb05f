namespace Skyline.Engine.Scenes;

/// <summary>A component that has to know when its object was moved or changed layers, such as a collider.</summary>
public interface ITransformListener
{
    /// <summary>Called once when the object moves, and again only after its world transform has been read.</summary>
    void OnMoved();

    void OnLayerChanged();
}
