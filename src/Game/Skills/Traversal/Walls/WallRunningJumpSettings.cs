using System.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>The animations of jumps within a range of angles, counted in degrees from straight up.</summary>
public sealed record WallRunningJumpSettings(Vector2 AngleRange, params IReadOnlyList<AnimatorTriggerInfo> Animations);
