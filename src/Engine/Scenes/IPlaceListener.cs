namespace Skyline.Engine.Scenes;

/// <summary>A component that has to know when its object was moved or changed layers, such as a collider.</summary>
public interface IPlaceListener
{
    /// <summary>The object moved; told once, then again only after its world place was read.</summary>
    void OnMoved();

    void OnLayerChanged();
}
