namespace Skyline.Engine.Scenes;

/// <summary>Something that knows an object's local place better than the object does, and is asked before it is read.</summary>
internal interface IPlaceSource
{
    /// <summary>Brings the object's local place up to date.</summary>
    void RefreshPlace();
}
