using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.City.Looks;
using Skyline.Content.Combat;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>
/// Flies up and down between the roofs, and dives at a hero who carries a parcel through the street below: it floors him if he stays in
/// its light.
/// </summary>
/// <param name="street">Its ends, in the city's coordinates.</param>
/// <param name="beam">Turns red as it makes up its mind.</param>
/// <param name="flash">Points down.</param>
internal sealed class FlyingEye((Vector2 From, Vector2 To) street, MeshRenderer beam, ParticleEffect flash) : Component
{
    private const float Height = 24f;
    private const float HuntingHeight = 12f;
    private const float DiveSpeed = 14f;

    /// <summary>Whoever is higher has left the street.</summary>
    private const float StreetHeight = 9f;
    private const float LightRadius = 5.5f;
    private const float Speed = 10f;
    private const float PursuitSpeed = 20f;

    /// <summary>Metres along the street, and to each side of it.</summary>
    private const float Sight = 65f;
    private const float Reach = 11f;

    /// <summary>Seconds in the light.</summary>
    private const float Patience = 1.1f;
    private const float Pause = 7f;
    private const float BeepInterval = 0.22f;
    private const float PingInterval = 1.8f;

    private static readonly Color Calm = Color.Hex(0xFFE9A0, 0.7f);
    private static readonly Color Alarmed = Color.Hex(0xFF3A28);

    private static readonly ParticleSettings Sparks = new()
    {
        Shape = EffectShape.Streak, Burst = 45, Lifetime = (0.3f, 0.6f), Speed = (22f, 40f), Spread = 14f, Size = (0.12f, 0.22f),
        Stretch = 0.06f, Glow = 0.7f, Colors = new Gradient((0f, Color.White), (0.5f, Color.Hex(0xFFD23A)), (1f, Color.Hex(0xFF5A2E, 0f))),
    };

    private readonly DamageObject _shock = ComboHits.Final(animation: 0, damage: 10f);
    private IPlayerProvider _playerProvider = null!;
    private Vector2 _goal = street.To;
    private Vector2 _position = Vector2.Lerp(street.From, street.To, 0.35f);
    private float _height = Height;
    private float _suspicion;
    private double _ready;
    private double _nextBeep;
    private double _nextPing;

    /// <summary>Whether it has a courier in sight.</summary>
    public bool IsHunting { get; private set; }

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    /// <summary>One for each street, whose ends are given in the city's coordinates.</summary>
    /// <param name="paint">Shows vertex colours.</param>
    public static ITemplate CreateTemplate(Material paint, IReadOnlyList<(Vector2 From, Vector2 To)> streets)
    {
        var light = new Material("Searchlight", ShaderKind.Glow) { IsTransparent = true };
        MeshLods eye = BuildEye(), cone = BuildBeam();
        return new Template<FlyingEye>("Flying eyes", () =>
        {
            var eyes = new SceneObject("Flying eyes");
            foreach (var street in streets)
            {
                Add(street, eyes);
            }

            return eyes;
        });

        void Add((Vector2 From, Vector2 To) street, SceneObject eyes)
        {
            var body = new SceneObject(nameof(FlyingEye), eyes);
            body.Add(new MeshRenderer(eye, paint) { OutlineWidth = 0.02f });
            var beam = new SceneObject("Beam", body).Add(new MeshRenderer(cone, light) { CastsShadow = false });
            var flash = new SceneObject("Flash", body) { LocalPosition = Maths.Up * -0.8f, LocalRotation = Maths.Euler(90f, 0f, 0f) }
                .Add(new ParticleEffect(Sparks) { PlaysOnEnable = false });
            body.Add(new FlyingEye(street, beam, flash));
        }
    }

    protected override void OnFrame()
    {
        var (now, time) = (Runtime.Clock.GameTime, Runtime.Clock.FrameTime);
        var hero = FindCourier();
        if (hero is not null && !IsHunting)
        {
            GlobalAudioPlayer.PlaySFXAtPosition(FlyingEyeSounds.EyeAlarm.Key, Object.Position);
        }

        IsHunting = hero is not null;
        var target = hero?.Body.Position.ToHorizontalVector2() ?? _goal;
        _position = MoveTowards(_position, target, (hero is null ? Speed : PursuitSpeed) * time);
        if (hero is null && _position == _goal)
        {
            _goal = _goal == street.To ? street.From : street.To;
        }

        _height = Maths.MoveTowards(_height, IsHunting ? HuntingHeight : Height, DiveSpeed * time);
        beam.Object.LocalScale = new Vector3(1f, _height / Height, 1f);
        Object.SetPositionAndRotation(
            new Vector3(_position.X, _height + 0.3f * MathF.Sin((float)now * 1.7f), _position.Y),
            Maths.Euler(0f, Maths.Heading(new Vector3(street.To.X - street.From.X, 0f, street.To.Y - street.From.Y)), 0f));
        Watch(hero, now, time);
    }

