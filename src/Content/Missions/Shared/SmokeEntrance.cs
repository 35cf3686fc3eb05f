using Skyline.Content.Characters.Units;
using Skyline.Content.Effects;
using Skyline.Missions.Phases.Spawning;
using Skyline.Units;

namespace Skyline.Content.Missions.Shared;

/// <summary>Hides the moment in which a reinforcement appears behind a puff of dust, and points to him if it was out of the picture.</summary>
internal sealed class SmokeEntrance : ISpawnBehaviour
{
    public void Apply(IUnit unit)
    {
        unit.Animator.ShowEffect(EffectTags.DustLand, unit.Body.Position);
        unit.Body.Transform!.Require<UnseenMarker>().IsEnabled = true;
    }
}
