using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Generator;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Lighting;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>
/// Morgen's stills in the garden, whose fog thins with each that is knocked over: generators shield their guards until they are broken, and
/// Bolters rush in.
/// </summary>
internal sealed class FogWorks : MissionDefinition
{
    private static readonly PropDefinition Steam = new(static _ => FogBank.CreateSteam());

    public override SpawnPointId Place => Places.WillowGarden.Arena();

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Fog;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        var fog = layout.Prop(props.GroundFog, new(0f, 0.5f, 2f)).Require<FogBank>();
        var steam = layout.Prop(props[Steam], new(0f, 0.8f, 4f)).Require<FogBank>();
        steam.Object.IsActive = false;
        LooseStill[] stills =
        [
            .. new Vector3[] { new(-9f, 0f, 9f), new(9f, 0f, 9f), new(0f, 0f, 11.5f) }
                .Select(spot => layout.Prop(props.FogStill, spot).Add(new LooseStill())),
        ];
        var (broken, isWon, isLifting) = (0, false, false);
        Array.ForEach(stills, still => still.Fallen += Thin);

        // Each of the first two falls with a generator. The last then boils over, until it is struck.
        layout.OnEnemyLoss(GeneratorDefinition.Id, () =>
        {
            stills[broken++].Fall();
            if (broken == 2 && !stills[^1].HasFallen)
            {
                stills[^1].BoilOver();
                steam.Object.IsActive = true;
                fog.Clear(0f);
            }
        });
        layout.Call("steam", _ => steam.Object.IsActive);
        layout.Call("sky", _ => isLifting);
        layout.OnWin(
            () =>
            {
                isWon = true;
                Array.ForEach(stills, static still => still.Fall());

                // They give off one last cloud, or there would be little left to lift from the sky.
                fog.Clear(0f, seconds: 0f);
                fog.WaitAndStart(0.5f, () => isLifting = true);
                fog.WaitAndStart(0.9f, () =>
                {
                    steam.Lift(1f, seconds: 0.6f);
                    fog.Clear(1f, seconds: 0.6f);
                });
            },
            new WinShot(Camera: new(2.2f, 0.6f, 2f), Sight: new(-0.9f, 3.2f, 10.5f), Hero: (new(-2.2f, 0f, 6.5f), 20f))
            {
                FieldOfView = 60f,
            });
        layout.Prop(props.Barrel, new(-11f, 0f, 7f));
        layout.Prop(props.Barrel, new(2.2f, 0f, 12f));
        layout.Prop(props.Van, new(-11f, 0f, -7f), heading: 340f);
        layout.Crate(new(9f, 0f, -5f), heading: 35f);
        return new FightMissionConfig
        {
            Waves =
            [
                FirstWave(
                    layout.Squad(SpawnVariantType.Single, new(-5f, 0f, 6f), heading: 180f, (1, GeneratorDefinition.Id)),
                    layout.Squad(SpawnVariantType.Single, new(5f, 0f, 6f), heading: 180f, (1, GeneratorDefinition.Id)),
                    layout.Squad(Circle, new(0f, 0f, 1f), heading: 180f, (3, ThugDefinition.Chinatown))),
                WaveAfter(0.7f, layout.ComingFrom(new(-2.5f, 0f, 12.5f), layout.Squad(
                    Circle, new(-5f, 0f, 4f), 120f, (2, BolterDefinition.Id)))),
                WaveAfter(
                    0.9f,
                    layout.ComingFrom(new(2.5f, 0f, 13.5f), layout.Squad(
                        Line, new(7f, 0f, 2f), 250f, (1, ThrowerDefinition.Id), (1, JockDefinition.Chinatown))),
                    layout.ComingFrom(new(-2.5f, 0f, 12.5f), layout.Squad(
                        SpawnVariantType.Single, new(3f, 0f, 7f), 180f, (1, BolterDefinition.Id)))),
            ],
        };

        // Some is left for the win, which lets it go at once.
        void Thin()
        {
            if (!isWon)
            {
                steam.Lift(1f, seconds: 4f);
                fog.Clear(stills.Count(static still => still.HasFallen) / 4f);
            }
        }
    }
}
