using Skyline.Engine.Animation;
using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.SceneTools;

/// <summary>Plays one of several variants of an action, chosen at random.</summary>
/// <param name="triggerName">The index of the choice is published as this parameter with the suffix "Id".</param>
/// <param name="states">The variants; at least one.</param>
public sealed class AnimatorRandomAnimationStateBehaviour(string triggerName, IReadOnlyList<AnimatorAction> states)
{
    private readonly int _parameter = Animator.HashName(triggerName + "Id");

    public void Enter(Animator animator)
    {
        var index = RandomServiceProvider.GetDefault().Range(0, states.Count);
        animator.SetInt(_parameter, index);
        animator.Play(states[index]);
    }
}
