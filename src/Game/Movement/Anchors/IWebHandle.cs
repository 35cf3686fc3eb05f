using System.Numerics;

namespace Skyline.Movement.Anchors;

/// <summary>An anchor that a web can attach to.</summary>
public interface IWebHandle
{
    WebHandleType Type { get; set; }

    Vector3 Position { get; }

    /// <summary>A single point, not a surface.</summary>
    bool IsFixed { get; }

    bool IsEnemy { get; }
}
