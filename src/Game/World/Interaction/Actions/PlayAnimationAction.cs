using Skyline.Presentation.Animation;
using Skyline.Units;
using Skyline.Utilities;

namespace Skyline.World.Interaction.Actions;

/// <summary>Fires an animator trigger and waits for its clip.</summary>
public sealed class PlayAnimationAction(AnimatorTriggerInfo animation, IUnitAnimator? animator = null) : NonInitializedAction
{
    private IUnitAnimator? _animator = animator;

    /// <summary>Whether the next step follows at once.</summary>
    public bool SkipDuration { get; init; }

    public override Task Invoke(CancellationToken token)
    {
        var duration = AssertUtils.Required(_animator).SetTrigger(animation);
        return SkipDuration ? Task.CompletedTask : Tasks.Delay(duration, token);
    }

    protected override void InitializeUnit(IUnit unit) => _animator = unit.Animator;
}
