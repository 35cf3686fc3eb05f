namespace Skyline.Engine.Scenes;

/// <summary>Supplies an object's local transform lazily, just before it is read.</summary>
internal interface ITransformSource
{
    /// <summary>Updates the object's local transform.</summary>
    void RefreshTransform();
}
