using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Lets an event set one boolean parameter of an animator.</summary>
public sealed class AnimatorHelper : Component
{
    public required Animator Animator { get; init; }

    public required string Param { get; init; }

    /// <summary>Does nothing while the animator is inactive or has no animation set.</summary>
    public void SetBool(bool value)
    {
        if (Animator is { Object.IsActiveInScene: true, Set: not null })
        {
            Animator.SetBool(Param, value);
        }
    }
}
