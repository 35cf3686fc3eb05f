using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Shared;

/// <summary>Shows the effect of a won campaign mission on its place, in the seconds before the results cover it.</summary>
/// <param name="view">The shot's camera, which is inactive until the win.</param>
internal sealed class WinSequence(Action? act, WinShot? picture, SceneObject? view) : Component
{
    /// <summary>Seconds in which a fight's last blow is seen before the shot, or a courier who arrives in the air may land.</summary>
    private const float LastBlow = 1.4f;

    /// <summary>Metres from the hero's spot within which the shot is of himself, and needn't be turned.</summary>
    private const float Closeness = 2.5f;

    private const float LandingTime = 0.1f;

    /// <summary>The results open after a fixed time: in slow motion, the hero's move lasts until then.</summary>
    private static readonly SlowMotionSettings Lingering = new() { Duration = 3f, ScaleCurve = Curve.Constant(0.6f) };

    private readonly DisposableGroup _subscriptions = new();
    private ICurrentMissionLoopProvider _missions = null!;
    private SignalBus _signals = null!;
    private IPlayerProvider _playerProvider = null!;

    [Inject]
    public void Construct(SignalBus signals, ICurrentMissionLoopProvider missions, IPlayerProvider playerProvider) =>
        (_signals, _missions, _playerProvider) = (signals, missions, playerProvider);

    protected override void OnStarted() => _signals.Subscribe<CampaignMissionCompleteStartSignal>(Begin).AddTo(_subscriptions);

    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void Begin()
    {
        if (_missions.CurrentMissionLoop is not { State: MissionState.CompleteWithSuccess, MissionType: var type })
        {
            return;
        }

        if (picture is null)
        {
            act?.Invoke();
        }
        else
        {
            StartCoroutine(Show(picture, isFight: type == MissionType.Fight));
        }
    }

    private IEnumerator Show(WinShot shown, bool isFight)
    {
        var (hero, clock) = (_playerProvider.Player!, Runtime.Clock);
        var latest = clock.GameTime + LastBlow;
        yield return Wait.Until(() => clock.GameTime >= latest || (!isFight && hero.State.IsOnGround));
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
            hero.Animator.SetTrigger(move);
        }
    }

    /// <summary>Takes the shot with the hero where he stands, turned so that what it shows is still behind him.</summary>
    private void Frame(IUnit hero, Vector3 place, float heading, Vector3 sight)
    {
        var (stand, eyes) = (hero.Body.Position, Maths.Up * 1.6f);
        var offset = (sight - place).Flat();
        var turn = Maths.Euler(0f, offset.Length() < Closeness ? 0f : Maths.SignedAngle(offset, (sight - stand).Flat(), Maths.Up), 0f);
        var way = Vector3.Transform(view!.Position - place, turn) - eyes;
        if (hero.State.IsOnGround && !Runtime.Physics.Raycast(
            stand + eyes, way.Normalized(), way.Length(), Runtime.Cameras.ObstacleLayers, out _, withTriggers: false))
        {
            view.SetPositionAndRotation(stand + eyes + way, turn * view.Rotation);
            UnitUtils.StandAt(hero, stand, turn * Object.Rotation * Maths.Euler(0f, heading, 0f));
        }
    }
}
