using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat.Breakables;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Props;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using Skyline.Missions.Phases.Travel;
using Skyline.Missions.Phases.Waves;
using Skyline.Presentation.Animation;
using Skyline.Units.Presets;

namespace Skyline.Content.Missions.Shared;

/// <summary>
/// Builds the scene objects of one placed mission. Positions are metres from the mission's place (x east, z north); headings are
/// degrees clockwise from north.
/// </summary>
public sealed class MissionLayout(
    string mission, MissionFamily family, IUnitsDatabase units, Cast cast, BreakableTemplates breakables, MissionProps props)
{
    public SceneObject Root { get; } = new("Mission");

    public MissionProps Props => props;

    public UnitPreset Unit(UnitId id) => units.Get(id);

    public PlayerEntryPoint? EntryPoint { get; private set; }

    /// <summary>Whether <see cref="AfterCutscene"/> was used.</summary>
    internal bool HasAftermath { get; private set; }

    /// <summary>Whether <see cref="OnWin"/> was used.</summary>
    internal bool HasWin { get; private set; }

    /// <summary>What is said over the radio during the mission.</summary>
    internal List<MessageId> Calls { get; } = [];

    /// <summary>
    /// A wave that stands in the city from the mission's start. Enemies in a circle each have their own idle animation.
    /// </summary>
    public static WaveConfig FirstWave(params ActionPoint[] squads)
    {
        foreach (var squad in squads.Where(static squad => squad.SpawnVariantType == SpawnVariantType.Circle))
        {
            squad.UnitGroupConfigs =
            [
                .. squad.UnitGroupConfigs
                    .SelectMany(static group => Enumerable.Repeat(group with { Count = 1 }, group.Count))
                    .Select(static (member, index) => member with
                    {
                        SpawnBehaviours =
                            [.. member.SpawnBehaviours, Waiting(CommonAnimations.Pastimes[index % CommonAnimations.Pastimes.Count])],
                    }),
            ];
        }

        return new() { InstantSpawnOnPoints = true, ActionPoints = squads };
    }

    /// <summary>Lets a whole squad wait in one pose until a hero comes.</summary>
    public static ActionPoint Posing(AnimatorTriggerInfo pose, ActionPoint squad) => Extend(squad, _ => [Waiting(pose)]);

    /// <summary>A wave that joins once a share (0..1) of the health of all waves before it is gone.</summary>
    public static WaveConfig WaveAfter(float share, params ActionPoint[] squads) =>
        new() { SpawnNextCondition = share, ActionPoints = squads };

    /// <summary>
    /// The step of getting to the mission's place, which its own indicator already shows. Arriving takes away the indicator of the given
    /// point, so a mission that goes on there gives a waypoint: whoever leaves the place still has to find back.
    /// </summary>
    public static ReachPointPhaseConfig Arrival(SpawnPointId place, float within, bool hasRing = true) =>
        new(place, within, hasRing ? [DeliveryAssets.Ring] : [], HideMissionIndicator: true, CompleteIfPlayerNearPointOnStart: true);

    /// <summary>Moves the player here when the mission starts. Without it, he sets out from wherever he is.</summary>
    public void StartPlayerAt(Vector3 position, float heading, bool isPerched = false) =>
        EntryPoint = Marker("Player entry", position, heading)
            .Add(new PlayerEntryPoint { MovePlayerToSpawnPoint = true, IsOnPillar = isPerched });

    /// <summary>Begins where the mission's place and the way on lie straight ahead, so that no clock runs while the player turns.</summary>
    public void StartPlayerBefore(float distance, float heading) =>
        StartPlayerAt(Vector3.Transform(-Maths.Forward * distance, Maths.Euler(0f, heading, 0f)), heading);

    /// <summary>Enemies that stand in a formation.</summary>
    public ActionPoint Squad(SpawnVariantType formation, Vector3 position, float heading, params (int Count, UnitId Kind)[] members) =>
        Marker("Squad", position, heading).Add(new ActionPoint
        {
            SpawnVariantType = formation,
            UnitGroupConfigs = [.. members.Select(member => new WaveUnitGroupConfig(member.Count, Prefetch(member.Kind)))],
        });

    /// <summary>Lets a squad appear elsewhere and run to its formation.</summary>
    public ActionPoint ComingFrom(Vector3 entrance, ActionPoint squad)
    {
        squad.InstancePoint = Marker("Entrance", entrance, Maths.Heading(squad.Object.LocalPosition - entrance));
        return Extend(squad, static _ => [new SmokeEntrance()]);
    }

    /// <summary>Gives something to each member of one kind to hold.</summary>
    public static ActionPoint Holding(ITemplate thing, UnitId kind, ActionPoint squad) =>
        Extend(squad, group => group.Preset.Id == kind ? [new HeldThing(thing)] : []);

    /// <summary>A spawn point that exists as long as the mission does. Its place can count from another than the mission's.</summary>
    public SpawnPointId Waypoint(Vector3 position, float heading = 0f, SpawnPointId? from = null)
    {
        var marker = Marker("Waypoint", position, heading);

        // Unique, because the last run's points are only removed at the end of the frame.
        var id = new SpawnPointId($"Waypoint{marker.Id}");
        marker.Add(new SpawnPoint { Key = id });
        marker.Add(new Waypoint(id));
        if (from is not null)
        {
            marker.Add(new PlacedAtSpawnPoint(from));
        }

        return id;
    }

    /// <summary>A point of its own for a stop at a place: an encounter that ends there takes away the marker of the place's.</summary>
    public SpawnPointId Stop(SpawnPointId place) => Waypoint(Vector3.Zero, from: place);

    /// <summary>A breakable crate that stands on the given point.</summary>
    public void Crate(Vector3 position, float heading = 0f) =>
        Prop(breakables.Crate, position + Maths.Up * (BreakableTemplates.CrateSize * 0.5f), heading);

    public SceneObject Prop(ITemplate template, Vector3 position, float heading = 0f)
    {
        var prop = template.Build();
        prop.SetParent(Root);
        prop.LocalPosition = position;
        prop.LocalRotation = Maths.Euler(0f, heading, 0f);
        return prop;
    }

    /// <summary>Puts things where the mission's opening cutscene leaves them, so they are only there once it is over.</summary>
    public void AfterCutscene(params SceneObject[] things)
    {
        var aftermath = new SceneObject("Aftermath", Root) { IsActive = false };
        Array.ForEach(things, thing => thing.SetParent(aftermath));
        Root.Add(new Aftermath(aftermath));
        HasAftermath = true;
    }

    public SceneObject Person(UnitId kind, Vector3 position, float heading) => Prop(cast[kind.ToString()].Template, position, heading);

    /// <inheritdoc cref="WinSequence"/>
    public void OnWin(Action? act, WinShot? picture = null)
    {
        var place = Marker("Win", Vector3.Zero, heading: 0f);
        place.Add(new WinSequence(family, act, picture, picture?.CreateCamera(place)));
        HasWin = true;
        if (picture?.Place is { } other)
        {
            place.Add(new PlacedAtSpawnPoint(other));
        }
    }

    /// <inheritdoc cref="EnemyLosses"/>
    public void OnEnemyLoss(UnitId kind, Action act) => Root.Add(new EnemyLosses(kind, act));

    public SceneObject Marker(string name, Vector3 position, float heading) =>
        new(name, Root) { LocalPosition = position, LocalRotation = Maths.Euler(0f, heading, 0f) };

    /// <summary>Adds to what each member of a squad does as it appears.</summary>
    internal static ActionPoint Extend(ActionPoint squad, Func<WaveUnitGroupConfig, ISpawnBehaviour[]> choose)
    {
        squad.UnitGroupConfigs =
            [.. squad.UnitGroupConfigs.Select(group => group with { SpawnBehaviours = [.. group.SpawnBehaviours, .. choose(group)] })];
        return squad;
    }

    /// <summary>Lets something happen once so much (0..1) of a defence's time is over.</summary>
    internal void AtDefended(float share, Action act) => Root.Add(new MissionTrigger(progress => progress.Defended >= share, _ => act()));

    /// <summary>Lets something happen once the boss has no more than this share of his health.</summary>
    internal void AtBossHealth(float share, Action act) =>
        Root.Add(new MissionTrigger(progress => progress.BossHealth <= share, _ => act()));

    /// <summary>Says the phrase "mission.Id.call.name" over the radio once something is so and the briefing has been read.</summary>
    internal void Call(string name, Func<MissionTrigger, bool> isReached)
    {
        var call = MissionCatalogue.CallOf(mission, name);
        Calls.Add(call);
        Root.Add(new MissionTrigger(progress => !progress.IsBriefing && isReached(progress), reached => reached.Call(call)));
    }

    private static SetIdleAnimationSpawnBehaviour Waiting(AnimatorTriggerInfo pose) => new(new Vector2(0.2f, 2f), pose);

    private UnitPreset Prefetch(UnitId kind)
    {
        var unit = units.Get(kind);
        unit.Skin.Prefetch?.Invoke();
        return unit;
    }
}
