using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Navigation;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Utilities.StateMachines;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>A flying gun that follows an enemy of its summoner and shoots at it.</summary>
public sealed class FireflyDrone : Component, IInitializableSummon<FireflyDroneModel>
{
    private readonly FireflyDroneStateMachine _stateMachine = new();
    private EffectsPoolsManger _effectsPoolsManger = null!;
    private IFireflyDroneCheatOptions _cheatOptions = null!;

    /// <summary>Where the spawn effect plays.</summary>
    public required SceneObject Head { get; init; }

    public required NavMeshAgent Agent { get; init; }

    /// <summary>A debug view of the attack range, one metre across.</summary>
    public required SceneObject AttackSphere { get; init; }

    /// <summary>Shots leave along its forward direction.</summary>
    public required SceneObject Gun { get; init; }

    public required Line Laser { get; init; }

    public FireflyDroneModel Model { get; private set; } = null!;

    public FireflyDroneState State { get; private set; } = null!;

    public bool IsNeedDestroy => false;

    private bool HasLiveTarget => State.Target is { IsExist: true, State.Health.Value: >= 1 };

    private bool IsReloaded => Runtime.Clock.GameTime > State.LastShotTime + Model.ReloadTime;

    private bool IsTargetInRange => Vector3.Distance(Object.Position, State.Target!.Body.Position) < Model.AttackRange;

    [Inject]
    public void Construct(EffectsPoolsManger effectsPoolsManger, IFireflyDroneCheatOptions cheatOptions)
    {
        _effectsPoolsManger = effectsPoolsManger;
        _cheatOptions = cheatOptions;
    }

    public void Initialize(FireflyDroneModel model)
    {
        Model = model;
        State = new FireflyDroneState { LastShotTime = Runtime.Clock.GameTime, Gun = Gun, Body = Object };
        AttackSphere.LocalScale = new Vector3(2f * model.AttackRange);
        Agent.Warp(Object.Position);
        PlaySpawnEffect();
        BuildStateMachine();
        model.Summoner.Events.Subscribe<ActiveSkillLaunchResponseSignal>(OnSkillResponse);
    }

    public void Tick(float deltaTime)
    {
        AttackSphere.IsActive = _cheatOptions.ShowAttackSphere;
        _stateMachine.OnUpdate();
    }

    public void Destroy()
    {
        Model.Summoner.Events.Unsubscribe<ActiveSkillLaunchResponseSignal>(OnSkillResponse);
        State.Target?.State.Attributes.TryRemove(UnitAttributesUtility.TargetedByFireflyDrone);
        PlaySpawnEffect();
        Object.Destroy();
    }

    private void BuildStateMachine()
    {
        var search = new FireflyDroneSearchTargetState(State, Model);
        var laser = new FireflyDroneShootLaserState(State, Model, Laser);
        var move = new FireflyDroneMoveToTargetState(State, Model, Agent, PlaySpawnEffect);
        var shoot = new FireflyDroneShootState(State, Model);
        var rocket = new FireflyDroneRocketShootState(State, Model);
        _stateMachine.AddAnyTransition(new Transition(search, () => !HasLiveTarget));
        _stateMachine.AddAnyTransition(new Transition(rocket, () => State.NeedToShootRocket && _stateMachine.ActiveState != rocket));
        _stateMachine.AddTransition(search, new Transition(laser, () => HasLiveTarget));
        _stateMachine.AddTransition(laser, new Transition(move, () => HasLiveTarget));
        _stateMachine.AddTransition(move, new Transition(shoot, () => IsTargetInRange && IsReloaded));
        _stateMachine.AddTransition(shoot, new Transition(move, () => !IsReloaded));
        _stateMachine.AddTransition(rocket, new Transition(move, () => !IsReloaded));
        _stateMachine.SetState(search);
    }

    private void OnSkillResponse(ActiveSkillLaunchResponseSignal signal) => State.NeedToShootRocket =
        Model.IsRocketShotAvailable && signal.SkillFamily == Model.LaunchRocketSkillFamily
            && signal.Response == SkillResponseType.SuccessUsage;

    private void PlaySpawnEffect() => _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(
        Model.SpawnEffect, effect => effect.Object.Position = Head.Position + Model.SpawnEffectOffset);
}
