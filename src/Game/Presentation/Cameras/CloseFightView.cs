using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Presentation.Cameras;

/// <summary>Orbits the camera aside while the hero and his target would hide each other.</summary>
public sealed class CloseFightView(FreeLookCamera camera) : Component
{
    private IPlayerProvider _playerProvider = null!;
    private double _turnedAt = double.NegativeInfinity;
    private float _speed;

    /// <summary>The least degrees between the view and the line through both.</summary>
    public float Clearance { get; init; } = 44f;

    /// <summary>A target farther away than so many metres is seen over the hero's head.</summary>
    public float Reach { get; init; } = 4f;

    public float SecondsToStep { get; init; } = 0.28f;

    /// <summary>A player who turns the camera is left alone for so many seconds.</summary>
    public float SecondsOfPatience { get; init; } = 0.5f;

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnFrame()
    {
        var clock = Runtime.Clock;
        _turnedAt = camera.HorizontalInput != 0f ? clock.RealTime : _turnedAt;
        var turn = clock.RealTime - _turnedAt > SecondsOfPatience ? FindTurn() : 0f;
        camera.Horizontal += Maths.SmoothDamp(0f, turn, ref _speed, SecondsToStep, clock.FrameTime);
    }

    private float FindTurn()
    {
        if (_playerProvider.Player is not { IsExist: true } player
            || player.CombatManager.ActiveSkills.RunningSkill is not { FoundTargets: [{ IsExist: true } target, ..] } skill
            || skill.SkillTarget is { HasTarget: true, IsCameraRotationBlocked: true })
        {
            return 0f;
        }

        var way = (target.Body.Position - player.Body.Position).Flat();
        if (way.IsZero() || way.Length() > Reach)
        {
            return 0f;
        }

        // Which of the two stands in front makes no difference.
        var beside = Maths.DeltaAngle(2f * Maths.Heading(way), 2f * camera.Horizontal) * 0.5f;
        return MathF.Abs(beside) < Clearance ? MathF.CopySign(Clearance, beside) - beside : 0f;
    }
}
