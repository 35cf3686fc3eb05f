using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Utilities.Pools;

namespace Skyline.Ui.Rewards.Flight;

/// <summary>One pooled flying icon. It moves in real time.</summary>
public sealed class ResourceParticle : OldPoolObject
{
    private ResourceParticleAnimationConfig _animationConfig = null!;
    private Vector3 _startPosition;
    private Action? _finalAction;
    private float _currentDuration;

    public ResourceParticle() => AutoHide = false;

    public required Image Icon { get; init; }

    public ResourceParticleAnimationStage AnimationStage { get; private set; }

    public Sprite? ParticleImage
    {
        set => Icon.Sprite = value;
    }

    public void Init(Action? arrival, ResourceParticleAnimationConfig config)
    {
        // An icon that was hidden in flight reports its share late rather than never.
        CompleteMovement();
        _finalAction = arrival;
        _animationConfig = config;
        Object.LocalScale = new Vector3(config.Stage2Scale.X);
        StartStage(ResourceParticleAnimationStage.Emitting);
    }

    /// <summary>Reports the arrival, once, without moving or hiding the icon.</summary>
    public void CompleteMovement()
    {
        var arrival = _finalAction;
        _finalAction = null;
        AnimationStage = ResourceParticleAnimationStage.Complete;
        arrival?.Invoke();
    }

    protected internal override void Reset() => Object.LocalScale = Vector3.One;

    protected override void OnFrame()
    {
        // Otherwise coins would go on flying over whatever follows the screen that has paid them.
        if (AnimationStage != ResourceParticleAnimationStage.Complete && !_animationConfig.FinalPoint.IsRunning)
        {
            Arrive();
            return;
        }

        if (AnimationStage == ResourceParticleAnimationStage.Emitting)
        {
            Scatter(_currentDuration / _animationConfig.Stage1Duration);
        }
        else if (AnimationStage == ResourceParticleAnimationStage.MoveToTarget)
        {
            Fly(_currentDuration / _animationConfig.Stage2Duration);
        }

        _currentDuration += Runtime.Clock.UnscaledFrameTime;
    }

    private void StartStage(ResourceParticleAnimationStage stage)
    {
        AnimationStage = stage;
        _startPosition = Object.Position;
        _currentDuration = 0f;
    }

    private void Scatter(float time)
    {
        Object.Position = Towards(_animationConfig.TargetStage1, _animationConfig.Stage1Movement.Evaluate(time));
        if (time >= 1f)
        {
            StartStage(ResourceParticleAnimationStage.MoveToTarget);
        }
    }

    private void Fly(float time)
    {
        var config = _animationConfig;
        var target = config.FinalPoint.WorldCenter();
        var side = Vector3.Cross(target - _startPosition, Vector3.UnitZ).Normalized();
        var swing = side * config.Stage2TargetMoveRange * config.TargetMovement.Evaluate(time);
        Object.Position = Towards(target, config.Stage2Movement.Evaluate(time)) + swing;
        Object.LocalScale = new Vector3(float.Lerp(config.Stage2Scale.X, config.Stage2Scale.Y, Math.Min(time, 1f)));
        if (time >= 1f)
        {
            Arrive();
        }
    }

    private void Arrive()
    {
        Object.IsActive = false;
        CompleteMovement();
    }

    private Vector3 Towards(Vector3 target, float progress) => Vector3.Lerp(_startPosition, target, Math.Clamp(progress, 0f, 1f));
}
