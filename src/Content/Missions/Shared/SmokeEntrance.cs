using Skyline.Content.Effects;
using Skyline.Missions.Phases.Spawning;
using Skyline.Units;

namespace Skyline.Content.Missions.Shared;

/// <summary>Hides the moment in which a reinforcement appears behind a puff of dust.</summary>
internal sealed class SmokeEntrance : ISpawnBehaviour
{
    public void Apply(IUnit unit) => unit.Animator.ShowEffect(EffectTags.Entrance, unit.Body.Position);
}
