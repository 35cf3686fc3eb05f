using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Randomness;

namespace Skyline.Ui.Rewards.Flight;

/// <summary>Sprays icons from a reward and flies them to a counter. It grants nothing.</summary>
public sealed class MoveResourcePopupView : PopupViewBase<MoveResourcePopupViewModel>
{
    /// <summary>Real seconds between the last landing and the completion callback.</summary>
    public const float CollectDelay = 1f;

    private int _activeParticlesCount;

    /// <summary>The least and greatest scatter radius.</summary>
    public required Vector2 SplashEffectRadius { get; init; }

    /// <summary>The number of icons over the amount.</summary>
    public Curve ParticlesCountCurve { get; init; } = Curve.Linear((0f, 0f), (1f, 1f));

    public required ResourceParticleAnimationController ParticlesAnimator { get; init; }

    public int GetEmittedParticlesQuantity(int amount) => Math.Min(amount, (int)ParticlesCountCurve.Evaluate(amount));

    public void MoveResources(MoveResourcesConfig config, Action<int>? particleFinishMovement, Action? completeAction)
    {
        var count = GetEmittedParticlesQuantity(config.Amount);
        if (count <= 0)
        {
            particleFinishMovement?.Invoke(config.Amount);
            WaitSecondAndCollect(completeAction);
            return;
        }

        Show(null);
        _activeParticlesCount += count;
        var (share, remainder) = Math.DivRem(config.Amount, count);
        for (var i = 0; i < count; i++)
        {
            var carried = i == 0 ? share + remainder : share;
            ParticlesAnimator.CreateParticle(
                () =>
                {
                    particleFinishMovement?.Invoke(carried);
                    OnParticleMovementFinished(completeAction);
                },
                config.SourcePoint.WorldCenter(), RandomUtility.GetRandom(SplashEffectRadius), 360f / count * i, config.TargetPoint,
                config.ResourceIcon);
        }
    }

    private void OnParticleMovementFinished(Action? completeAction)
    {
        if (--_activeParticlesCount == 0)
        {
            WaitSecondAndCollect(completeAction);
        }
    }

    private void WaitSecondAndCollect(Action? onComplete)
    {
        if (onComplete is not null)
        {
            new TweenSequence { Owner = this, IsRealTime = true }.Wait(CollectDelay).Call(onComplete).Play();
        }
    }
}
