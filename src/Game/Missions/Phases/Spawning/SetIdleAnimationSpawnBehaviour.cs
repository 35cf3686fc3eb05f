using System.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Randomness;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Starts a scenario animation after a random delay in game seconds, so that a group does not move in step.</summary>
public sealed record SetIdleAnimationSpawnBehaviour(Vector2 Delay, AnimatorTriggerInfo AnimatorTriggerInfo) : ISpawnBehaviour
{
    public void Apply(IUnit unit)
    {
        unit.State.Attributes.TryApply(UnitAttributesUtility.HasCustomScenarioBehaviour);
        CoroutineExtention.WaitAndStartInContainer(RandomUtility.GetRandom(Delay), () =>
        {
            // A fight may have begun meanwhile; the animation would cut off an attack, a reaction or a death.
            if (unit is { IsExist: true, CanMove: true, State.HasAgro: false })
            {
                unit.Animator.SetTrigger(AnimatorTriggerInfo);
            }
        });
    }
}
