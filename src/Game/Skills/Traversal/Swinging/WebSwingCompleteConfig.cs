using System.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>The release within a range of swing angles.</summary>
public sealed record WebSwingCompleteConfig(Vector2 AngleBorders, AnimatorTriggerInfo ReleaseAnimation);
