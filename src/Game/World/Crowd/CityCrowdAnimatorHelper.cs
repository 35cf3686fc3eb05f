using Skyline.Engine.Animation;

namespace Skyline.World.Crowd;

/// <summary>The parameters of a pedestrian's animator; all are triggers except <see cref="IsFemale"/>.</summary>
public static class CityCrowdAnimatorHelper
{
    public static readonly int Run = Animator.HashName(nameof(Run));
    public static readonly int Idle = Animator.HashName(nameof(Idle));
    public static readonly int Walk = Animator.HashName(nameof(Walk));
    public static readonly int CollisionLeft = Animator.HashName(nameof(CollisionLeft));
    public static readonly int CollisionRight = Animator.HashName(nameof(CollisionRight));
    public static readonly int CollisionTop = Animator.HashName(nameof(CollisionTop));
    public static readonly int Watch = Animator.HashName(nameof(Watch));
    public static readonly int WatchWin = Animator.HashName(nameof(WatchWin));
    public static readonly int Greeting = Animator.HashName(nameof(Greeting));
    public static readonly int IsFemale = Animator.HashName(nameof(IsFemale));
}
