using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>A third-person orbit camera with three rings, follow damping, look-ahead and collision.</summary>
public sealed class FreeLookCamera : VirtualCamera
{
    /// <summary>Damping is the time in which the lag decays to 1%, which is this many time constants.</summary>
    private const float DecayTimes = 4.6f;

    /// <summary>A target that moves farther in one frame was teleported, and the camera snaps to it.</summary>
    private const float TeleportDistance = 12f;

    private const float UpSmoothTime = 0.25f;
    private const float LeadSmoothTime = 0.17f;

    /// <summary>Fraction of the upward look-ahead that is used: more would push the legs out of frame.</summary>
    private const float LeadUpward = 0.2f;

    /// <summary>Fraction of the sideways look-ahead that is used: more would turn the view, by which the player steers.</summary>
    private const float LeadSideways = 0.2f;

    private const float AsideSmoothTime = 0.3f;

    /// <summary>More would push the target out to the edge of the picture, as would more than this part of the orbit's radius.</summary>
    private const float MaxAside = 2f;
    private const float MaxAsideOfRadius = 0.45f;

    /// <summary>Seconds ahead of the target at which a wall already counts as beside it, so that the camera is off it in time.</summary>
    private const float AsideForesight = 0.25f;

    /// <summary>Metres kept from a wall ahead, to look along it.</summary>
    private const float AsideSkin = 0.5f;

    /// <summary>Metres behind the target at which a wall counts as beside it, so that one that only meets the view aslant doesn't.</summary>
    private const float AsideReach = 2f;

    private readonly CameraCollision _collision = new();
    private float _horizontal;
    private float _vertical = 0.5f;
    private bool _isInitialized;
    private Vector3 _followed;
    private Vector3 _lag;
    private Vector3 _smoothedLag;
    private Vector3 _smoothedLagVelocity;
    private Vector3 _velocity;
    private Vector3 _acceleration;
    private Vector3 _up = Maths.Up;
    private Vector3 _subject;
    private Vector3 _aside;
    private Vector3 _asideVelocity;

    /// <summary>Top, middle and bottom orbit. Read every frame, so the array may be shared and changed in place.</summary>
    public Orbit[] Orbits { get; set; } = [new(5f, 3.5f), new(2.6f, 5.5f), new(0.3f, 4f)];

    /// <summary>Yaw in degrees, -180 to 180.</summary>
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

    /// <summary>Yaw input per 1/60 s; applies until it is changed.</summary>
    public float HorizontalInput { get; set; }

    /// <summary>Vertical input, added once in each frame until it is changed.</summary>
    public float VerticalInput { get; set; }

    /// <summary>Degrees for one unit of input.</summary>
    public float HorizontalSpeed { get; set; } = 1f;

    /// <summary>Change of <see cref="Vertical"/> per unit of input.</summary>
    public float VerticalSpeed { get; set; } = 0.01f;

    /// <summary>Follow damping along right, up and forward: seconds in which the lag decays to 1%.</summary>
    public Vector3 Damping { get; set; } = new(0.3f, 0.4f, 0.3f);

    /// <summary>Look-ahead time in seconds.</summary>
    public float LookAhead { get; set; } = 0.2f;

    /// <summary>Whether the target only jumps: it comes down where it stood, so that there is no ground to look down at.</summary>
    public bool IsJumping { get; set; }

    /// <summary>Metres by which the camera stays below its orbit.</summary>
    public float Lowering { get; set; }

    public WallClearance WallClearance { get; set; }

    /// <summary>
    /// Metres between the target and where the camera looks, on its own side: the more, the more of the ground between them is in the
    /// picture. Below 0 it looks beyond the target, which shows more of what is ahead.
    /// </summary>
    public float Foreground { get; set; }

    /// <summary>
    /// The part of its distance by which the camera looks over the target from the bottom orbit, less the nearer it is to the middle one:
    /// so the player can look up from above the heads of a crowd.
    /// </summary>
    public float Headroom { get; set; }

    /// <summary>Maximum lag behind the target in metres.</summary>
    public float MaxLag { get; set; } = float.PositiveInfinity;

    /// <summary>Scales the orbits and the subject height, for a subject of another size.</summary>
    public float Scale { get; set; } = 1f;

    internal override Vector3? Subject => Follow.Exists() ? _subject : null;

    private Quaternion Heading => Maths.Euler(0f, _horizontal, 0f);

