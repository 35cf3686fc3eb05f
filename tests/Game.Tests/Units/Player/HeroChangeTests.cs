using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Combat.Equipment;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.TestSupport;
using Skyline.Units.Attributes;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Tests.Units.Player;

public sealed class HeroChangeTests : UnitTest
{
    private readonly SignalBus _signals = new();
    private readonly IPlayerProvider _provider = Dummy.Of<IPlayerProvider>();
    private readonly IHeroesSquadService _squad = Dummy.Of<IHeroesSquadService>();
    private readonly ReactiveCollection<IHeroSquadMember> _members = [];

    public HeroChangeTests()
    {
        _signals.Declare<CampaignMissionPreparedSignal>();
        _signals.Declare<CampaignMissionCompleteStartSignal>();
        _signals.Declare<SideMissionPreparedSignal>();
        _signals.Declare<SideMissionCompletedSignal>();
        _signals.Declare<SideMissionFailedSignal>();
        _signals.Declare<MissionRestartSignal>();
        _signals.Declare<EncounterStatusChangedSignal>();
        _signals.Declare<CharacterSkinSelectedSignal>();
        _signals.Declare<RevivePlayerFailSignal>();
        _signals.Declare<CampaignMissionContinueSignal>();
        Dummy.Set(_squad, nameof(IHeroesSquadService.Members), _members);
    }

    [Fact]
    public void A_new_hero_stands_upright_where_the_old_one_ran_on_and_keeps_its_speed()
    {
        var old = NewUnit(new Vector3(1f, 5f, 0f));
        old.Object.Rotation = Maths.LookRotation(Vector3.UnitX, Vector3.UnitZ);
        old.Body.Velocity = new Vector3(3f, 0f, 0f);
        Dummy.Set(old.Equipment, nameof(IUnitEquipment.GetEquipment), new[] { new EquipmentId("Backpack") });
        Dummy.Set(_provider, nameof(IPlayerProvider.Player), old);
        Dummy.Set(_provider, nameof(IPlayerProvider.IsPlayerExist), true);
        var next = NewUnit();
        var units = Dummy.Of<IUnitFactory>((nameof(IUnitFactory.SpawnPlayer), next));
        var targets = new BotTargetsStorage();
        targets.Add(old);
        var presets = Dummy.Of<IUnitsDatabase>();
        var factory = new PlayerFactory(
            units, _provider, presets, null!, Dummy.Of<IHeroSquadConfiguration>(), targets, Dummy.Of<ICameraManager>(),
            new SkillContextPool());

        factory.RegeneratePlayer(Member("Velkar", 0.5f), new Vector3(1f, 5f, 0f), old.Object.Rotation);

        Assert.Equal($"SpawnPlayer(, <1, 5, 0>, {Maths.LookRotation(Vector3.UnitX)}, 0.5, 0)", Dummy.Calls(units));
        Assert.Equal(new Vector3(3f, 0f, 0f), next.Body.Velocity);
        Assert.Equal("Equip(Backpack)", Dummy.Calls(next.Equipment));
        Assert.Equal([next], targets.Targets);
        Assert.EndsWith("Destroy()", Dummy.Calls(old.Body));
    }

