using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Content.City;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Metrics;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using Skyline.Missions.Phases.Waves;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;
using Skyline.Utilities.Coroutines;

namespace Skyline.Play.Tests.Missions;

public sealed class WaveScenarios
{
    private static readonly SpawnPointId Arena = Places.LindenPark.Arena();
    private static readonly EnemyGroupId Group = new("Waves");

    private readonly GameDriver _player = new();
    private IPhase _phase = null!;
    private int _completions;
    private int _kills;

    private IReadOnlyList<IUnit> Alive => _player.Service<IActiveEnemyProvider>().AliveEnemies;

    private static int Spawned => Runtime.Current.Scenes.FindAll<EnemyController>(includeInactive: true).Count;

    private Vector3 Center => _player.Service<ISpawnPointsProvider>().Get(Arena).Position;

    private int Attacks => (int)_phase.Details.Details!["Attacks"];

    [Fact]
    public void Waves_join_at_their_stage_and_the_fight_can_be_played_again_after_clearing()
    {
        var scenario = _player.Begin("Three waves")
            .Do("build the fight", () => Build(new WavesPhaseConfig([Wave(2, 0f), Wave(1, 0f), Wave(2, 1f)], null, Group, 0.7f, Arena)));
        foreach (var round in new[] { 1, 2 })
        {
            scenario
                .Do("prepare it", () => Run(_phase.Prepare()))
                .Wait(0.1)
                .Expect("all are spawned and wait unseen", () => Spawned == 5 && Alive.Count == 0)
                .Do("enter it", () => _phase.Enter())
                .Expect("the first wave and the one without a condition are there", () => Alive.Count == 3)
                .Wait(0.1)
                .Do("two fall", () => Kill(2))
                .Wait(0.1)
                .Expect("the last wave still waits", () => Alive.Count == 1 && Math.Abs(_phase.Progress.Value - 0.4f) < 0.001f)
                .Do("the third falls", () => Kill(1))
                .Wait(0.1)
                .Expect("the last wave is there", () => Alive.Count == 2 && _completions == round - 1)
                .Wait(0.1)
                .Do("one more falls", () => Kill(1))
                .Wait(0.1)
                .Expect("the fight is won and the survivor gone", () => _completions == round && Spawned == 0 && _kills == round * 4)
                .Do("clear it", () => Run(_phase.Clear()));
        }

        Stage.Play(scenario);
    }

    [Fact]
    public void Giving_up_while_the_waves_are_made_leaves_nobody_behind()
    {
        PhasesMissionLoop mission = null!;
        Stage.Play(_player.Begin("Given up at once")
            .Do("begin to prepare the mission", () =>
            {
                Build(new WavesPhaseConfig([Wave(2, 0f), Wave(1, 0f)], null, Group, 1f, Arena));
                mission = new PhasesMissionLoop(
                    [_phase], MissionType.Fight, MissionFamily.Campaign, true, new("Business"), _player.Service<IGameMetricWriter>());
                Runtime.Current.Tasks.Run(mission.Prepare(), "Preparing");
            })
            .Until("it is given up when only the first wave is made", () =>
            {
                if (Spawned == 2)
                {
                    Runtime.Current.Tasks.Run(mission.Clear(), "Clearing");
                    return true;
                }

                return false;
            })
            .Wait(0.1)
            .Expect("nobody is left", () => Spawned == 0)
            .Do("prepare it again", () => Runtime.Current.Tasks.Run(mission.Prepare(), "Preparing"))
            .Wait(0.1)
            .Expect("both waves are there", () => Spawned == 3));
    }

    [Fact]
    public void A_single_wave_attacks_only_after_its_signal() => Stage.Play(_player.Begin("A wave that waits")
        .Do("go to the arena", () => _player.Teleport(Center, Maths.Forward))
        .Do("start the fight", () => Start(new SingleWavePhaseConfig { Wave = Wave(2, 0f), SpawnPointId = Arena, EnemyGroupId = Group }))
        .Always("they stand there", 4, () => Alive.Count == 2 && Attacks == 0)
        .Do("give the signal", () => _player.Service<SignalBus>().Fire(new StartSingleWaveSignal()))
        .Until("they attack", () => Attacks > 0)
        .Do("both fall", () => Kill(2))
        .Wait(0.1)
        .Expect("the fight is won once", () => _completions == 1 && _phase.State == MissionState.CompleteWithSuccess));

