using System.Numerics;

namespace Skyline.Engine.Core.Numerics;

/// <summary>
/// Vector, angle and rotation helpers: y up, z forward, x right, left-handed. Headings run clockwise from above: 0 is +z, 90 is +x.
/// </summary>
public static class Maths
{
    public const float DegreesToRadians = MathF.PI / 180f;
    public const float RadiansToDegrees = 180f / MathF.PI;

    private const float ZeroLengthSquared = 1e-10f;
    private const float MinDirectionLength = 1e-5f;

    public static readonly Vector3 Up = Vector3.UnitY;
    public static readonly Vector3 Forward = Vector3.UnitZ;
    public static readonly Vector3 Right = Vector3.UnitX;

    public static bool IsZero(this Vector3 vector) => vector.LengthSquared() < ZeroLengthSquared;

    public static bool IsZero(this Vector2 vector) => vector.LengthSquared() < ZeroLengthSquared;

    /// <summary>The unit vector, or zero if the vector is too short.</summary>
    public static Vector3 Normalized(this Vector3 vector)
    {
        var length = vector.Length();
        return length > MinDirectionLength ? vector / length : Vector3.Zero;
    }

    /// <inheritdoc cref="Normalized(Vector3)"/>
    public static Vector2 Normalized(this Vector2 vector)
    {
        var length = vector.Length();
        return length > MinDirectionLength ? vector / length : Vector2.Zero;
    }

    public static Vector3 WithY(this Vector3 vector, float y) => new(vector.X, y, vector.Z);

    /// <summary>The vector with y set to 0.</summary>
    public static Vector3 Flat(this Vector3 vector) => new(vector.X, 0f, vector.Z);

    /// <summary>Component-wise division; dividing by zero gives zero.</summary>
    public static Vector3 Divide(Vector3 vector, Vector3 by)
    {
        return new Vector3(Part(vector.X, by.X), Part(vector.Y, by.Y), Part(vector.Z, by.Z));

        static float Part(float value, float by) => by == 0f ? 0f : value / by;
    }

    public static float Lerp(float from, float to, float t) => from + (to - from) * Math.Clamp(t, 0f, 1f);

    /// <summary>Where a value lies between two others, as 0..1.</summary>
    public static float InverseLerp(float from, float to, float value) =>
        from == to ? 0f : Math.Clamp((value - from) / (to - from), 0f, 1f);

    public static float SmoothStep(float from, float to, float t)
    {
        t = Math.Clamp(t, 0f, 1f);
        return from + (to - from) * t * t * (3f - 2f * t);
    }

    public static float MoveTowards(float current, float target, float maxChange) =>
        MathF.Abs(target - current) <= maxChange ? target : current + MathF.CopySign(maxChange, target - current);

    public static Vector3 MoveTowards(Vector3 current, Vector3 target, float maxDistance)
    {
        var offset = target - current;
        var distance = offset.Length();
        return distance <= maxDistance || distance == 0f ? target : current + offset / distance * maxDistance;
    }

