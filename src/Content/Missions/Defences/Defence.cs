using System.Numerics;
using Skyline.Ai.Brains;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Heroes.Ylvra.Skills;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Conversations;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Defence;
using Skyline.Missions.Phases.Spawning;
using Skyline.Missions.Phases.Waves;
using Skyline.Ui.Hud;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Defences;

/// <summary>
/// A mission in which Ylvra waits at the mission's place, and works at a device once the player has agreed to guard her.
/// </summary>
public abstract class Defence : MissionDefinition
{
    public static readonly UnitId Ylvra = new("Ylvra");

    /// <summary>For defences without a story of their own.</summary>
    public static readonly Talk AnyOffer = new("Defence.Offer", Talk.Says(Ylvra), Accept);

    public static readonly Talk AnyThanks = new("Defence.Thanks", Talk.Says(Ylvra), Talk.Hero);

    /// <summary>From here the first attackers are seen at once, and the hero's back doesn't hide them.</summary>
    protected const float InView = 20f;

    protected static readonly Vector3 DevicePosition = new(0f, 0f, 5f);

    /// <summary>Milliseconds in which the enemies run out of the picture before she says thanks.</summary>
    private const int FlightTime = 1800;

    public override IndicatorType Indicator => IndicatorType.SideMissionProtection;

    /// <summary>The choice that ends an offer: four lines.</summary>
    protected static TalkLine Accept => Talk.Offer(Ylvra, ActionType.AcceptMission);

    protected virtual Talk Offer => AnyOffer;

    protected virtual Talk Thanks => AnyThanks;

    protected virtual float Seconds => 50f;

    protected virtual int Health => 340;

    /// <summary>A little beside the mission's marker, so that a hero who runs up to that doesn't hide her.</summary>
    protected virtual Vector3 WaitingPlace => new(0.4f, 0f, -0.5f);

    /// <summary>How the enemies take turns against the player; null for the default.</summary>
    protected virtual IBotsBrainConfig? PlayerBrain => null;

    /// <summary>Stands 5 m north of the place, and vanishes when she is done.</summary>
    protected virtual ITemplate ChooseDevice(MissionProps props) => props.Telescope;

    /// <summary>Dresses the place, and returns the waves that are repeated until the time is over.</summary>
    protected abstract IWaveConfig[] BuildWaves(MissionLayout layout);

    /// <summary>A wave that joins once most of the one before it is beaten.</summary>
    protected static WaveConfig Wave(params ActionPoint[] squads) =>
        new() { SpawnNextCondition = 0.7f, InstantSpawnOnPoints = true, ActionPoints = squads };

    /// <summary>
    /// A squad that appears at the arena's edge; the bearing is in degrees clockwise from where the player looks as the battle begins.
    /// </summary>
    protected static ActionPoint From(MissionLayout layout, float bearing, params (int Count, UnitId Kind)[] members)
    {
        var outward = Vector3.Transform(Maths.Forward, Maths.Euler(0f, bearing, 0f));
        return MissionLayout.Extend(
            layout.Squad(SpawnVariantType.Line, outward * 11.5f, bearing + 180f, members), static _ => [new SmokeEntrance()]);
    }

    protected internal sealed override MissionConfig Build(MissionLayout layout) => new DefendObjectMissionConfig
    {
        Waves = PlaceAhead(layout, BuildWaves(layout)),
        BotsBrainConfig = PlayerBrain,
        UnitToDefend = new DefendUnitPhaseConfig
        {
            DefendDuration = Seconds,
            DefendUnitHealth = Health,

            // Left alone she falls before the time is over; a hero who stays near draws most of the blows.
            TargetBrainConfig = EnemyBrains.Brain(melee: 3, range: 1, cooldown: 2f),
            TargetAttractiveness = 0.8f,
            UnitToDefend = layout.Unit(Ylvra),
            UnitSprite = new SpriteAssetId("Skin.ylvra_default"),
            LocalizedUnitName = new LocalizationId("hero.Ylvra.name"),
            LocalizedProgressLabel = new LocalizationId("defence.progress"),
            DefentUnitInitialPosition = layout.Waypoint(WaitingPlace),
            InteractionAreaRadius = 4f,
            InteractionBeginMission = new UnitInteractionConfiguration
            {
                // Refused, she goes on facing him.
                StartActions = [.. TalkSteps.For(Offer).Where(static step => step is not RestoreRotationAction)],
                IdleActions = [new TurnToPlayerAction(duration: 0.4f), .. TalkSteps.Waiting(TownsfolkClips.Beckon)],
            },
            ObjectActionPosition = layout.Marker("Work place", DevicePosition - Maths.Forward * 2.4f, 0f),
            ObjectActionLookTarget = layout.Prop(ChooseDevice(layout.Props), DevicePosition, heading: 180f),
            YlvraDecodingSkill = YlvraDecoding.Create(),
            InteractionCompleteMission = new()
            {
                StartActions = [.. TalkSteps.TakeControl(), new DelayAction(FlightTime), .. TalkSteps.Closing(Thanks).StartActions],
            },
        },
    };

    private static IWaveConfig[] PlaceAhead(MissionLayout layout, IWaveConfig[] waves)
    {
        var attackers = layout.Marker("Attackers", Vector3.Zero, heading: 0f);
        foreach (var squad in waves.SelectMany(static wave => wave.GetActionPoints()))
        {
            squad.Object.SetParent(attackers);
        }

        attackers.Add<AheadOfPlayer>();
        return waves;
    }
}
