using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Zipping;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>What both jumps on strands up a wall need.</summary>
public abstract class AbstractWallWebJumpSkillModel : ActiveSkillModel
{
    /// <summary>Seconds in which a strand is drawn in once it has reached its end.</summary>
    public float WebLifetime { get; init; }

    /// <summary>How far to the side of the target each hand's strand is tied.</summary>
    public float WebHandleOffset { get; init; }

    public WebZipConfig ZipConfig { get; init; } = new();

    /// <summary>The least speed up, in metres a second.</summary>
    public float MinimalYSpeed { get; init; }
}
