namespace Skyline.Ui.Rewards.Flight;

/// <summary>Where a flying icon is in its life.</summary>
public enum ResourceParticleAnimationStage
{
    Default = 0,
    Emitting = 1,
    MoveToTarget = 2,
    Complete = 3,
}
