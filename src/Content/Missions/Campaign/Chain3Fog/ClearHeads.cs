using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Defences;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Waves;
using Skyline.Services.Audio;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>Ylvra takes one of Morgen's stills apart at the temple, while the doctor's men come from two sides at once.</summary>
internal sealed class ClearHeads : Defence
{
    public static readonly Talk Meeting = new("ClearHeads.Offer", Talk.Says(Ylvra), Accept);
    public static readonly Talk Recipe = new("ClearHeads.Thanks", Talk.Says(Ylvra), Talk.Hero, Talk.Says(Ylvra));

    /// <summary>Pieces that fly off the still.</summary>
    private static readonly ParticleSettings Copper = new()
    {
        Shape = EffectShape.Shard, Burst = 24, Lifetime = (0.9f, 1.5f), Speed = (4f, 8f), Spread = 80f, Size = (0.25f, 0.6f), Gravity = 11f,
        Spin = 500f, Colors = new Gradient((0f, Color.Hex(0xE08A4A)), (1f, Color.Hex(0xC2713A))),
    };

    /// <summary>Thick and fresh from the still.</summary>
    private static readonly PropDefinition GreenFog = new(static _ => FogBank.CreateGreenFog());

    /// <summary>A temple's, in its frame.</summary>
    private static readonly PropDefinition Bell = new(static props =>
        props.Solid(nameof(Bell), MissionMeshes.Bell(), new Vector3(3f, 3.6f, 0.9f)));

    public override SpawnPointId Place => Places.HeronTemple.Arena();

    protected override Talk Offer => Meeting;

    protected override Talk Thanks => Recipe;

    protected override int Health => 600;

    protected override ITemplate ChooseDevice(MissionProps props) => props.FogStill;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Fog;

    protected override IWaveConfig[] BuildWaves(MissionLayout layout)
    {
        var fog = layout.Prop(layout.Props[GreenFog], new(0f, 0.5f, 2f)).Require<FogBank>();
        var bell = layout.Prop(layout.Props[Bell], new(-6f, 0f, 4.5f), heading: 150f);
        Bystander[] monks =
        [
            layout.Sleeper(TownsfolkDefinition.Monk, new(-4.4f, 0f, 2.6f), heading: 130f),
            layout.Sleeper(TownsfolkDefinition.Monk, new(5f, 0f, 6f), heading: 215f),
            layout.Sleeper(TownsfolkDefinition.Monk, new(6f, 0f, 4.8f), heading: 240f),
        ];
        layout.Prop(layout.Props.Barrel, new(1.4f, 0f, 8.6f));
        layout.Crate(new(-5f, 0f, -5f), heading: 15f);
        var parts = layout.Marker("Parts", DevicePosition + Maths.Up * 2f, heading: 0f)
            .Add(new ParticleEffect(Copper) { PlaysOnEnable = false });
        layout.AtDefended(0.3f, () => Dismantle(0.25f));
        layout.AtDefended(0.6f, () => Dismantle(0.5f));
        layout.AtDefended(0.92f, WakeUp);
        return
        [
            Wave(From(layout, 40f, (2, ThugDefinition.Chinatown)), From(layout, 320f, (2, ThugDefinition.Chinatown))),
            Wave(
                From(layout, 90f, (1, JockDefinition.Chinatown)),
                From(layout, 270f, (1, ThrowerDefinition.Id), (1, ThugDefinition.Chinatown))),
        ];

        void Dismantle(float share)
        {
            fog.Clear(share);
            parts.Play();
            GlobalAudioPlayer.PlaySFXAtPosition(Sounds.Splinter.Key, parts.Object.Position);
        }

        void WakeUp()
        {
            Dismantle(1f);
            GlobalAudioPlayer.PlaySFXAtPosition(PropSounds.TempleBell.Key, bell.Position);
            Array.ForEach(monks, static monk => monk.React());
        }
    }
}