    [Fact]
    public void Endless_waves_cycle_until_they_are_stopped() => Stage.Play(_player.Begin("Endless waves")
        .Do("start the phase", () => Start(new InfiniteWavesPhaseConfig([Wave(2, 0.5f), Wave(1, 0f)], null, Group, Arena, true, false)))
        .Expect("nobody comes before the signal", () => Spawned == 0)
        .Do("give the signal", () => _player.Service<SignalBus>().Fire(new StartInfinityWavesSignal()))
        .Expect("the first wave is there", () => Alive.Count == 2)
        .Do("half of it falls", () => Kill(1))
        .Wait(0.2)
        .Expect("one more wave has come, although it asks for the next at once", () => Alive.Count == 2)
        .Do("stop the waves", () => _player.Service<SignalBus>().Fire(new StopInfinityWavesSignal()))
        .Expect("they are afraid", () => _player.Service<IActiveEnemyProvider>().ActiveEnemy.All(static enemy => enemy.Data!.IsAfraid))
        .Do("all fall", () => Kill(2))
        .Wait(0.2)
        .Expect("no more come, and the phase goes on", () => Alive.Count == 0 && _completions == 0)
        .Do("exit it", () => _phase.Exit())
        .Expect("the bodies are gone", () => Spawned == 0));

    [Fact]
    public void Those_who_stand_in_a_circle_pass_the_time_until_they_notice_the_hero()
    {
        Vector3[] posts = [];
        Stage.Play(_player.Begin("An idle gang")
            .Do("go to the arena unnoticed", () =>
            {
                _player.Teleport(Center - new Vector3(3f, 0f, 2f), Maths.Forward);
                _player.Hero.State.Attributes.TryApply(UnitAttributesUtility.JustSpawned);
            })
            .Do("prepare the fight", () =>
            {
                var wave = Wave(3, 0f);
                wave.ActionPoints[0].SpawnVariantType = SpawnVariantType.Circle;
                Build(new WavesPhaseConfig([MissionLayout.FirstWave([.. wave.ActionPoints])], null, Group, 0.7f, Arena));
                Run(_phase.Prepare());
            })
            .Wait(0.2)
            .Do("enter it", () => _phase.Enter())
            .Wait(3)
            .Expect("all are there", () => Alive.Count == 3)
            .Do("remember where they stand", () => posts = [.. Alive.Select(static enemy => enemy.Body.Position)])
            .Screenshot("pastimes")
            .Always("each is busy on his spot", 5, () =>
            {
                Assert.All(Alive.Zip(posts), static each =>
                {
                    Assert.True(IsPlayingAction(each.First));
                    Assert.True(Vector3.Distance(each.First.Body.Position, each.Second) < 0.05f);
                });
                return true;
            })
            .Do("be noticed", () => _player.Hero.State.Attributes.TryRemove(UnitAttributesUtility.JustSpawned))
            .Until("nobody goes on with it", () => !Alive.Any(IsPlayingAction), within: 1.5)
            .Screenshot("alert")
            .Until("they attack", () => Attacks > 0));

        static bool IsPlayingAction(IUnit enemy) => enemy.Animator.SkinTransform!.Require<Animator>().IsPlayingAction;
    }

    private static void Run(IEnumerator routine) => new CoroutineContainer().Start(routine);

    private void Build(IPhaseConfig config)
    {
        _player.Service<IGameMetricObservable>().Subscribe(signal => _kills += signal.GameMetric is KillEnemyMetric ? 1 : 0);
        _phase = _player.Service<IPhaseFactory>().Build(config)!;
        _phase.OnComplete += () =>
        {
            _completions++;
            _phase.Exit();
        };
    }

    private void Start(IPhaseConfig config)
    {
        Build(config);
        Run(_phase.Prepare());
        _phase.Enter();
    }

    private WaveConfig Wave(int count, float condition)
    {
        var point = new SceneObject("Squad") { Position = Center + Maths.Forward * 4f };
        var thug = _player.Service<IUnitsDatabase>().Get(ThugDefinition.Red);
        var squad = point.Add(new ActionPoint { UnitGroupConfigs = [new(count, thug)] });
        Runtime.Current.Scenes.Add(point);
        return new WaveConfig { InstantSpawnOnPoints = true, SpawnNextCondition = condition, ActionPoints = [squad] };
    }

    private void Kill(int count)
    {
        foreach (var enemy in Alive.Take(count).ToArray())
        {
            enemy.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = enemy.Health.MaxHp } });
        }
    }
}
