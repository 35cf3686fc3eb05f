using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Content.City.Planning;
using Skyline.Content.Startup;
using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Missions.Flow;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Services.Scenes;
using Skyline.TestSupport.Autopilot;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Utilities.Geometry;
using Skyline.World.Streaming.Objects;

namespace Skyline.TestSupport;

/// <summary>Drives the real game with simulated input and exposes the hero's state.</summary>
internal sealed class GameDriver
{
    private static readonly Lazy<CityPlan> City = new(static () => CityPlanner.Generate());

    private GameStart? _game;
    private IPlayerProvider? _players;
    private float _stepTime;
    private bool _isLoaded;
    private Coroutine? _reading;

    public static CityPlan Plan => City.Value;

    /// <summary>Prebuilds meshes, sounds and code, as the windowed game does.</summary>
    public bool WarmsUpAssets { get; init; }

    /// <summary>Plays the campaign as a new player does. Otherwise the city is empty and open, and Quillon is in the squad.</summary>
    public bool PlaysCampaign { get; init; }

    /// <summary>Otherwise a new campaign starts with its second mission, after the cutscene and the swing lesson.</summary>
    public bool PlaysOpening { get; init; }

    /// <summary>Lets missions begin with the popups that lend a hero or a skill.</summary>
    public bool OffersTrials { get; init; }

    /// <summary>Lets side missions follow each chain of the campaign. Otherwise the next chain does.</summary>
    public bool PlaysSideMissions { get; init; }

    /// <summary>Lets encounters appear from the campaign level at which they unlock.</summary>
    public bool HasEncounters { get; init; }

    /// <summary>Lets the hints of the skills and the tutorials of the screens appear.</summary>
    public bool PlaysTutorials { get; init; }

    /// <summary>Streams cars and pedestrians into the otherwise empty city.</summary>
    public bool HasStreetLife { get; init; }

    /// <summary>Switches the developer tools on.</summary>
    public DebugSession? Debug { get; init; }

    /// <summary>Runs once the services exist, before the saved game is read.</summary>
    public Action? Starting { get; set; }

    /// <inheritdoc cref="GameStart.MeshWarmup"/>
    public Task MeshWarmup => _game!.MeshWarmup;

    public IUnit Hero => (_players ??= Service<IPlayerProvider>()).Player!;

    public Vector3 Position => Hero.Body.Position;

    /// <summary>The current movement state without its common suffix.</summary>
    public string State => Hero.Movement.CurrentMoveTactic?.Replace("MovementState", "") ?? "";

    public string HeroName => Hero.Stats.Preset!.SecretUniqueKey;

    /// <summary>The class of the skill that runs, if any.</summary>
    public string Skill => Hero.CombatManager.ActiveSkills.RunningSkill?.TypeName ?? "";

    public bool IsHeroDead => Hero.State.Attributes.HasAny(UnitAttributesUtility.DeadAttributes);

    /// <summary>Whether a living hero obeys the controls.</summary>
    public bool HasControl => Service<IInputFocus>().IsPlaying && Service<IPlayerInputActivator>().IsActivePlayerInput
        && Service<IPlayerProvider>().IsPlayerExist && Hero.IsActive && !IsHeroDead && !Hero.State.IsCinematicPlaying;

    /// <summary>Seconds since <see cref="StartWatch"/>.</summary>
    public float Seconds => (float)Runtime.Current.Clock.GameTime - _stepTime;

    /// <summary>A running brain for enemies that a test spawns.</summary>
    public IBotsBrain Brain => field ??= TestBrain.Start(Service<IBotsBrainFactory>(), Service<IBotsBrainProvider>());

    public T Service<T>() where T : class => _game!.Services!.Resolve<T>();

    /// <summary>A scenario that begins with the loading screen.</summary>
    public Scenario Launch(string name) => new Scenario(name).Do("start the game", Start);

    /// <summary>A scenario that begins when the game has loaded, whatever its mission opens with.</summary>
    public Scenario Load(string name) => Launch(name).Until("it has loaded", () => _isLoaded, within: 60);

    /// <summary>A scenario that begins with the hero standing in the city.</summary>
    public Scenario Begin(string name) => Launch(name)
        .Until("the hero stands in the city", () => !IsReadingNews() && HasControl && Hero.State.IsOnGround, within: 60)
        .Until("the camera is behind him", static () => !Runtime.Current.Cameras.IsBlending);

