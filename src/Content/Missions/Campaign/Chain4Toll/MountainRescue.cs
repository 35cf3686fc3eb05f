using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>Couriers who hang by their feet. As soon as the rescuer is there, he cuts one after the other loose.</summary>
internal sealed class MountainRescue(UnitAnimator rescuer, UnitAnimator[] couriers) : Component
{
    private const float FirstCut = 4f;
    private const float Interval = 8f;
    private const float FallTime = 0.45f;

    private readonly List<float> _cuts = [];
    private readonly Vector3[] _hooks = [.. couriers.Select(static courier => courier.Object.LocalPosition)];
    private float _time;
    private bool _isWon;

    /// <summary>Whoever still hangs comes down at once.</summary>
    public void Finish() => _isWon = true;

    protected override void OnStarted()
    {
        foreach (var courier in couriers)
        {
            courier.Object.LocalRotation *= Maths.Euler(180f, 0f, 0f);
            courier.SetTrigger(Triggers.Bound[1]);
        }
    }

    protected override void OnFrame()
    {
        if (!rescuer.Object.IsActiveInScene)
        {
            return;
        }

        _time += Runtime.Clock.FrameTime;
        while (_cuts.Count < couriers.Length && (_isWon || _time > FirstCut + _cuts.Count * Interval))
        {
            rescuer.SetTrigger(Triggers.Attack[4]);
            couriers[_cuts.Count].SetTrigger(TownsfolkClips.Rejoice);
            _cuts.Add(_time);
        }

        for (var i = 0; i < _cuts.Count; i++)
        {
            var fallen = MathF.Min((_time - _cuts[i]) / FallTime, 1f);
            var courier = couriers[i].Object;
            courier.LocalPosition = _hooks[i] with { Y = _hooks[i].Y * (1f - fallen * fallen), Z = _hooks[i].Z - fallen };
            courier.LocalRotation = Maths.Euler(180f * (1f - fallen), 180f, 0f);
        }
    }
}
