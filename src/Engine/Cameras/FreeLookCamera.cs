using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>
/// Circles what it follows on three orbits: the player turns it, it trails behind, looks ahead and keeps out of walls.
/// </summary>
public sealed class FreeLookCamera : VirtualCamera
{
    /// <summary>The damping is the time in which a lag shrinks to a hundredth: that many times its decay time.</summary>
    private const float DecayTimes = 4.6f;

    /// <summary>Nobody travels this far in a frame: the subject was put elsewhere, and the camera goes along at once.</summary>
    private const float Jump = 12f;

    private const float SecondsToTurnUp = 0.25f;
    private const float SecondsToLead = 0.17f;
    private const float SecondsToSwerve = 0.3f;

    /// <summary>The share of the lead that goes upward: more would push the legs out of the picture.</summary>
    private const float LeadUpward = 0.2f;

    private readonly SightLine _sight = new();
    private float _horizontal;
    private float _vertical = 0.5f;
    private bool _isPlaced;
    private Vector3 _followed;
    private Vector3 _lag;
    private Vector3 _settledLag;
    private Vector3 _settling;
    private Vector3 _velocity;
    private Vector3 _acceleration;
    private Vector3 _swerve;
    private Vector3 _swerving;
    private Vector3 _up = Maths.Up;
    private Vector3 _subject;

    /// <summary>The top, middle and bottom orbit, read anew every frame: the array may be shared and changed in place.</summary>
    public Orbit[] Orbits { get; set; } = [new(5f, 3.5f), new(2.6f, 5.5f), new(0.3f, 4f)];

    /// <summary>The heading in which the camera looks, -180 to 180 degrees.</summary>
    public float Horizontal
    {
        get => _horizontal;
        set => _horizontal = Maths.DeltaAngle(0f, value);
    }

    /// <summary>From 0 on the bottom orbit over 0.5 on the middle to 1 on the top one.</summary>
    public float Vertical
    {
        get => _vertical;
        set => _vertical = Math.Clamp(value, 0f, 1f);
    }

    /// <summary>The player's turn to the side, for 1/60 s; it goes on until it is changed.</summary>
    public float HorizontalInput { get; set; }

    /// <summary>The player's turn up or down in this frame; it goes on until it is changed.</summary>
    public float VerticalInput { get; set; }

    /// <summary>Degrees for one unit of input.</summary>
    public float HorizontalSpeed { get; set; } = 1f;

    /// <summary>The share of the whole way between the orbits for one unit of input.</summary>
    public float VerticalSpeed { get; set; } = 0.01f;

    /// <summary>How long the camera trails, sideways, up and ahead: the seconds in which a lag shrinks to a hundredth.</summary>
    public Vector3 Damping { get; set; } = new(0.3f, 0.4f, 0.3f);

    /// <summary>The seconds of the subject's way by which the camera looks ahead of it.</summary>
    public float LookAhead { get; set; } = 0.2f;

    /// <summary>Metres by which the camera trails at most, however fast the subject is.</summary>
    public float LongestLag { get; set; } = float.PositiveInfinity;

    /// <summary>Degrees to the right and up by which the camera swings round for a better view; its axes stay as they are.</summary>
    public Vector2 Swerve { get; set; }

    /// <summary>How far the camera has swung to the right so far.</summary>
    public float SwervedAside => _swerve.X;

    internal override Vector3? Subject => Follow.Exists() ? _subject : null;

    internal override CameraShot Shoot(float seconds)
    {
        Turn(seconds);
        if (!Follow.Exists())
        {
            return new CameraShot(Object.Position, Object.Rotation, FieldOfView);
        }

        Trail(Follow.Position, seconds);
        _up = Vector3.Lerp(Follow.Up, _up, MathF.Exp(-seconds / SecondsToTurnUp)).Normalized();
        _subject = _followed + _up * SubjectHeight;
        _subject += Runtime.Physics.FindWayOut(_subject, 0.3f, Runtime.Cameras.Walls);

        var orbit = OrbitAt(_vertical);
        var heading = Maths.Euler(0f, _horizontal + _swerve.X, 0f);
        var boom = new Vector3(0f, orbit.Height - SubjectHeight, -orbit.Radius);
        var wanted = _followed - Soften(_lag, LongestLag) + Maths.Up * SubjectHeight
            + Vector3.Transform(boom, heading * Maths.Euler(-_swerve.Y, 0f, 0f));
        var place = _sight.Place(Runtime.Cameras, _subject, _velocity, wanted, seconds);
        var target = LookAt.Exists() ? AimAt(LookAt) : _subject + Lead(place);
        Object.SetPlace(place, LookAlong(target - place, Vector3.Transform(Maths.Forward, heading)));
        return new CameraShot(place, Object.Rotation, FieldOfView);
    }