    internal override CameraPose Evaluate(float seconds)
    {
        ApplyInput(seconds);
        if (!Follow.Exists())
        {
            return new CameraPose(Object.Position, Object.Rotation, FieldOfView);
        }

        UpdateLag(Follow.Position, seconds);
        _up = Vector3.Lerp(Follow.Up, _up, MathF.Exp(-seconds / UpSmoothTime)).Normalized();
        _subject = _followed + _up * (SubjectHeight * Scale);
        _subject += Runtime.Physics.Depenetrate(_subject, 0.3f, Runtime.Cameras.ObstacleLayers);

        var orbit = OrbitAt(_vertical);
        var heading = Heading;

        // A large subject hides more of what stands before it, so that the camera also has to look down more steeply.
        var rise = orbit.Height - Lowering * MathF.Min(2f * _vertical, 1f) - SubjectHeight;
        rise *= rise > 0f ? Scale : 1f;
        var (aside, aimAside, retreat) = StepAside(heading, orbit.Radius * Scale, seconds);
        var boom = new Vector3(0f, rise, -orbit.Radius) * (Scale * (1f + retreat)) + Maths.Right * aside;
        var wanted = _followed - SoftClamp(_lag, MaxLag) + Maths.Up * (SubjectHeight * Scale) + Vector3.Transform(boom, heading);
        var position = _collision.Resolve(Runtime.Cameras, _subject, Scale, _velocity, wanted, seconds);

        // Walls that bring the camera nearer also bring it and its aim less far off.
        var ahead = Vector3.Transform(Maths.Forward, heading);
        var distance = Vector3.Distance(position, _subject);
        var over = distance * Headroom * MathF.Max(1f - 2f * _vertical, 0f);
        var off = Vector3.Transform(Maths.Right, heading) * aimAside - ahead * Foreground + Maths.Up * over;
        off *= MathF.Min(distance / MathF.Max(Vector3.Distance(wanted, _subject), 1e-3f), 1f);
        var target = LookAt.Exists() ? AimAt(LookAt) : _subject + Lead(position) + off;
        Object.SetPositionAndRotation(position, LookAlong(target - position, ahead));
        return new CameraPose(position, Object.Rotation, FieldOfView);
    }

    protected override void OnEnabled()
    {
        _isInitialized = false;
        base.OnEnabled();
    }

    private void ApplyInput(float seconds)
    {
        Horizontal += HorizontalInput * HorizontalSpeed * seconds * 60f;
        Vertical += VerticalInput * VerticalSpeed;
    }

    /// <summary>Integrates the lag exactly for constant velocity, so that it is independent of the frame rate.</summary>
    private void UpdateLag(Vector3 position, float seconds)
    {
        var offset = position - _followed;
        _followed = position;
        if (!_isInitialized || offset.Length() > TeleportDistance)
        {
            _isInitialized = true;
            _lag = Vector3.Zero;
            _velocity = Vector3.Zero;
            _up = Follow!.Up;
            _smoothedLag = Vector3.Zero;
            _smoothedLagVelocity = Vector3.Zero;
            _acceleration = Vector3.Zero;
            _aside = Vector3.Zero;
            _asideVelocity = Vector3.Zero;
            _collision.Reset();
            return;
        }

        if (seconds <= 0f)
        {
            return;
        }

        var heading = Heading;
        var back = Quaternion.Conjugate(heading);
        var (lag, speed) = (Vector3.Transform(_lag, back), Vector3.Transform(offset / seconds, back));
        for (var axis = 0; axis < 3; axis++)
        {
            var time = MathF.Max(Damping[axis], 0f) / DecayTimes;
            var left = time > 0f ? MathF.Exp(-seconds / time) : 0f;
            lag[axis] = lag[axis] * left + speed[axis] * time * (1f - left);
        }

        _lag = Vector3.Transform(lag, heading);
        _smoothedLag = Maths.SmoothDamp(_smoothedLag, SoftClamp(_lag, MaxLag), ref _smoothedLagVelocity, LeadSmoothTime, seconds);
        var move = IsJumping ? offset.WithY(MathF.Max(offset.Y, 0f)) : offset;
        _velocity = Maths.SmoothDamp(_velocity, move / seconds, ref _acceleration, LeadSmoothTime, seconds);
    }

    /// <summary>Metres to the right for the camera and for its aim, and the part of its distance by which it moves back.</summary>
    private (float Camera, float Aim, float Retreat) StepAside(Quaternion heading, float radius, float seconds)
    {
        var most = MathF.Min(MaxAside, radius * MaxAsideOfRadius);
        var aside = WallClearance.Distance > 0f ? Math.Clamp(FindRoomAside(heading), -most, most) : 0f;
        var wanted = new Vector3(aside, aside * (1f + WallClearance.Turn), MathF.Abs(aside) * WallClearance.Retreat);
        _aside = Maths.SmoothDamp(_aside, wanted, ref _asideVelocity, AsideSmoothTime, seconds);
        return (_aside.X, _aside.Y, _aside.Z);
    }

