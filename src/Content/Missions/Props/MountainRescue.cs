using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Props;

/// <summary>Couriers who hang by their feet. Once a cutscene has brought a rescuer, he cuts one after the other loose.</summary>
internal sealed class MountainRescue(UnitAnimator rescuer, UnitAnimator[] couriers) : Component
{
    private const float FirstCut = 4f;
    private const float Interval = 8f;
    private const float FallTime = 0.45f;

    private readonly List<float> _cuts = [];
    private readonly Vector3[] _hooks = [.. couriers.Select(static courier => courier.Object.LocalPosition)];
    private IPlayerProvider _playerProvider = null!;
    private bool _isCutscene;
    private float? _time;
    private bool _isWon;

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    /// <summary>Whoever still hangs comes down at once.</summary>
    public void Finish() => _isWon = true;

    protected override void OnStarted()
    {
        rescuer.Object.IsActive = false;
        foreach (var courier in couriers)
        {
            courier.Object.LocalRotation *= Maths.Euler(180f, 0f, 0f);
            courier.SetTrigger(Triggers.Bound[1]);
        }
    }

    protected override void OnFrame()
    {
        var wasCutscene = _isCutscene;
        _isCutscene = _playerProvider is { IsPlayerExist: true, Player: { } hero }
            && hero.State.Attributes.Has(UnitAttributesUtility.CinematicPlaying);
        if (wasCutscene && !_isCutscene)
        {
            rescuer.Object.IsActive = true;
            _time = 0f;
        }

        if (_time is not { } time)
        {
            return;
        }

        _time = time + Runtime.Clock.FrameTime;
        while (_cuts.Count < couriers.Length && (_isWon || time > FirstCut + _cuts.Count * Interval))
        {
            rescuer.SetTrigger(Triggers.Attack[4]);
            couriers[_cuts.Count].SetTrigger(TownsfolkClips.Rejoice);
            _cuts.Add(time);
        }

        for (var i = 0; i < _cuts.Count; i++)
        {
            var fallen = MathF.Min((time - _cuts[i]) / FallTime, 1f);
            var courier = couriers[i].Object;
            courier.LocalPosition = _hooks[i] with { Y = _hooks[i].Y * (1f - fallen * fallen), Z = _hooks[i].Z - fallen };
            courier.LocalRotation = Maths.Euler(180f * (1f - fallen), 180f, 0f);
        }
    }
}
