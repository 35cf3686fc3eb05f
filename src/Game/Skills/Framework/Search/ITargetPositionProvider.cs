using System.Numerics;

namespace Skyline.Skills.Framework.Search;

/// <summary>A position that may move.</summary>
public interface ITargetPositionProvider
{
    Vector3 Position { get; }

    ITargetPositionProvider SetOffset(Vector3 offset);
}