    [Fact]
    public void Another_hero_takes_over_what_lasts_and_another_skin_all_but_what_does_not()
    {
        var player = NewUnit();
        player.State.Attributes.TryApply([UnitAttributesUtility.Moving, UnitAttributesUtility.InBattle, UnitAttributesUtility.Stunned]);
        Dummy.Set(player.Stats, nameof(IUnitStats.Preset), new UnitPreset
        {
            SecretUniqueKey = "V", Id = new UnitId("Velkar"), Skin = new Skin("V", Dummy.Of<ITemplate<IUnitAnimator>>()),
        });
        var next = NewUnit();
        next.State.InitHealthLimit(100);
        foreach (var unit in new[] { player, next })
        {
            Dummy.Set(unit.CombatManager, nameof(ICombatManager.ActiveSkills), Dummy.Of<IActiveSkillsManager>(
                (nameof(IActiveSkillsManager.AllSkills), Array.Empty<IActiveSkill>())));
        }

        Dummy.Set(_provider, nameof(IPlayerProvider.Player), player);
        var factory = Dummy.Of<IPlayerFactory>((nameof(IPlayerFactory.RegeneratePlayer),
            (IHeroSquadMember _, Vector3 _, Quaternion _) => Dummy.Set(_provider, nameof(IPlayerProvider.Player), next)));
        player.Settings = Dummy.Of<IUnitSettings>(
            (nameof(IUnitSettings.AttributesToSaveForCharacter), new[] { UnitAttributesUtility.InBattle, UnitAttributesUtility.Boss }),
            (nameof(IUnitSettings.AttributesToExcludeForSkin), new[] { UnitAttributesUtility.Stunned }));
        using var controller = new PlayerUnitController(_signals, _provider, factory, _squad);
        controller.Initialize();

        Dummy.Raise(_squad, nameof(IHeroesSquadService.CharacterSelected), new CharacterId("Velkar"));
        Assert.Equal("", Dummy.Calls(factory));
        Dummy.Raise(_squad, nameof(IHeroesSquadService.CharacterSelected), new CharacterId("Gromdar"));
        Assert.Equal("|InBattle|", $"{next.State.Attributes}");

        next.State.Attributes.Reset();
        Dummy.Set(_provider, nameof(IPlayerProvider.Player), player);
        _signals.Fire(new CharacterSkinSelectedSignal(new CharacterSkinId("Any")));
        Assert.Equal("|Moving|InBattle|", $"{next.State.Attributes}");
    }

    [Theory]
    [InlineData(0f, 0f, RespawnButtonOption.Restart, "RestoreSquadHealth()", "failed")]
    [InlineData(0f, 0.5f, RespawnButtonOption.SelectAliveCharacter, "TrySelectFirstAliveMember()", "continued")]
    [InlineData(0.5f, 0f, RespawnButtonOption.Continue, "", "continued")]
    public void A_death_offers_what_the_squad_can_still_do(
        float selected, float other, RespawnButtonOption option, string done, string outcome)
    {
        _members.Add(Member("Velkar", selected));
        _members.Add(Member("Gromdar", other));
        Dummy.Set(_squad, nameof(IHeroesSquadService.SelectedMember), _members[0]);
        _signals.Subscribe<RevivePlayerFailSignal>(() => Story.Add("failed"));
        _signals.Subscribe<CampaignMissionContinueSignal>(() => Story.Add("continued"));
        Action? die = null, choose = null;
        Dummy.Set(_provider, nameof(IPlayerProvider.Subscribe), (Action callback) => die = callback);
        var request = Dummy.Of<IReviveCharacterRequest>();
        Dummy.Set(request, nameof(IReviveCharacterRequest.Build), request);
        Dummy.Set(request, nameof(IReviveCharacterRequest.SetPlacement), request);
        Dummy.Set(request, nameof(IReviveCharacterRequest.SetAdsOptionAction), request);
        Dummy.Set(request, nameof(IReviveCharacterRequest.SetFirstOptionAction), (Action action) =>
        {
            choose = action;
            return request;
        });
        new PlayerDeathController(_signals, _provider, _squad, request).Initialize();

        Assert.Equal(option, PlayerDeathController.GetRespawnOptionType(_squad));
        die!();
        Assert.Null(choose);
        Frames(1);
        Assert.EndsWith("Start(3.5)", Dummy.Calls(request));
        choose!();
        Assert.Equal(done, Dummy.Calls(_squad));
        Assert.Equal(outcome, Told());
    }

    private static IHeroSquadMember Member(string hero, float health) => Dummy.Of<IHeroSquadMember>(
        (nameof(IHeroSquadMember.CharacterId), new CharacterId(hero)),
        (nameof(IHeroSquadMember.HealthNormalized), new ReactiveProperty<float>(health)),
        (nameof(IHeroSquadMember.AttackPower), new ReactiveProperty<float>(0f)));
}
