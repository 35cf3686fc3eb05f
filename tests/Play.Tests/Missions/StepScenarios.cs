using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Content.City;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Deliveries;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Actions;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Dialogue;
using Skyline.Missions.Phases.Environments;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Travel;
using Skyline.TestSupport;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;
using Skyline.World.Interaction;
using Skyline.World.Registry;

namespace Skyline.Play.Tests.Missions;

public sealed class StepScenarios
{
    private readonly GameDriver _game = new();
    private IPhase _phase = null!;

    private bool IsDone => _phase.State == MissionState.CompleteWithSuccess;

    private IReadOnlyList<SceneObject> Registered =>
        _game.Service<IGameObjectRegistry>().FindGameObjects("MeridianPlaza_MissionEnvironment");

    [Fact]
    public void Steps_change_the_player_and_clearing_takes_back_only_what_they_brought() => Stage.Play(_game.Begin("Steps")
        .Do("play the steps", () => Play(
            new SelectSquadMemberPhaseConfig(new CharacterId("Quillon")),
            new EquipEquipmentPhaseConfig(Cargo.Parcel.Id),
            new SetPlayerAttributesPhaseConfig
            {
                AttributesToAdd = [UnitAttributesUtility.InDelivery, UnitAttributesUtility.Invulnerable],
                AttributesToRemove = [UnitAttributesUtility.Invulnerable],
            },
            new InstantiateMissionEnvironmentPhaseConfig(DeliveryAssets.Ring, Places.MeridianPlaza),
            new ReachPointPhaseConfig(Places.MeridianPlaza, 10f, [], true, true)
            {
                PhaseCompleteActionConfigs = [new MovePlayerToPointActionConfig(Places.LindenPark)],
            }))
        .Until("they are done", () => IsDone)
        .Expect("the new hero carries the parcel", () => _game.HeroName == "Quillon" && _game.Hero.Equipment.GetEquipment().Count == 1)
        .Expect("removing came after adding", () => _game.Hero.State.Attributes.Has(UnitAttributesUtility.InDelivery)
            && !_game.Hero.State.Attributes.Has(UnitAttributesUtility.Invulnerable))
        .Expect("he was moved on arrival", () =>
            Vector3.Distance(_game.Position, _game.Service<ISpawnPointsProvider>().Get(Places.LindenPark).Position) < 1f)
        .Expect("the extra environment is registered once", () => Registered is [{ IsAlive: true }])
        .Wait(1)
        .Screenshot("parcel")
        .Do("clear them", () => new CoroutineContainer().Start(_phase.Clear()))
        .Wait(0.2)
        .Expect("parcel and environment are gone", () => _game.Hero.Equipment.GetEquipment().Count == 0 && Registered.Count == 0)
        .Expect("the delivery is over", () => !_game.Hero.State.Attributes.Has(UnitAttributesUtility.InDelivery)));

    [Fact]
    public void Whoever_is_the_hero_when_an_interaction_ends_gets_his_skills_back() => Stage.Play(_game.Begin("Interaction")
        .Do("somebody comes for something", () => Play(new InteractionPhaseConfig(
            new InteractableObjectConfig("Owner", new GameObjectAssetId("QuestGiver.BriefcaseThanks1"), Places.LindenPark.Arena()),
            SpawnDelay: 0f, ObjectOffset: 2.2f, IndicatorType.Delivery)))
        .Until("the hero has his hands full", () => !_game.Hero.State.CanUseSkills, within: 1)
        .Do("change heroes", () => _game.Service<IHeroesSquadService>().TrySelectMember(new CharacterId("Quillon")))
        .Expect("the next one has his hands full too", () => _game is { HeroName: "Quillon", Hero.State.CanUseSkills: false })
        .Do("end it", () => new CoroutineContainer().Start(_phase.Clear()))
        .Expect("he is free", () => _game.Hero.State.CanUseSkills));

    [Fact]
    public void Only_the_living_come_back_after_a_cutscene()
    {
        IUnit[] gang = [];
        Stage.Play(_game.Begin("Beaten before a cutscene")
            .Do("beat one of three", () =>
            {
                gang = _game.SpawnGang(_game.Position + Maths.Forward * 6f, ThugDefinition.Blue, ThugDefinition.Blue, ThugDefinition.Blue);
                LastBlowScenarios.Fell(gang[0]);
            })
            .Until("he is gone", () => !IsThere(gang[0]), within: 8)
            .Do("play a cutscene's steps while another reels from his last blow", () =>
            {
                gang[1].CombatManager.StartReactions(new HitReactionData { BlockDeath = true });
                gang[1].State.Attributes.TryApply(UnitAttributesUtility.Dying);
                Play(new SetEnemyEnablePhaseConfig(false), new SetEnemyEnablePhaseConfig(true));
            })
            .Until("they are done", () => IsDone)
            .Expect("only the third is there", () => !IsThere(gang[0]) && !IsThere(gang[1]) && IsThere(gang[2]))
            .Expect("nobody waits to come back", () => gang[1].State.Attributes.Has(UnitAttributesUtility.Dead)));

        static bool IsThere(IUnit unit) => unit.Body.Transform!.IsActive;
    }

    private void Play(params IPhaseConfig[] steps)
    {
        _phase = _game.Service<IPhaseFactory>().Build(new SequenceOfPhasesPhaseConfig(steps))!;
        _phase.OnComplete += _phase.Exit;
        var container = new CoroutineContainer();
        container.OnComplete += _phase.Enter;
        container.Start(_phase.Prepare());
    }
}
