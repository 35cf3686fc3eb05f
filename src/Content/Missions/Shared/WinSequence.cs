using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Shared;

/// <summary>Shows a won mission's hero, or its effect on the place, in the seconds before the results cover it.</summary>
/// <param name="view">The shot's camera, which is inactive until the win.</param>
internal sealed class WinSequence(MissionFamily family, Action? act, WinShot? picture, SceneObject? view) : Component
{
    /// <summary>Seconds in which a fight's last blow is seen before the shot, or a courier who arrives in the air may land.</summary>
    private const float LastBlow = 1.4f;

    /// <summary>Seconds in which somebody who was launched or thrown by it comes down: until then he hangs upright in the picture.</summary>
    private const float LastFall = 2.6f;

    /// <summary>Metres from the hero's spot within which the shot is of himself, and needn't be turned.</summary>
    private const float Closeness = 2.5f;

    private const float LandingTime = 0.1f;

    /// <summary>The results open after a fixed time: in slow motion, the hero's move lasts until then.</summary>
    private static readonly SlowMotionSettings Lingering = new() { Duration = 3f, ScaleCurve = Curve.Constant(0.6f) };

    private readonly DisposableGroup _subscriptions = new();
    private ICurrentMissionLoopProvider _missions = null!;
    private SignalBus _signals = null!;
    private IPlayerProvider _playerProvider = null!;
    private ICutsceneManager _cutscenes = null!;
    private ICameraManager _cameras = null!;
    private IActiveEnemyProvider _enemies = null!;

    private IUnit Hero => _playerProvider.Player!;

    [Inject]
    public void Construct(
        SignalBus signals, ICurrentMissionLoopProvider missions, IPlayerProvider playerProvider, ICutsceneManager cutscenes,
        ICameraManager cameras, IActiveEnemyProvider enemies)
    {
        _signals = signals;
        _missions = missions;
        _playerProvider = playerProvider;
        _cutscenes = cutscenes;
        _cameras = cameras;
        _enemies = enemies;
    }

    protected override void OnStarted() => (family switch
    {
        MissionFamily.Side => _signals.Subscribe<SideMissionCompletedSignal>(Begin),
        MissionFamily.Encounter => _signals.Subscribe<EncounterStatusChangedSignal>(BeginAfterEncounter),
        _ => _signals.Subscribe<CampaignMissionCompleteStartSignal>(Begin),
    }).AddTo(_subscriptions);

    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void BeginAfterEncounter(EncounterStatusChangedSignal signal)
    {
        if (signal.Status == EncounterStatus.Complete)
        {
            Begin(isFight: true);
        }
    }

    private void Begin()
    {
        if (_missions.CurrentMissionLoop is { State: MissionState.CompleteWithSuccess, MissionType: var type })
        {
            Begin(isFight: type == MissionType.Fight);
        }
    }

    private void Begin(bool isFight)
    {
        if (picture is null)
        {
            act?.Invoke();
        }
        else
        {
            StartCoroutine(picture is WinPortrait portrait ? Portray(portrait, isFight) : Show(picture, isFight));
        }
    }

    /// <summary>A closing cutscene's last picture stays, and so does the player's view where the hero has no ground or no room.</summary>
    private IEnumerator Portray(WinPortrait portrait, bool isFight)
    {
        yield return AwaitLastBlow(isFight || Hero.State.InBattle.Value);
        if (_playerProvider.IsHeroUp() && Hero.State.IsOnGround && _cutscenes.CutsceneObject is not { IsActive: true }
            && portrait.FindFacing(Hero) is { } facing)
        {
            Hero.Animator.SlowMotion(Lingering);
            UnitUtils.StandAt(Hero, Hero.Body.Position, facing);
            portrait.Aim(view!, Hero, facing);
            view!.IsActive = true;
            yield return EndShot();

            // After the results he stands before the player's camera as ever.
            UnitUtils.StandAt(Hero, Hero.Body.Position, Maths.LookRotation(_cameras.PlayerCamera.Transform.Forward.Flat()));
        }
    }

    /// <summary>Gives the view back once the results hide it, so that it needn't fly there when they close. Their banner doesn't.</summary>
    private IEnumerator EndShot()
    {
        if (Hero.State.IsOnGround)
        {
            // Unseen, the player's camera comes down from its place above the fight.
            _cameras.SetCamera(CameraType.Game);
        }

        yield return Wait.Until(static () => Runtime.Ui.HidesWorld);
        view!.IsActive = false;
        _cameras.CompleteCurrentBlend();
    }

    private IEnumerator AwaitLastBlow(bool isFight)
    {
        var won = Runtime.Clock.GameTime;
        yield return Wait.Until(() => (!isFight && Hero.State.IsOnGround)
            || Runtime.Clock.GameTime >= won + (_enemies.AllEnemies.Any(IsFalling) ? LastFall : LastBlow));
    }

    private static bool IsFalling(IUnit enemy) => enemy.State.Attributes is var attributes && attributes.Has(UnitAttributesUtility.Dying)
        && !attributes.Has(UnitAttributesUtility.Laying) && !attributes.Has(UnitAttributesUtility.Dead);

    private IEnumerator Show(WinShot shown, bool isFight)
    {
        yield return AwaitLastBlow(isFight);
        var hero = Hero;
        hero.Animator.SlowMotion(Lingering);
        if (shown.Hero is var (position, heading))
        {
            Frame(hero, Object.ToWorld(position), heading, Object.ToWorld(shown.Sight));
        }

        view!.IsActive = true;
        act?.Invoke();
        if (shown.Move is { } move)
        {
            // A hero who has been flying starts to land in the next frames, which would cut his move off.
            yield return Wait.Seconds(LandingTime);
            if (hero.State.IsOnGround)
            {
                hero.Animator.SetTrigger(move);
            }
        }

        yield return EndShot();
        if (shown.Move is not null && hero.State.IsOnGround)
        {
            // A move may be a loop, which never ends by itself.
            hero.Animator.InterruptToIdle();
        }
    }

    /// <summary>Takes the shot with the hero where he stands, turned so that what it shows is still behind him.</summary>
    private void Frame(IUnit hero, Vector3 place, float heading, Vector3 sight)
    {
        var stand = hero.Body.Position;
        var offset = (sight - place).Flat();
        var isOfHimself = offset.Length() < Closeness;
        var turn = Maths.Euler(0f, isOfHimself ? 0f : Maths.SignedAngle(offset, (sight - stand).Flat(), Maths.Up), 0f);
        var camera = stand + Vector3.Transform(view!.Position - place, turn);
        if (hero.State.IsOnGround && WinPortrait.IsFree(stand, camera) && (isOfHimself || WinPortrait.Shows(camera, sight)))
        {
            view.SetPositionAndRotation(camera, turn * view.Rotation);
            UnitUtils.StandAt(hero, stand, turn * Object.Rotation * Maths.Euler(0f, heading, 0f));
        }
    }
}
