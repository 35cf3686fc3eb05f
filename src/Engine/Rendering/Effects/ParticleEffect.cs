using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>A particle emitter, at its object's position or spread over a skinned mesh.</summary>
public sealed class ParticleEffect : Effect
{
    private const int MaxParticles = 600;

    private readonly List<Particle> _particles = [];
    private Random _random = new(1);
    private float _time;
    private float _pendingEmission;

    public ParticleEffect(ParticleSettings plan)
    {
        Settings = plan;
        Texture = EffectShapes.Atlas;
    }

    public ParticleSettings Settings { get; set; }

    /// <summary>The mesh that particles are emitted from, or null.</summary>
    public SkinnedRenderer? EmitterMesh { get; set; }

    /// <summary>Multiplies the number of emitted particles.</summary>
    public float EmissionScale { get; set; } = 1f;

    /// <summary>Multiplies the size of newly emitted particles.</summary>
    public float StartSize { get; set; } = 1f;

    public Color Tint { get; set; } = Color.White;

    /// <summary>Uses unscaled time, so it keeps running while the game is paused.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>Plays whenever the object is enabled.</summary>
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Whether it is still emitting.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>True once emission has ended and all particles have expired.</summary>
    public bool IsDone => !IsPlaying && _particles.Count == 0;

    public int Count => _particles.Count;

    public void Play()
    {
        IsPlaying = true;
        _time = 0f;
        _pendingEmission = Settings.Burst * EmissionScale;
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
        const float step = 1f / 30f;
        for (; seconds > 0f; seconds -= step)
        {
            Advance(MathF.Min(step, seconds));
        }
    }

    public override void Draw(EffectQuads quads)
    {
        var part = EffectShapes.Region(Settings.Shape);
        var isAttached = Settings.IsAttached;
        var light = Settings.IsLit ? Runtime.Rendering.Daylight.AirLight : Color.White;
        var tint = new Color(Tint.R * light.R, Tint.G * light.G, Tint.B * light.B, Tint.A);
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(_particles))
        {
            var share = particle.Age / particle.Lifetime;
            var half = particle.Size * Settings.SizeCurve.Evaluate(share) * 0.5f;
            var color = Settings.Colors.Evaluate(share);
            var position = isAttached ? Object.ToWorld(particle.Position) : particle.Position;
            if (Settings.StaysAboveOrigin)
            {
                position.Y = MathF.Max(position.Y, particle.Origin + half * 0.85f);
            }

            var opacity = tint.A * RemainingNear(quads.Camera, position, half);
            color = new Color(color.R * tint.R, color.G * tint.G, color.B * tint.B, color.A * opacity);
            var (right, up) = Axes(quads.Camera, position, in particle, half);
            quads.Add(position, right, up, part, color, Settings.Glow);
        }
    }

    /// <summary>Effects of one object would otherwise lie on top of each other, particle by particle.</summary>
    protected override void OnCreated() =>
        _random = new(1 + Object.Components.TakeWhile(other => other != this).Count(static other => other is ParticleEffect));

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysOnEnable)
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
        Move(seconds);
        if (!IsPlaying)
        {
            return;
        }

        _time += seconds;
        _pendingEmission += Settings.Rate * EmissionScale * seconds;
        for (; _pendingEmission >= 1f; _pendingEmission--)
        {
            if (_particles.Count < MaxParticles)
            {
                _particles.Add(Spawn());
            }
        }

        if (_time >= Settings.Duration)
        {
            if (Settings.IsLooping)
            {
                _time = 0f;
                _pendingEmission += Settings.Burst * EmissionScale;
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
        var slowing = MathF.Exp(-Settings.Drag * seconds);
        var pull = (Settings.Wind - Maths.Up * Settings.Gravity) * seconds;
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
            particles[kept++] = particle;
        }

        _particles.RemoveRange(kept, _particles.Count - kept);
    }

    private Particle Spawn()
    {
        var direction = RandomDirection();
        var start = direction * (Settings.Radius * MathF.Sqrt(_random.NextSingle()));
        var position = EmitterMesh is null ? Object.Position : RandomPointOnMesh(EmitterMesh);
        return new Particle
        {
            Position = Settings.IsAttached ? start : position + Vector3.Transform(start, Object.Rotation),
            Velocity = (Settings.IsAttached ? direction : Vector3.Transform(direction, Object.Rotation)) * RandomInRange(Settings.Speed),
            Origin = position.Y,
            Lifetime = RandomInRange(Settings.Lifetime),
            Size = RandomInRange(Settings.Size) * StartSize * Object.Scale.X,
            Angle = Settings.Spin == 0f ? 0f : _random.NextSingle() * MathF.Tau,
            Spin = (_random.NextSingle() * 2f - 1f) * Settings.Spin * Maths.DegreesToRadians,
        };
    }

    /// <summary>A uniformly random direction within the emission cone, in local space.</summary>
    private Vector3 RandomDirection()
    {
        var cos = Maths.Lerp(1f, MathF.Cos(Settings.Spread * Maths.DegreesToRadians), _random.NextSingle());
        var (sinAngle, cosAngle) = MathF.SinCos(_random.NextSingle() * MathF.Tau);
        var sin = MathF.Sqrt(MathF.Max(1f - cos * cos, 0f));
        return new Vector3(sin * cosAngle, sin * sinAngle * Settings.VerticalSpread, cos).Normalized();
    }

    private Vector3 RandomPointOnMesh(SkinnedRenderer body)
    {
        var mesh = body.Lods[body.Lods.Count - 1];
        var index = _random.Next(mesh.Positions.Length);
        var bone = mesh.Weights is { } weights ? body.BoneMatrices[weights[index].Bone0] : Matrix4x4.Identity;
        return body.Object.ToWorld(Vector3.Transform(mesh.Positions[index], bone));
    }

    /// <summary>A cloud thins out before it can cover the picture: the larger it is, the farther away.</summary>
    private float RemainingNear(Cameras.Camera camera, Vector3 position, float half) => Settings.IsFlat || Settings.Stretch > 0f
        ? 1f
        : Maths.SmoothStep(0f, 1f, Maths.InverseLerp(half * 0.6f, half * 2f, Vector3.Dot(position - camera.Position, camera.Forward)));

    private (Vector3 Right, Vector3 Up) Axes(Cameras.Camera camera, Vector3 position, in Particle particle, float half)
    {
        if (Settings.Stretch > 0f)
        {
            var velocity = Settings.IsAttached ? Vector3.Transform(particle.Velocity, Object.Rotation) : particle.Velocity;
            var side = Vector3.Cross(velocity, camera.Position - position).Normalized() * half;
            return (velocity * (Settings.Stretch * 0.5f) + velocity.Normalized() * half, side);
        }

        var (right, up) = Settings.IsFlat ? (Object.Right, Object.Forward) : (camera.Right, camera.Up);
        var (sin, cos) = MathF.SinCos(particle.Angle);
        return ((right * cos + up * sin) * half, (up * cos - right * sin) * half);
    }

    private float RandomInRange((float Least, float Most) range) => Maths.Lerp(range.Least, range.Most, _random.NextSingle());

    private struct Particle
    {
        public Vector3 Position;
        public Vector3 Velocity;
        public float Origin;
        public float Age;
        public float Lifetime;
        public float Size;
        public float Angle;
        public float Spin;
    }
}
