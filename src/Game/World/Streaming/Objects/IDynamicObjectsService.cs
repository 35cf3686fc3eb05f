namespace Skyline.World.Streaming.Objects;

/// <summary>Fills the streets around the player with cars and pedestrians.</summary>
public interface IDynamicObjectsService
{
    /// <summary>Retires them all; spawning goes on.</summary>
    void Clear();
}
