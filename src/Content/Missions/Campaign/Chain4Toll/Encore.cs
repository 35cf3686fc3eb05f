using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Defences;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Waves;
using Skyline.Services.Audio;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>Ylvra turns Dravmor's loudspeaker against him in the park, and the first Crushers come to stop the show.</summary>
internal sealed class Encore : Defence
{
    private const float FirstLaugh = 0.32f;
    private const float SecondLaugh = 0.8f;

    public static readonly Talk Meeting = new("Encore.Offer", Talk.Says(Ylvra), Accept);
    public static readonly Talk Bow = new("Encore.Thanks", Talk.Says(Ylvra), Talk.Hero, Talk.Says(Ylvra));

    public override SpawnPointId Place => Places.LindenPark.Arena();

    /// <summary>He doesn't know that the loudspeaker is on.</summary>
    public override string Caller => Speakers.Of(DravmorDefinition.Id);

    protected override Talk Offer => Meeting;

    protected override Talk Thanks => Bow;

    protected override float Seconds => 60f;

    protected override int Health => 420;

    protected override ITemplate ChooseDevice(MissionProps props) => props.Loudspeaker;

    protected override IWaveConfig[] BuildWaves(MissionLayout layout)
    {
        layout.Prop(layout.Props.Barrier, new(-3.5f, 0f, 6f), heading: 340f);
        layout.Prop(layout.Props.Barrier, new(3.5f, 0f, 6f), heading: 20f);
        layout.Crate(new(6f, 0f, -6f), heading: 40f);

        // Ylvra's own device vanishes when she is done; these two stay.
        layout.Prop(layout.Props.Loudspeaker, new(-4.5f, 0f, -6.5f), heading: 35f);
        layout.Prop(layout.Props.Loudspeaker, new(0.5f, 0f, 8f), heading: 180f);
        Bystander[] audience =
        [
            layout.Spectator(TownsfolkDefinition.Cook, new(-6.4f, 0f, 7.6f), heading: 125f),
            layout.Spectator(TownsfolkDefinition.Boy, new(-5.2f, 0f, 8.8f), heading: 140f),
            layout.Spectator(TownsfolkDefinition.Mother, new(5f, 0f, 8.8f), heading: 220f),
            layout.Spectator(TownsfolkDefinition.Banker, new(6.4f, 0f, 7.4f), heading: 235f),
        ];
        layout.Call("tariff", static progress => progress.Defended >= 0.08f);
        layout.Call("laugh", static progress => progress.Defended >= FirstLaugh);
        layout.Call("cloak", static progress => progress.Defended >= 0.56f);
        layout.Call("sister", static progress => progress.Defended >= SecondLaugh);
        layout.AtDefended(FirstLaugh, Laugh);
        layout.AtDefended(SecondLaugh, Laugh);

        // Who comes from the last mission's roof has the device to his right or behind him.
        return
        [
            Wave(From(layout, -InView, (1, CrusherDefinition.Id), (2, ThugDefinition.Red))),
            Wave(From(layout, 90f, (2, ThugDefinition.Blue)), From(layout, 270f, (2, GunnerDefinition.Pistol))),
            Wave(From(layout, 270f, (1, CrusherDefinition.Id)), From(layout, 90f, (1, JockDefinition.City))),
        ];

        void Laugh()
        {
            GlobalAudioPlayer.PlaySFXAtPosition(PropSounds.RehearsedLaugh.Key, layout.Root.Position);
            Array.ForEach(audience, static spectator => spectator.React());
        }
    }
}
