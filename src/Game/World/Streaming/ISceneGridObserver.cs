using System.Numerics;

namespace Skyline.World.Streaming;

/// <summary>The point around which cells are active.</summary>
public interface ISceneGridObserver
{
    Vector3 Position { get; }
}