    /// <summary>Metres to the right that bring the camera off a wall beside the target, but not past the middle of an alley.</summary>
    private float FindRoomAside(Quaternion heading)
    {
        var right = Vector3.Transform(Maths.Right, heading);
        var behind = _subject - Vector3.Transform(Maths.Forward, heading) * AsideReach;
        var ahead = FindPlaceAhead();
        var (onLeft, onRight) = (RoomTo(-right), RoomTo(right));
        var toMiddle = (onRight - onLeft) * 0.5f;
        var missing = MathF.Max(WallClearance.Distance - MathF.Min(onLeft, onRight), 0f);
        return Math.Clamp(toMiddle, -missing, missing);

        float RoomTo(Vector3 side) => MathF.Min(
            DistanceToWall(behind, side, WallClearance.Distance * 2f), DistanceToWall(ahead, side, WallClearance.Distance * 2f));
    }

    /// <summary>Where the target will soon be, as far as walls let it.</summary>
    private Vector3 FindPlaceAhead()
    {
        var way = _velocity.Flat() * AsideForesight;
        var direction = way.Normalized();
        return _subject + direction * MathF.Max(DistanceToWall(_subject, direction, way.Length()) - AsideSkin, 0f);
    }

    private float DistanceToWall(Vector3 from, Vector3 direction, float length) =>
        Runtime.Cameras.World.DistanceToWall(from, direction, length, 0f, Runtime.Cameras.ObstacleLayers);

    /// <summary>When looking steeply down, the heading keeps the view from spinning.</summary>
    private static Quaternion LookAlong(Vector3 direction, Vector3 heading)
    {
        var steepness = Maths.SmoothStep(0f, 1f, Maths.InverseLerp(0.75f, 1f, -direction.Normalized().Y));
        return Maths.LookRotation(direction, Maths.Up + heading * (steepness * 2f));
    }

    /// <summary>Leaves short vectors unchanged and limits long ones asymptotically.</summary>
    private static Vector3 SoftClamp(Vector3 offset, float most)
    {
        var length = offset.Length();
        return length > 1e-3f && float.IsFinite(most) ? offset * (most * MathF.Tanh(length / most) / length) : offset;
    }

    /// <summary>
    /// The look-ahead offset, limited to keep the target near the centre. A sudden start or stop moves the target on screen instead of
    /// jerking the view.
    /// </summary>
    private Vector3 Lead(Vector3 position)
    {
        var most = Vector3.Distance(position, _subject) * 0.24f;
        var (right, forward) = (Vector3.Transform(Maths.Right, Heading), Vector3.Transform(Maths.Forward, Heading));
        var ahead = SoftClamp(_velocity.WithY(MathF.Min(_velocity.Y, _velocity.Y * LeadUpward)) * LookAhead, most);
        ahead -= right * (Vector3.Dot(ahead, right) * (1f - LeadSideways));

        // Seen from below, an aim nearer to the camera would tilt the view over the head of a target that comes towards it.
        ahead -= forward * (MathF.Min(Vector3.Dot(ahead, forward), 0f) * Math.Clamp(_subject.Y - position.Y, 0f, 1f));
        return ahead + _smoothedLag - SoftClamp(_lag, MaxLag);
    }

    /// <summary>Interpolates the three orbits with a Hermite spline.</summary>
    private Orbit OrbitAt(float vertical)
    {
        var (top, middle, bottom) = (Orbits[0], Orbits[1], Orbits[2]);
        var (from, to) = vertical < 0.5f ? (bottom, middle) : (middle, top);
        var share = vertical < 0.5f ? vertical * 2f : vertical * 2f - 1f;
        var (slopeFrom, slopeTo) = vertical < 0.5f
            ? (Difference(bottom, middle, 1f), Difference(bottom, top, 0.5f))
            : (Difference(bottom, top, 0.5f), Difference(middle, top, 1f));
        return new Orbit(
            Hermite(from.Height, to.Height, slopeFrom.Height, slopeTo.Height, share),
            Hermite(from.Radius, to.Radius, slopeFrom.Radius, slopeTo.Radius, share));

        static Orbit Difference(Orbit a, Orbit b, float by) => new((b.Height - a.Height) * by, (b.Radius - a.Radius) * by);

        static float Hermite(float a, float b, float slopeA, float slopeB, float t)
        {
            var (t2, t3) = (t * t, t * t * t);
            return a * (2f * t3 - 3f * t2 + 1f) + slopeA * (t3 - 2f * t2 + t) + b * (3f * t2 - 2f * t3) + slopeB * (t3 - t2);
        }
    }
}
