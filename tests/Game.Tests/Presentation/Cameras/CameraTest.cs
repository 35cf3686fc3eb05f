using System.Numerics;
using Skyline.Ai;
using Skyline.App.Installers;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Content.Cameras;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Movement;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Units.Services;
using Skyline.Units.States;
using Skyline.Utilities;

namespace Skyline.Tests.Presentation.Cameras;

/// <summary>The game's real cameras around a player who is a stand-in.</summary>
public abstract class CameraTest : GameTest
{
    protected CameraTest()
    {
        WorldLayers.NameAll(Game.Physics.Layers);
        Features = Dummy.Of<IGameFeaturesConfiguration>((nameof(IGameFeaturesConfiguration.IsCameraSpeedEffectEnabled), true));
        Services = Container.Start(Game, new Installer(this));
        Cameras = Services.Resolve<ICameraManager>();
        foreach (var service in Services.ResolveAll<INeedInitialize>())
        {
            service.Initialize();
        }

        Follower = Services.Resolve<UnitTransformFollower>();
        PlayerObject = Game.Scenes.Add(new SceneObject("Player"));
        Body = Dummy.Of<IUnitBody>(
            (nameof(IUnitBody.Transform), PlayerObject), (nameof(IUnitBody.Forward), Vector3.UnitX), (nameof(IUnitBody.Height), 1.8f));
        var settings = Dummy.Of<IUnitSettings>(
            (nameof(IUnitSettings.CalculatedConditions), Array.Empty<ICalculatedUnitAttributeCondition>()));
        Player = PlayerObject.Add(new StubUnit
        {
            Body = Body,
            State = new UnitState(settings, Dummy.Of<IAttackPowerConfiguration>()),
            Movement = Dummy.Of<IUnitMovement>((nameof(IUnitMovement.RunSpeed), 10f)),
        });
        Dummy.Set(Player.CombatManager, nameof(Player.CombatManager.ActiveSkills), Dummy.Of<IActiveSkillsManager>());
        Dummy.Set(Players, nameof(IPlayerProvider.Player), Player);
        Dummy.Raise(Players, nameof(IPlayerProvider.OnSpawnPlayer), Player);
    }

    protected Container Services { get; }

    protected ICameraManager Cameras { get; }

    protected UnitTransformFollower Follower { get; }

    protected StubUnit Player { get; }

    protected SceneObject PlayerObject { get; }

    protected IUnitBody Body { get; }

    protected IPlayerProvider Players { get; } = Dummy.Of<IPlayerProvider>();

    protected IGameFeaturesConfiguration Features { get; }

    protected ICurrentMissionInfoProvider Missions { get; } = Dummy.Of<ICurrentMissionInfoProvider>();

    protected ISpawnPointsProvider Places { get; } = Dummy.Of<ISpawnPointsProvider>();

    public override void Dispose()
    {
        Services.Dispose();
        base.Dispose();
    }

    /// <summary>Lets the player fly at a speed without getting anywhere.</summary>
    protected void Fly(Vector3 velocity) => Dummy.Set(Body, nameof(IUnitBody.Velocity), velocity);

    protected void Play(CameraType mode)
    {
        Cameras.SetTarget(Follower.FollowTransform);
        Cameras.SetCamera(mode);
    }

    private sealed class Installer(CameraTest test) : IInstaller
    {
        public void InstallBindings(Bindings bindings)
        {
            SignalsBindingUtility.DeclareSignals(bindings.Signals);
            bindings.BindInstance(new Assets()).As<IConfigProviderService>();
            bindings.BindInstance(Dummy.Of<ITimeScaleService>()).As<ITimeScaleService>();
            bindings.BindInstance(Dummy.Of<IDevelopmentSettings>()).As<IDevelopmentSettings>();
            bindings.BindInstance(Dummy.Of<IPlayerInputActivator>()).As<IPlayerInputActivator>();
            bindings.BindInstance(test.Features).As<IGameFeaturesConfiguration>();
            bindings.BindInstance(test.Players).As<IPlayerProvider>();
            bindings.BindInstance(test.Missions).As<ICurrentMissionInfoProvider>();
            bindings.BindInstance(test.Places).As<ISpawnPointsProvider>();
            bindings.Bind<ActiveEnemyProvider>().AsInterfaces();
            bindings.Bind<CameraEffectsConfiguration>().AsInterfaces();
            bindings.Bind<CameraEffectsService>().AsInterfaces();
            bindings.BindObject(GameCameras.Create()).As<ICameraManager>();
            bindings.Bind<UnitTransformFollower>().AsInterfacesAndSelf();
            bindings.Bind<CameraController>().AsInterfaces();
        }
    }

    private sealed class Assets : IConfigProviderService
    {
        private readonly CameraEffectsConfig _effects = GameCameras.CreateEffects();

        public T? Get<T>() where T : class => _effects as T;
    }
}
