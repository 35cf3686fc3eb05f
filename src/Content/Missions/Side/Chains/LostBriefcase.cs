using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Dialogue;
using Skyline.Ui.Hud;
using static Skyline.Content.Characters.Townsfolk.TownsfolkDefinition;

namespace Skyline.Content.Missions.Side.Chains;

/// <summary>A banker keeps losing one briefcase, and comes running for it after every fight.</summary>
internal sealed class LostBriefcase : SideChainDefinition
{
    private static readonly Talk Offer1 = new("Briefcase1", Talk.Says(Banker), Talk.Offer(Banker));
    private static readonly Talk Offer2 = new("Briefcase2", Talk.Says(Banker), Talk.Offer(Banker));
    private static readonly Talk Offer3 = new("Briefcase3", Talk.Says(Banker), Talk.Offer(Banker));
    private static readonly Talk Offer4 = new("Briefcase4", Talk.Says(Banker), Talk.Offer(Banker));
    private static readonly Talk Thanks1 = new("BriefcaseThanks1", Talk.Says(Banker));
    private static readonly Talk Thanks2 = new("BriefcaseThanks2", Talk.Says(Banker));
    private static readonly Talk Thanks3 = new("BriefcaseThanks3", Talk.Hero, Talk.Says(Banker));
    private static readonly Talk Thanks4 = new("BriefcaseThanks4", Talk.Hero, Talk.Says(Banker), Talk.Says(Banker));

    private static readonly PropDefinition Briefcase = new(static props =>
        props.Solid(nameof(Briefcase), ErrandMeshes.Briefcase(), new Vector3(0.9f, 1.5f, 0.9f)));

    public override string Id => "BusinessmanSide";

    public override ChainType Type => ChainType.Finite;

    public override IndicatorType Indicator => IndicatorType.SideMissionBankir;

    public override Sprite CreatePicture() => SidePictures.Briefcase();

    public override IReadOnlyList<SideMission> CreateMissions() =>
    [
        Theft(1, Places.ExchangeCourt, Offer1, Thanks1, Places.MeridianPlaza,
            [(3, ThugDefinition.Red)], [(2, ThugDefinition.Blue), (1, GunnerDefinition.Pistol)]),
        Theft(2, Places.FerrySquare, Offer2, Thanks2, Places.Roof(93),
            [(3, ThugDefinition.Green), (1, GunnerDefinition.Pistol)], [(1, JockDefinition.City), (2, ThugDefinition.Green)]),
        Theft(3, Places.ExchangeCourt, Offer3, Thanks3, Places.TinkersGreen,
            [(3, ThugDefinition.Blue), (1, JockDefinition.City)], [(2, GunnerDefinition.Pistol)], [(2, PunkDefinition.Id)]),
        Theft(4, Places.HeronTemple, Offer4, Thanks4, Places.CarpGarden,
            [(3, ThugDefinition.Chinatown), (1, ThrowerDefinition.Id)], [(2, JockDefinition.Chinatown)], [(3, ThugDefinition.Chinatown)]),
    ];

    private SideMission Theft(
        int number, SpawnPointId meeting, Talk offer, Talk thanks, SpawnPointId hideout, (int, UnitId)[] thieves,
        params (int, UnitId)[][] reinforcements)
    {
        var owner = new QuestGiver(Banker, hideout.Arena(), thanks) { RunsUp = true };
        var giver = new QuestGiver(Banker, meeting.Speaker(), offer) { Gesture = TownsfolkClips.Despair };
        return new SideMission(Mission(number, hideout.Arena(), Build, Speakers.Of(Banker)), giver) { Visitors = [owner] };

        MissionConfig Build(MissionLayout layout)
        {
            layout.Prop(layout.Props[Briefcase], new(0f, 0f, 8f));
            layout.Crate(new(-7f, 0f, 7f), heading: 20f);
            layout.Crate(new(7f, 0f, 7f), heading: 55f);
            return layout.Fight(thieves, reinforcements) with
            {
                InteractionConfig = new InteractionPhaseConfig(owner.Config, SpawnDelay: 1.2f, ObjectOffset: 2.2f, Indicator),
            };
        }
    }
}
