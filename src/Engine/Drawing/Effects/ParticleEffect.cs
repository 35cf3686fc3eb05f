/*
 * Emits, moves and draws short-lived quads as a ParticlePlan describes. Play books the burst in
 * _owed; each late frame, or each step of Simulate, then runs Advance, which moves and removes
 * live particles before it adds new ones. Draw changes nothing and turns each particle into one
 * quad along the half axes from Axes. Positions and velocities are in world space, or in the
 * object's space for an attached plan, and Born, Draw and Axes must agree on that.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing.Effects;

/// <summary>A particle emitter, at its object's position or spread over a skinned mesh.</summary>
public sealed class ParticleEffect : Effect
{
    private const int Most = 600;

    private readonly List<Particle> _particles = [];
    /// <summary>
    /// The fixed seed gives each effect the same series of random numbers, so equal steps play out
    /// alike.
    /// </summary>
    private readonly Random _random = new(1);
    private float _time;
    /// <summary>
    /// Births due but not yet made. The fraction carries over, so 20 a second at 60 frames a second
    /// gives about one particle every third frame.
    /// </summary>
    private float _owed;

    public ParticleEffect(ParticlePlan plan)
    {
        Plan = plan;
        Picture = EffectShapes.Atlas;
    }

    /// <summary>
    /// Read afresh at each step and draw: a new plan changes drag and colours of live particles,
    /// but not their lifetime or size at birth.
    /// </summary>
    public ParticlePlan Plan { get; set; }

    /// <summary>The mesh that particles are emitted from, or null.</summary>
    public SkinnedRenderer? Body { get; set; }

    /// <summary>Multiplies the number of emitted particles.</summary>
    public float Power { get; set; } = 1f;

    /// <summary>Multiplies the size of newly emitted particles.</summary>
    public float StartSize { get; set; } = 1f;

    public Color Tint { get; set; } = Color.White;

    /// <summary>Uses unscaled time, so it keeps running while the game is paused.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>Plays whenever the object is enabled.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Whether it is still emitting.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>True once emission has ended and all particles have expired.</summary>
    public bool IsDone => !IsPlaying && _particles.Count == 0;

    public int Count => _particles.Count;

    /// <summary>
    /// Keeps live particles, and only books the burst, which appears with the next Advance.
    /// </summary>
    public void Play()
    {
        IsPlaying = true;
        (_time, _owed) = (0f, Plan.Burst * Power);
    }

    /// <summary>Stops emitting; live particles run out their lifetime.</summary>
    public void Stop() => IsPlaying = false;

    public void Clear()
    {
        Stop();
        _particles.Clear();
    }

    /// <summary>Fast-forwards the effect.</summary>
    public void Simulate(float seconds)
    {
        // Short steps spread the births over the skipped time; 0.05 seconds runs as 1/30 and then
        // 1/60.
        const float step = 1f / 30f;
        for (; seconds > 0f; seconds -= step)
        {
            Advance(MathF.Min(step, seconds));
        }
    }

    public override void Draw(EffectQuads quads)
    {
        var part = EffectShapes.Part(Plan.Shape);
        var isAttached = Plan.IsAttached;
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(_particles))
        {
            var share = particle.Age / particle.Lifetime;
            var half = particle.Size * Plan.SizeCurve.Evaluate(share) * 0.5f;
            var color = Plan.Colors.Evaluate(share);
            color = new Color(color.R * Tint.R, color.G * Tint.G, color.B * Tint.B, color.A * Tint.A);
            var position = isAttached ? Object.ToWorld(particle.Position) : particle.Position;
            var (right, up) = Axes(quads.Camera, position, in particle, half);
            quads.Add(position, right, up, part, color, Plan.Glow);
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysAtOnce)
        {
            Play();
        }
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Clear();
    }

    protected override void OnLateFrame() => Advance(IsUnscaled ? Runtime.Clock.UnscaledFrameTime : Runtime.Clock.FrameTime);

    private void Advance(float seconds)
    {
        // Comes before the check so that particles live on after Stop, and before the births so
        // that newborns end the step at age 0.
        Move(seconds);
        if (!IsPlaying)
        {
            return;
        }

        _time += seconds;
        _owed += Plan.Rate * Power * seconds;
        // At the cap the debt still shrinks without a birth, so no backlog bursts out later.
        for (; _owed >= 1f; _owed--)
        {
            if (_particles.Count < Most)
            {
                _particles.Add(Born());
            }
        }

        // A duration of 0 ends here on the first step, after its burst is out; a loop's next burst
        // comes with the following step.
        if (_time >= Plan.Duration)
        {
            if (Plan.IsLooping)
            {
                _time = 0f;
                _owed += Plan.Burst * Power;
            }
            else
            {
                Stop();
            }
        }
    }

    private void Move(float seconds)
    {
        var particles = CollectionsMarshal.AsSpan(_particles);
        var kept = 0;
        // Exponential decay loses the same speed however the time is divided: a drag of 1 leaves
        // about 37 % after one second.
        var slowing = MathF.Exp(-Plan.Drag * seconds);
        var pull = (Plan.Wind - Maths.Up * Plan.Gravity) * seconds;
        for (var i = 0; i < particles.Length; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Lifetime)
            {
                continue;
            }

            particle.Velocity = particle.Velocity * slowing + pull;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            // Closes the gaps in order; kept never passes i, so no unread particle is overwritten.
            // Of A, B, C with B expired, C moves to slot 1.
            particles[kept++] = particle;
        }

        _particles.RemoveRange(kept, _particles.Count - kept);
    }

    private Particle Born()
    {
        var way = Way();
        // The root keeps starts from crowding at the centre: a random 0.25 gives half the radius.
        var start = way * (Plan.Radius * MathF.Sqrt(_random.NextSingle()));
        var place = Body is null ? Object.Position : PointOnBody(Body);
        return new Particle
        {
            Position = Plan.IsAttached ? start : place + Vector3.Transform(start, Object.Rotation),
            Velocity = (Plan.IsAttached ? way : Vector3.Transform(way, Object.Rotation)) * Between(Plan.Speed),
            Lifetime = Between(Plan.Lifetime),
            Size = Between(Plan.Size) * StartSize * Object.Scale.X,
            Angle = Plan.Spin == 0f ? 0f : _random.NextSingle() * MathF.Tau,
            Spin = (_random.NextSingle() * 2f - 1f) * Plan.Spin * Maths.DegreesToRadians,
        };
    }

    /// <summary>A uniformly random direction within the emission cone, in local space.</summary>
    private Vector3 Way()
    {
        // Drawing the cosine evenly, not the angle, avoids crowding around the axis: at a spread
        // of 90, a random 0.5 gives 60 degrees.
        var cos = Maths.Lerp(1f, MathF.Cos(Plan.Spread * Maths.DegreesToRadians), _random.NextSingle());
        var (sinTurn, cosTurn) = MathF.SinCos(_random.NextSingle() * MathF.Tau);
        var sin = MathF.Sqrt(MathF.Max(1f - cos * cos, 0f));
        return new Vector3(sin * cosTurn, sin * sinTurn * Plan.Height, cos).Normalized();
    }

    /// <summary>
    /// Picks a random vertex of the coarsest level and poses it by its Bone0 alone; without weights
    /// it keeps its unposed place.
    /// </summary>
    private Vector3 PointOnBody(SkinnedRenderer body)
    {
        var mesh = body.Levels[body.Levels.Count - 1];
        var index = _random.Next(mesh.Positions.Length);
        var bone = mesh.Weights is { } weights ? body.Palette[weights[index].Bone0] : Matrix4x4.Identity;
        return body.Object.ToWorld(Vector3.Transform(mesh.Positions[index], bone));
    }

    private (Vector3 Right, Vector3 Up) Axes(Cameras.Camera camera, Vector3 position, in Particle particle, float half)
    {
        // The long axis follows the flight, and the side is square to it and to the line to the
        // camera, so the broad face shows. At 10 metres a second, stretch 0.1 and half 0.05, the
        // half length is 0.5 + 0.05 = 0.55 metres.
        if (Plan.Stretch > 0f)
        {
            var velocity = Plan.IsAttached ? Vector3.Transform(particle.Velocity, Object.Rotation) : particle.Velocity;
            var side = Vector3.Cross(velocity, camera.Position - position).Normalized() * half;
            return (velocity * (Plan.Stretch * 0.5f) + velocity.Normalized() * half, side);
        }

        var (right, up) = Plan.IsFlat ? (Object.Right, Object.Forward) : (camera.Right, camera.Up);
        var (sin, cos) = MathF.SinCos(particle.Angle);
        return ((right * cos + up * sin) * half, (up * cos - right * sin) * half);
    }

    private float Between((float Least, float Most) range) => Maths.Lerp(range.Least, range.Most, _random.NextSingle());

    /// <summary>
    /// Move edits these in place through a span, as the list's indexer returns copies. Angle and
    /// Spin are in radians.
    /// </summary>
    private struct Particle
    {
        public Vector3 Position;
        public Vector3 Velocity;
        public float Age;
        public float Lifetime;
        public float Size;
        public float Angle;
        public float Spin;
    }
}
