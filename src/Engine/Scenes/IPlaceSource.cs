namespace Skyline.Engine.Scenes;

/// <summary>Supplies an object's local transform lazily, just before it is read.</summary>
internal interface IPlaceSource
{
    /// <summary>Updates the object's local transform.</summary>
    void RefreshPlace();
}
