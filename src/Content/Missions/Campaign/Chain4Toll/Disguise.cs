using Skyline.Content.Missions.Props;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases.Spawning;
using Skyline.Units;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>Lets enemies wear toll booths.</summary>
/// <param name="endurance">The share of his health that a wearer loses before his booth does not hold any longer.</param>
internal sealed class Disguise(MissionProps props, float size, float endurance = 0f) : ISpawnBehaviour
{
    private readonly List<IUnit> _wearers = [];

    /// <summary>Whether one of them is after the hero.</summary>
    public bool IsOut => _wearers.Exists(static wearer => wearer is { IsExist: true, State.HasAgro: true });

    public ActionPoint PutOn(ActionPoint squad)
    {
        squad.UnitGroupConfigs =
            [.. squad.UnitGroupConfigs.Select(group => group with { SpawnBehaviours = [.. group.SpawnBehaviours, this] })];
        return squad;
    }

    public void PutOn(SceneObject person) =>
        PutOn(props.ToyBooth.Build(), person, person.Require<Animator>().GetBone(HumanBone.Hips), static () => false);

    public void Apply(IUnit unit)
    {
        _wearers.Add(unit);
        PutOn(
            Runtime.Current.Scenes.Add(props.ToyBooth.Build()), unit.Body.Transform!, unit.Animator.GetBone(HumanBone.Hips)!,
            () => unit.Health.Normalize < 1f - endurance);
    }

    private void PutOn(SceneObject booth, SceneObject body, SceneObject hips, Func<bool> isStruck)
    {
        booth.SetParent(body);
        booth.Add(new WornBooth(hips, size, isStruck, props.BoothWreck));
    }
}
