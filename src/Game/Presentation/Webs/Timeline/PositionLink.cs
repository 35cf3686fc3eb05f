using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Webs.Timeline;

/// <summary>A point of a cutscene that a rebinder can move onto a unit's bone.</summary>
public sealed class PositionLink : Component
{
    public required SceneObject Anchor { get; set; }

    public Vector3 Position => Anchor.Position;
}