    /// <summary>Spawns an enemy that faces a direction. It stands still unless it is told to fight.</summary>
    public IUnit SpawnEnemy(UnitId kind, Vector3 position, Vector3 direction, bool fights = false)
    {
        var enemy = Service<IUnitFactory>().SpawnEnemy(
            Service<IUnitsDatabase>().Get(kind), position, Maths.LookRotation(direction), Brain.Id, new EnemyGroupId("Test"),
            activateGameObject: true);
        enemy.IsActive = true;
        enemy.Body.Transform!.Require<EnemyController>().EnableAI = fights;
        return enemy;
    }

    /// <summary>Spawns enemies that fight, in a ring around a place.</summary>
    public IUnit[] SpawnGang(Vector3 centre, params UnitId[] kinds) => [.. kinds.Select((kind, index) =>
    {
        var inward = Vector3.Transform(Maths.Forward, Maths.Euler(0f, 360f * index / kinds.Length, 0f));
        return SpawnEnemy(kind, centre - inward * 2.2f, inward, fights: true);
    })];

    /// <summary>Gives the player a hero, who joins the squad.</summary>
    public void Hire(CharacterId hero) =>
        Service<IContentModel>().ApplyContent(new Game(Service<IGameStateStorage>().Get()), new CharacterContent(hero, 1));

    /// <summary>Teleports the hero, with the camera behind him.</summary>
    public void Teleport(Vector3 position, Vector3 direction)
    {
        Hero.Body.Velocity = Vector3.Zero;

        // As if he had walked there: enemies ignore a hero who has not moved since he spawned.
        Hero.State.Attributes.TryRemove(UnitAttributesUtility.JustSpawned);
        Hero.State.Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
        Hero.Body.Transform!.SetPositionAndRotation(position, Maths.LookRotation(direction.Flat()));
        var camera = Service<ICameraManager>().PlayerCamera;
        camera.AxisRotations = camera.AxisRotations with { X = Maths.Heading(direction) };
        StartWatch();
    }

    /// <summary>Brings the hero to rest at a place, whatever he was doing.</summary>
    public Scenario Stand(Scenario scenario, Func<Vector3> place, Func<Vector3> direction) => scenario
        .Do("come down in a crossing", () => Teleport(Plan.Streets[0].To.Position.ToVector3(), direction()))
        .Wait(0.1)
        .Until("he stands", () => Skill == "" && State is "Grounded" or "SittingCrouch" && Hero.Body.HorizontalVelocity.IsZero(), within: 4)
        .Do("go to the start", () => Teleport(place(), direction()))
        .Wait(0.6);

    /// <summary>Moves the mouse for one frame, as a player who wants to look that way; always true, to stand in a condition.</summary>
    public bool LookAlong(Vector3 direction, float degreesUp = 0f)
    {
        const float pixelsASecondForEachDegree = 86f;
        var runtime = Runtime.Current;
        var degreesRight = Maths.SignedAngle(Service<ICameraManager>().PlayerCamera.Forward.ToVector3(), direction.Flat(), Maths.Up);

        // Straight behind, both ways round are as short, and he would turn back and forth between them.
        degreesRight = MathF.Abs(degreesRight) > 170f ? MathF.Abs(degreesRight) : degreesRight;
        var move = new Vector2(degreesRight, degreesUp) * (pixelsASecondForEachDegree * runtime.Clock.FrameTime);
        runtime.Input.MovePointer(runtime.Input.Pointer, move);
        return true;
    }

    /// <inheritdoc cref="LookAlong"/>
    public bool LookAt(Vector3 position)
    {
        var camera = Service<ICameraManager>().PlayerCamera;
        var offset = position - camera.Position;
        return LookAlong(offset, Maths.Angle(camera.Transform.Forward, Maths.Up) - Maths.Angle(offset, Maths.Up));
    }

    public void StartWatch() => _stepTime = (float)Runtime.Current.Clock.GameTime;