    /// <summary>The shortest rotation that turns one unit vector into another.</summary>
    public static Quaternion FromToRotation(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from, to).Normalized();
        return axis == Vector3.Zero
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(axis, Angle(from, to) * DegreesToRadians);
    }

    /// <summary>Rotates toward a target by at most the given degrees.</summary>
    public static Quaternion RotateTowards(Quaternion current, Quaternion target, float maxDegrees)
    {
        var angle = Angle(current, target);
        return angle <= maxDegrees || angle == 0f ? target : Quaternion.Slerp(current, target, maxDegrees / angle);
    }

    /// <summary>The degrees between two rotations, 0..180.</summary>
    public static float Angle(Quaternion a, Quaternion b)
    {
        // Taken from the chord: the arc cosine of the product loses small angles.
        var chord = Quaternion.Dot(a, b) < 0f ? a + b : a - b;
        return 4f * MathF.Asin(MathF.Min(chord.Length() / 2f, 1f)) * RadiansToDegrees;
    }

    /// <summary>The degrees between two directions, 0..180; 0 where one of them is too short.</summary>
    public static float Angle(Vector3 a, Vector3 b) =>
        MathF.Atan2(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b)) * RadiansToDegrees;

    /// <summary>The angle in degrees, positive for a positive rotation around the axis.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis) =>
        Vector3.Dot(axis, Vector3.Cross(from, to)) < 0f ? -Angle(from, to) : Angle(from, to);

    public static Vector3 Project(Vector3 vector, Vector3 onto)
    {
        var square = onto.LengthSquared();
        return square < ZeroLengthSquared ? Vector3.Zero : onto * (Vector3.Dot(vector, onto) / square);
    }

    public static Vector3 ProjectOnPlane(Vector3 vector, Vector3 normal) => vector - Project(vector, normal);

    /// <summary>An angle brought into 0..360.</summary>
    public static float Repeat360(float degrees)
    {
        var rest = degrees % 360f;
        return rest < 0f ? rest + 360f : rest;
    }

    /// <summary>The shortest signed difference between two angles, -180..180.</summary>
    public static float DeltaAngle(float from, float to)
    {
        var delta = Repeat360(to - from);
        return delta > 180f ? delta - 360f : delta;
    }

    /// <summary>The heading of a direction in degrees: 0 is +z, 90 is +x.</summary>
    public static float Heading(Vector3 direction) => Repeat360(MathF.Atan2(direction.X, direction.Z) * RadiansToDegrees);

    /// <summary>The rotation that faces along a direction; identity for a zero vector, never NaN.</summary>
    public static Quaternion LookRotation(Vector3 forward, Vector3? up = null)
    {
        var z = forward.Normalized();
        if (z == Vector3.Zero)
        {
            return Quaternion.Identity;
        }

        var x = Vector3.Cross(up ?? Up, z).Normalized();
        if (x == Vector3.Zero)
        {
            // Looking along "up": any right vector is as good as another, so keep the one nearest to world right.
            x = Vector3.Cross(MathF.Abs(z.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitY, z).Normalized();
        }

        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            x.X, x.Y, x.Z, 0f,
            y.X, y.Y, y.Z, 0f,
            z.X, z.Y, z.Z, 0f,
            0f, 0f, 0f, 1f)));
    }

    /// <summary>A rotation from degrees about x (pitch), y (yaw) and z (roll): roll first, then pitch, then yaw.</summary>
    public static Quaternion Euler(float pitch, float yaw, float roll) => Quaternion.CreateFromYawPitchRoll(
        yaw * DegreesToRadians, pitch * DegreesToRadians, roll * DegreesToRadians);

    /// <inheritdoc cref="Euler(float, float, float)"/>
    public static Quaternion Euler(Vector3 degrees) => Euler(degrees.X, degrees.Y, degrees.Z);

    /// <summary>Reads a rotation back as pitch, yaw and roll, each 0..360.</summary>
    public static Vector3 ToEuler(Quaternion rotation)
    {
        var q = Quaternion.Normalize(rotation);
        var sinPitch = Math.Clamp(2f * (q.W * q.X - q.Y * q.Z), -1f, 1f);
        float pitch = MathF.Asin(sinPitch), yaw, roll;
        if (MathF.Abs(sinPitch) > 0.99999f)
        {
            yaw = 2f * MathF.Atan2(q.Y, q.W);
            roll = 0f;
        }
        else
        {
            yaw = MathF.Atan2(2f * (q.W * q.Y + q.X * q.Z), 1f - 2f * (q.X * q.X + q.Y * q.Y));
            roll = MathF.Atan2(2f * (q.W * q.Z + q.X * q.Y), 1f - 2f * (q.X * q.X + q.Z * q.Z));
        }

        return new Vector3(
            Repeat360(pitch * RadiansToDegrees), Repeat360(yaw * RadiansToDegrees), Repeat360(roll * RadiansToDegrees));
    }

    /// <summary>Critically damped motion toward a target; stable at any frame time and never past the target.</summary>
    public static float SmoothDamp(float current, float target, ref float velocity, float smoothTime, float deltaTime)
    {
        var result = SmoothDamp(
            new Vector3(current, 0f, 0f), new Vector3(target, 0f, 0f), new Vector3(velocity, 0f, 0f), smoothTime, deltaTime, out var next);
        velocity = next.X;
        return result.X;
    }

    /// <inheritdoc cref="SmoothDamp(float, float, ref float, float, float)"/>
    public static Vector3 SmoothDamp(Vector3 current, Vector3 target, ref Vector3 velocity, float smoothTime, float deltaTime) =>
        SmoothDamp(current, target, velocity, smoothTime, deltaTime, out velocity);

    private static Vector3 SmoothDamp(
        Vector3 current, Vector3 target, Vector3 velocity, float smoothTime, float deltaTime, out Vector3 nextVelocity)
    {
        if (deltaTime <= 0f)
        {
            nextVelocity = velocity;
            return current;
        }

        // The exact solution of the critically damped spring, so a long frame cannot overshoot into an oscillation.
        var omega = 2f / MathF.Max(smoothTime, 0.0001f);
        var decay = MathF.Exp(-omega * deltaTime);
        var offset = current - target;
        var change = (velocity + offset * omega) * deltaTime;
        var result = target + (offset + change) * decay;
        if (Vector3.Dot(target - current, result - target) > 0f)
        {
            nextVelocity = Vector3.Zero;
            return target;
        }

        nextVelocity = (velocity - change * omega) * decay;
        return result;
    }
}