    protected override void OnEnabled()
    {
        _isPlaced = false;
        base.OnEnabled();
    }

    private void Turn(float seconds)
    {
        Horizontal += HorizontalInput * HorizontalSpeed * seconds * 60f;
        Vertical += VerticalInput * VerticalSpeed;
        _swerve = Maths.SmoothDamp(_swerve, new Vector3(Swerve, 0f), ref _swerving, SecondsToSwerve, seconds);
    }

    /// <summary>
    /// Lets the lag behind the subject grow with its speed and fade by the damping; the exact solution for a steady motion,
    /// so that the camera trails the same way at every frame rate.
    /// </summary>
    private void Trail(Vector3 position, float seconds)
    {
        var way = position - _followed;
        _followed = position;
        if (!_isPlaced || way.Length() > Jump)
        {
            (_isPlaced, _lag, _velocity, _up) = (true, Vector3.Zero, Vector3.Zero, Follow!.Up);
            (_settledLag, _settling, _acceleration) = (Vector3.Zero, Vector3.Zero, Vector3.Zero);
            _sight.Reset();
            return;
        }

        if (seconds <= 0f)
        {
            return;
        }

        var heading = Maths.Euler(0f, _horizontal, 0f);
        var back = Quaternion.Conjugate(heading);
        var (lag, speed) = (Vector3.Transform(_lag, back), Vector3.Transform(way / seconds, back));
        for (var axis = 0; axis < 3; axis++)
        {
            var time = MathF.Max(Damping[axis], 0f) / DecayTimes;
            var left = time > 0f ? MathF.Exp(-seconds / time) : 0f;
            lag[axis] = lag[axis] * left + speed[axis] * time * (1f - left);
        }

        _lag = Vector3.Transform(lag, heading);
        _settledLag = Maths.SmoothDamp(_settledLag, Soften(_lag, LongestLag), ref _settling, SecondsToLead, seconds);
        _velocity = Maths.SmoothDamp(_velocity, way / seconds, ref _acceleration, SecondsToLead, seconds);
    }

    /// <summary>Looking steeply down, the heading is what keeps the picture from spinning.</summary>
    private static Quaternion LookAlong(Vector3 way, Vector3 heading)
    {
        var steepness = Maths.SmoothStep(0f, 1f, Maths.InverseLerp(0.75f, 1f, -way.Normalized().Y));
        return Maths.LookRotation(way, Maths.Up + heading * (steepness * 2f));
    }

    /// <summary>Leaves a short way as it is and lets a long one come ever nearer to a limit.</summary>
    private static Vector3 Soften(Vector3 way, float most)
    {
        var length = way.Length();
        return length > 1e-3f && float.IsFinite(most) ? way * (most * MathF.Tanh(length / most) / length) : way;
    }

    /// <summary>
    /// The shift of the look toward where the subject goes, never so far that the subject leaves the middle.
    /// A sudden start or stop moves the subject in the picture first, instead of jerking the whole picture.
    /// </summary>
    private Vector3 Lead(Vector3 place)
    {
        var most = Vector3.Distance(place, _subject) * 0.24f;
        var ahead = _velocity.WithY(MathF.Min(_velocity.Y, _velocity.Y * LeadUpward));
        return Soften(ahead * LookAhead, most) + _settledLag - Soften(_lag, LongestLag);
    }

    /// <summary>A smooth way through the three orbits.</summary>
    private Orbit OrbitAt(float vertical)
    {
        var (top, middle, bottom) = (Orbits[0], Orbits[1], Orbits[2]);
        var (from, to) = vertical < 0.5f ? (bottom, middle) : (middle, top);
        var share = vertical < 0.5f ? vertical * 2f : vertical * 2f - 1f;
        var (slopeFrom, slopeTo) = vertical < 0.5f
            ? (Way(bottom, middle, 1f), Way(bottom, top, 0.5f))
            : (Way(bottom, top, 0.5f), Way(middle, top, 1f));
        return new Orbit(
            Hermite(from.Height, to.Height, slopeFrom.Height, slopeTo.Height, share),
            Hermite(from.Radius, to.Radius, slopeFrom.Radius, slopeTo.Radius, share));

        static Orbit Way(Orbit a, Orbit b, float by) => new((b.Height - a.Height) * by, (b.Radius - a.Radius) * by);

        static float Hermite(float a, float b, float slopeA, float slopeB, float t)
        {
            var (t2, t3) = (t * t, t * t * t);
            return a * (2f * t3 - 3f * t2 + 1f) + slopeA * (t3 - 2f * t2 + t) + b * (3f * t2 - 2f * t3) + slopeB * (t3 - t2);
        }
    }
}