    /// <summary>A purple eyeball between two rotors, looking down.</summary>
    private static Mesh BuildEye()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x6A4A8C) }.Sphere(Maths.Up * 0.15f, new(0.95f, 0.8f, 0.95f));
        builder.Color = Color.Hex(0xF4EEDC);
        builder.Sphere(Maths.Up * -0.12f, new(0.8f, 0.72f, 0.8f));
        builder.Color = Color.Hex(0x2C8A6E);
        builder.Sphere(Maths.Up * -0.62f, new(0.42f, 0.24f, 0.42f));
        builder.Color = Color.Hex(0x23232B);
        builder.Sphere(Maths.Up * -0.76f, new(0.22f, 0.13f, 0.22f)).Box(new(0f, 0.5f, 0f), new(3.8f, 0.14f, 0.14f));
        foreach (var side in new[] { -1.9f, 1.9f })
        {
            builder.Color = Color.Hex(0x23232B);
            builder.Cylinder(new(side, 0.45f, 0f), 0.35f, 0.1f, 0.1f);
            builder.Color = Color.Hex(0xC9CCD2);
            builder.Cylinder(new(side, 0.8f, 0f), 0.04f, 0.95f, 0.95f, 16);
        }

        return builder.Build("Flying eye");
    }

    /// <summary>The beam, which is also seen from inside, and the bright ground under it.</summary>
    private static Mesh BuildBeam()
    {
        const int corners = 24;
        var builder = new MeshBuilder();
        for (var i = 0; i < corners; i++)
        {
            var (from, to, ground) = (CityShapes.Outward(i * MathF.Tau / corners), CityShapes.Outward((i + 1) * MathF.Tau / corners),
                Maths.Up * (0.12f - Height));
            builder.Color = Color.White.WithAlpha(0.3f);
            builder.DoubleSidedPolygon(
                from * 0.4f - Maths.Up * 0.7f, to * 0.4f - Maths.Up * 0.7f, to * LightRadius + ground, from * LightRadius + ground);
            builder.Color = Color.White.WithAlpha(0.55f);
            builder.DoubleSidedPolygon(ground, from * LightRadius + ground, to * LightRadius + ground);
        }

        return builder.Build("Searchlight");
    }

    private static Vector2 MoveTowards(Vector2 from, Vector2 to, float distance) =>
        Vector2.Distance(from, to) <= distance ? to : from + Vector2.Normalize(to - from) * distance;

    private void Watch(IUnit? hero, double now, float time)
    {
        var isLit = hero is not null && now >= _ready
            && Vector2.Distance(hero.Body.Position.ToHorizontalVector2(), _position) < LightRadius;
        _suspicion = Math.Clamp(_suspicion + (isLit ? time : -time), 0f, Patience);
        beam.Values.Set("Tint", Color.Lerp(Calm, Alarmed, _suspicion / Patience));
        if (!IsHunting && now >= _nextPing)
        {
            _nextPing = now + PingInterval;
            GlobalAudioPlayer.PlaySFXAtPosition(FlyingEyeSounds.EyePing.Key, Object.Position);
        }

        if (isLit && now >= _nextBeep)
        {
            _nextBeep = now + BeepInterval;
            GlobalAudioPlayer.PlaySFXAtPosition(FlyingEyeSounds.EyeBeep.Key, Object.Position);
        }

        if (isLit && _suspicion == Patience)
        {
            (_suspicion, _ready) = (0f, now + Pause);
            flash.Play();
            GlobalAudioPlayer.PlaySFXAtPosition(FlyingEyeSounds.EyeShock.Key, Object.Position);
            hero!.CombatManager.TakeHit(new DamageObject(_shock));
        }
    }

    /// <summary>A hero down in this street with something to deliver.</summary>
    private IUnit? FindCourier()
    {
        if (!_playerProvider.IsPlayerExist || _playerProvider.Player is not { } hero || hero.Body.Position.Y > StreetHeight
            || !hero.State.Attributes.Has(UnitAttributesUtility.InDelivery))
        {
            return null;
        }

        var (along, offset) = (Vector2.Normalize(street.To - street.From), hero.Body.Position.ToHorizontalVector2() - street.From);
        var distance = Vector2.Dot(offset, along);
        return distance > 0f && distance < Vector2.Distance(street.From, street.To) && (offset - along * distance).Length() < Reach
            && Vector2.Distance(hero.Body.Position.ToHorizontalVector2(), _position) < Sight
            ? hero
            : null;
    }
}