    /// <summary>Bytes allocated per call after warm-up.</summary>
    public static long MeasureGarbage(Action act)
    {
        act();
        var before = GC.GetAllocatedBytesForCurrentThread();
        act();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    public static void Press(params ReadOnlySpan<Key> keys) => Set(keys, true);

    public static void Release(params ReadOnlySpan<Key> keys) => Set(keys, false);

    /// <summary>Whether nothing stands within so many metres of a place in a direction.</summary>
    public static bool IsFree(Vector2 position, Vector2 direction, float length)
    {
        for (var distance = 1f; distance < length; distance += 1f)
        {
            if (Plan.HeightAt(position + direction * distance) > 0f)
            {
                return false;
            }
        }

        return true;
    }

    private void Start()
    {
        _players = null;
        _reading = null;
        _game = new GameStart(Runtime.Current, isSeen: WarmsUpAssets) { Debug = Debug };
        using (var log = new LogLines())
        {
            _game.Begin();
            if (_game.Services is null)
            {
                throw new InvalidOperationException($"The game's services didn't start:\n{string.Join('\n', log)}");
            }
        }

        if (!PlaysCampaign)
        {
            OpenSandbox();
        }
        else if (!PlaysOpening)
        {
            Service<SignalBus>().Subscribe<SceneLoadedSignal>(SkipOpening);
        }

        if (!OffersTrials)
        {
            var config = Service<IConfigProviderService>().Get<GameConfig>()!;
            config.PromoCharacterSet.Clear();
            config.TrySkillSet.Clear();
        }

        Service<IConfigProviderService>().Get<GameConfig>()!.GameFeatures.IsEncountersEnabled = HasEncounters;
        Runtime.Current.Coroutines.Start(FollowSessions(_game));
        if (!PlaysSideMissions)
        {
            Service<SignalBus>().Subscribe<CampaignMissionCompleteEndSignal>(SkipSideMissions);
        }

        _isLoaded = false;
        Service<SignalBus>().Subscribe<StartMissionAnalyticsSignal>(() => _isLoaded = true);
        // Between two chains the game may start without a mission.
        Service<SignalBus>().Subscribe<LoginCompleteSignal>(
            () => _isLoaded |= Service<IGameStateStorage>().Get().MissionChainState.IsSideMissionChainActive);
        Starting?.Invoke();
    }

    /// <summary>Answers the announcements with which a game may start.</summary>
    private bool IsReadingNews()
    {
        if (_reading?.State != CoroutineState.Running)
        {
            var task = new ProgressionTask(this);
            _reading = task.IsDue ? Runtime.Current.Coroutines.Start(task.Play()) : null;
        }

        return _reading is not null;
    }

    /// <summary>Keeps the tutorials and the opening switched as asked: a restart makes new services and a new configuration.</summary>
    private IEnumerator FollowSessions(GameStart game)
    {
        while (true)
        {
            var services = game.Services!;
            var features = services.Resolve<IConfigProviderService>().Get<GameConfig>()!.GameFeatures;
            features.IsSkillTutorialEnabled = features.IsBlockingTutorialEnabled = PlaysTutorials;
            yield return Wait.Until(() => game.Services is { } current && current != services);
            _players = null;
            if (!PlaysOpening)
            {
                Service<SignalBus>().Subscribe<SceneLoadedSignal>(SkipOpening);
            }
        }
    }

    private void SkipSideMissions()
    {
        var storage = Service<IGameStateStorage>();
        storage.Get().MissionChainState.IsSideMissionChainActive = false;
        storage.Save(storage.Get());
    }

    private void SkipOpening()
    {
        var progress = Service<IGameStateStorage>().Get().CampaignProgress;
        progress.CurrentLevel = Math.Max(progress.CurrentLevel, 2);
    }

    private void OpenSandbox()
    {
        Service<LevelsGeneratorConfig>().LevelsSet[0].EnableDebug = true;
        foreach (var district in Service<IConfigProviderService>().Get<GameConfig>()!.DistrictSet)
        {
            district.CampaignLevelRequiredForUnlock = 1;
        }

        Service<SignalBus>().Subscribe<LoginCompleteSignal>(() => Hire(new CharacterId("Quillon")));
        if (!HasStreetLife)
        {
            var streaming = Service<IDynamicObjectsCheatService>();
            streaming.DisableGridService = true;
            streaming.CarsMaxAmount = 0;
            streaming.NPCMaxAmount = 0;
        }
    }

    private static void Set(ReadOnlySpan<Key> keys, bool isDown)
    {
        foreach (var key in keys)
        {
            Runtime.Current.Input.Set(key, isDown);
        }
    }
}
