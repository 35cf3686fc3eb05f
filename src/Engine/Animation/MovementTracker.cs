using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Animation;

/// <summary>Tracks a character's actual local velocity, its lean into acceleration, turns and slopes, and how it follows steps.</summary>
internal sealed class MovementTracker
{
    /// <summary>Movement faster than this, in m/s, is a teleport.</summary>
    public const float TeleportSpeed = 120f;
    private const float Gravity = 9.81f;
    private const float MaxLean = 0.35f;
    private const float SlopeLean = 0.3f;
    private const float PushTime = 0.3f;
    private const float StepTime = 0.06f;

    private Vector3 _position;
    private Vector3 _velocity;
    private Vector3 _slowed;
    private Vector3 _slowing;
    private Vector3 _lean;
    private Vector3 _leaning;
    private float _lag;
    private float _catchingUp;

    /// <summary>The distance covered in the last frame.</summary>
    public float Distance { get; private set; }

    /// <summary>The smoothed speed to the right and ahead, in metres a second.</summary>
    public Vector2 LocalVelocity { get; private set; }

    /// <summary>Speed lost just now.</summary>
    public float SpeedLoss => _slowed.Flat().Length() - _velocity.Flat().Length();

    /// <summary>Lean as a rotation vector.</summary>
    public Vector3 Lean => _lean;

    /// <summary>Metres by which the drawn body is still above its object after a step down, or below it after one up.</summary>
    public float Lag => _lag;

    public void Reset(SceneObject body)
    {
        _position = body.Position;
        _velocity = default;
        _slowed = default;
        _slowing = default;
        _lean = default;
        _leaning = default;
        _lag = 0f;
        _catchingUp = 0f;
        LocalVelocity = default;
        Distance = 0f;
    }

    /// <inheritdoc cref="Animator.FollowStep"/>
    public void FollowStep(float height) => _lag -= height;

    /// <param name="body">The model.</param>
    /// <param name="seconds">Since the last frame.</param>
    /// <param name="leaning">How much of its lean the character shows now.</param>
    public void Update(SceneObject body, float seconds, float leaning)
    {
        var step = body.Position - _position;
        _position = body.Position;
        Distance = step.Length();
        _lag = Maths.SmoothDamp(_lag, 0f, ref _catchingUp, StepTime, seconds);
        if (Distance > TeleportSpeed * seconds)
        {
            Distance = 0f;
            return;
        }

        var velocity = step / seconds;
        _velocity = Vector3.Lerp(_velocity, velocity, 1f - MathF.Exp(-seconds * 18f));
        // The lead over a smoothed velocity approximates acceleration.
        _slowed = Maths.SmoothDamp(_slowed, velocity, ref _slowing, PushTime, seconds);

        var toBody = Quaternion.Conjugate(body.Rotation);
        var pace = Vector3.Transform(_velocity.Flat(), toBody);
        var push = Vector3.Transform((_velocity - _slowed).Flat(), toBody) / (PushTime * Gravity);
        var slope = _velocity.Y / MathF.Max(1f, pace.Length()) * SlopeLean;
        LocalVelocity = new Vector2(pace.X, pace.Z);

        var lean = new Vector3(Math.Clamp(push.Z + slope, -MaxLean, MaxLean), 0f, Math.Clamp(-push.X, -MaxLean, MaxLean));
        _lean = Maths.SmoothDamp(_lean, lean * leaning, ref _leaning, 0.12f, seconds);
    }
}
