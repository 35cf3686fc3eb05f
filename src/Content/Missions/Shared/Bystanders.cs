using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Deliveries;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Missions.Shared;

/// <summary>Puts people into a mission's scenery who take no part in it.</summary>
internal static class Bystanders
{
    /// <summary>Metres from which a hero is enough to floor one of the gangs.</summary>
    private const float Fright = 11f;

    private static readonly ParticleSettings FreshAir = new()
    {
        Shape = EffectShape.Spark, Burst = 26, Lifetime = (0.6f, 1.1f), Speed = (2f, 5f), Spread = 180f, Size = (0.25f, 0.5f), Drag = 2f,
        Spin = 200f, Glow = 0.4f, Colors = new Gradient((0f, Color.White), (0.3f, Color.Hex(0x8CF08A)), (1f, Color.Hex(0x58C46A, 0f))),
    };

    private static AnimatorTriggerInfo Fall => Triggers.Hit[CommonAnimations.KnockdownHit];

    /// <summary>One who hits another again and again, as long as no hero comes near.</summary>
    public static void Quarrel(this MissionLayout layout, UnitId winner, UnitId loser, Vector3 position, float heading)
    {
        var toward = Vector3.Transform(Maths.Forward, Maths.Euler(0f, heading, 0f));
        Add(winner, -0.55f, heading, ThugClips.Swing[0], delay: 0f);
        Add(loser, 0.55f, heading + 180f, Triggers.Hit[0], delay: 0.45f);

        void Add(UnitId kind, float offset, float facing, AnimatorTriggerInfo pastime, float delay) => layout
            .Person(kind, position + toward * offset, facing)
            .Add(new Bystander(pastime, Fall) { Attention = Fright, Period = 1.4f, Delay = delay });
    }

    /// <summary>One of the townsfolk, asleep on his feet. A hero near by or <see cref="Bystander.React"/> wakes him.</summary>
    public static Bystander Sleeper(this MissionLayout layout, UnitId person, Vector3 position, float heading, float attention = 0f)
    {
        var (sleeper, snoring) = (layout.Person(person, position, heading), layout.Props.Snoring.Build());
        snoring.SetParent(sleeper, keepWorld: false);
        snoring.LocalPosition = Maths.Up * sleeper.Require<Animator>().Skeleton.Proportions.Height;
        return sleeper.Add(new Bystander(TownsfolkClips.Doze, TownsfolkClips.Rejoice)
        {
            Attention = attention,
            Accessory = snoring,
            Flourish = new SceneObject("Awake", sleeper) { LocalPosition = Maths.Up }
                .Add(new ParticleEffect(FreshAir) { PlaysOnEnable = false }),
        });
    }

    /// <summary>Puts something into somebody's right hand.</summary>
    public static void Hold(this SceneObject person, ITemplate thing) =>
        thing.Build().SetParent(person.Require<Animator>().GetBone(HumanBone.RightHand), keepWorld: false);

    /// <summary>Somebody who waits at one of a delivery's stops, and is glad when the hero gets there.</summary>
    public static SceneObject Recipient(
        this MissionLayout layout, UnitId kind, SpawnPointId stop, Func<SceneObject, ParticleEffect> addFlourish)
    {
        // In the ring, where nobody overlooks him.
        var person = layout.Person(kind, new(1.1f, 0f, 0f), heading: 0f);
        person.Add(new PlacedAtSpawnPoint(stop));
        person.Add(new Bystander(TownsfolkClips.Beckon, TownsfolkClips.Rejoice)
        {
            Period = 3f, Attention = DeliveryAssets.Reach + 2.5f, Flourish = addFlourish(person),
        });
        return person;
    }

    /// <summary>Somebody who is unimpressed until <see cref="Bystander.React"/>.</summary>
    public static Bystander Spectator(this MissionLayout layout, UnitId person, Vector3 position, float heading) =>
        layout.Person(person, position, heading).Add(new Bystander(CommonAnimations.FoldArms, TownsfolkClips.Rejoice));
}
